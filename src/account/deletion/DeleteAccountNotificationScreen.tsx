/*
 * Hands `SettingsFirst` the words for somebody who leaves over too many notifications; it keeps no
 * state and takes no props.
 */
import { strings } from '@/core/tables/strings';

import { SettingsFirst } from './SettingsFirst';

export default function DeleteAccountNotificationScreen() {
  return (
    <SettingsFirst
      reason={strings.lblReceivingManyNotification}
      explanation={strings.lblWeApologiseInconvenience}
      settingsLabel={strings.btnChangeNotificationSetting}
      otherwise="Notifications come to the app on your phone"
    />
  );
}
