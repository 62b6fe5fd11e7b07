/*
 * Shows a sheet with the steps that lead to the contacts permission and a button that opens the
 * system settings. The parent owns its visibility: both the sheet and the card's close button only
 * call dismissModal.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { openSystemSettings } from '@/platform/systemSettings';
import { PopupButton } from '@/ui/popups/PopupButton';
import { PopupCard } from '@/ui/popups/PopupCard';
import { SettingsSteps } from '@/ui/popups/SettingsSteps';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';

interface Props {
  isVisible: boolean;
  /**
   * Must set isVisible to false in the parent, or the sheet stays. Going to the settings doesn't
   * call it.
   */
  dismissModal: () => void;
}

/**
 * Each pair reads as one step, such as "Go to App Info". The space at the end of the first half
 * keeps the words apart.
 */
const STEPS = [
  ['Go to ', 'App Info'],
  ['Go to ', 'Permissions'],
  ['Select ', 'Contacts'],
  ['Select ', 'Allow'],
] as const;

/** Tells how to open the address book to the app after a refusal. It stays while the person does. */
export const ContactPermissionPopUp = ({ isVisible, dismissModal }: Props) => (
  <SlidingSheet isVisible={isVisible} onDismiss={dismissModal}>
    <PopupCard heading="Allow contacts access" onClose={dismissModal}>
      <View style={styles.text}>
        <Text style={textStyles.body}>We need contact access to find your friends.</Text>
        <SettingsSteps steps={STEPS} />
      </View>
      <PopupButton
        next
        noDebounce
        label="GO TO APP INFO"
        onPress={() => void openSystemSettings()}
      />
    </PopupCard>
  </SlidingSheet>
);

const styles = StyleSheet.create({ text: { marginTop: fontRatio(14) } });
