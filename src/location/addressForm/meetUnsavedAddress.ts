import type { AppNavigation } from '@/core/navigation/screens';
import { viewer } from '@/core/session/viewer';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

/** The form keeps what was typed: for another try, or for after the sign-in where the session has ended. */
export function meetUnsavedAddress(
  navigation: Pick<AppNavigation, 'isFocused' | 'navigate'>,
): void {
  if (viewer()) showToastMessage({ type: AlertType.Error, title: strings.msgAddressNotSaved });
  else if (navigation.isFocused()) navigation.navigate('Auth', { leadsBack: true });
}
