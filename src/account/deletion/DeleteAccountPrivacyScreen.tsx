/*
 * Fills SettingsFirst with the texts for a worry about privacy; the layout and the way on to
 * deletion come from there.
 */
import { strings } from '@/core/tables/strings';

import { SettingsFirst } from './SettingsFirst';

export default function DeleteAccountPrivacyScreen() {
  return (
    <SettingsFirst
      reason={strings.lblConcernPrivacy}
      explanation={strings.lblPrivacyConcern}
      settingsLabel={strings.btnChangePermission}
      otherwise="Change permissions in the browser, beside this page's address."
    />
  );
}
