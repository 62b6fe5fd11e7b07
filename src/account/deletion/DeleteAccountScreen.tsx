/*
 * Draws a menu of reasons for leaving, where each row leads to a screen of its own. The rows come
 * from one table of labels and routes, so a further reason takes one more pair there and a screen
 * registered under that route.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { strings } from '@/core/tables/strings';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { SidebarMenu } from '../parts/SidebarMenu';
import { DeletionPage } from './DeletionPage';

/**
 * The const assertion keeps each route a literal type instead of string, so navigate gets names
 * the compiler can check.
 */
const reasons = [
  [strings.lblReceivingManyNotification, 'DeleteAccountNotification'],
  [strings.lblConcernPrivacy, 'DeleteAccountPrivacy'],
  [strings.lblSomethingElse, 'DeleteAccountOther'],
] as const;

/** Asks why somebody wants to leave: for each reason there may be a way to stay. */
export default function DeleteAccountScreen({ navigation }: ScreenProps<'DeleteAccount'>) {
  // A dashed line goes before each row but the first, so three reasons get two lines.
  return (
    <DeletionPage subtitle={strings.msgAreYouSureDeleteAccount}>
      <View>
        {reasons.map(([label, route], index) => (
          <Fragment key={route}>
            {index > 0 && <DashBorder />}
            <SidebarMenu label={label} onPress={() => navigation.navigate(route)} />
          </Fragment>
        ))}
      </View>
    </DeletionPage>
  );
}
