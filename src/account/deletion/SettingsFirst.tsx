/*
 * Offers the system settings as a way to stay, and deletion below them for whoever still wants it.
 * The first button hands over to openSettings and leaves this page's state alone; the second sets
 * isAsking, which shows DeleteAccountModel until that asks to be closed. Screens for a single
 * reason supply the texts and need no state of their own.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { openSettings } from '@/core/openSettings';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { DeleteAccountModel } from './DeleteAccountModel';
import { DeletionPage } from './DeletionPage';

interface Props {
  /**
   * Serves twice: as the subtitle of the page and as the reason given to DeleteAccountModel.
   */
  reason: string;
  /** How the system settings help. */
  explanation: string;
  settingsLabel: string;
  /** Where to change it on a device whose settings no app can open. */
  otherwise: string;
}

/** For a reason to leave that the system settings can take away. */
export function SettingsFirst({ reason, explanation, settingsLabel, otherwise }: Props) {
  const [isAsking, setIsAsking] = useState(false);

  return (
    <DeletionPage subtitle={reason}>
      <Text style={styles.text}>{explanation}</Text>
      <PrimaryButton label={settingsLabel} onPress={() => openSettings(otherwise)} />
      <DashBorder />
      <Text style={styles.text}>{strings.lblStillWantDeleteAccount}</Text>
      <PrimaryButton
        noDebounce
        type="delete"
        label={strings.lblDeleteAccount.toUpperCase()}
        onPress={() => setIsAsking(true)}
      />
      <DeleteAccountModel
        isShowModal={isAsking}
        reasons={reason}
        onRequestClose={() => setIsAsking(false)}
      />
    </DeletionPage>
  );
}

const styles = StyleSheet.create({
  text: { ...textStyles.body, fontSize: fontRatio(14), lineHeight: fontRatio(21) },
});
