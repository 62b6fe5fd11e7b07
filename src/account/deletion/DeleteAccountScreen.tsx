import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { DeletionPage } from './DeletionPage';

const reasons = [
  [strings.lblReceivingManyNotification, 'DeleteAccountNotification'],
  [strings.lblConcernPrivacy, 'DeleteAccountPrivacy'],
  [strings.lblSomethingElse, 'DeleteAccountOther'],
] as const;

/** Asks why somebody wants to leave: for each reason there may be a way to stay. */
export default function DeleteAccountScreen({ navigation }: ScreenProps<'DeleteAccount'>) {
  return (
    <DeletionPage subtitle={strings.msgAreYouSureDeleteAccount}>
      <View>
        {reasons.map(([label, route], index) => (
          <Fragment key={route}>
            {index > 0 && <DashBorder />}
            <Press style={styles.row} onPress={() => navigation.navigate(route)}>
              <Text style={textStyles.label}>{label}</Text>
            </Press>
          </Fragment>
        ))}
      </View>
    </DeletionPage>
  );
}

const styles = StyleSheet.create({ row: { paddingVertical: fontRatio(16) } });
