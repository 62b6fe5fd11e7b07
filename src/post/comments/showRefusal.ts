import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

/** The backend's own words, where it has any. */
export function showRefusal(message: string | undefined): void {
  if (message) showToastMessage({ type: AlertType.Error, title: strings.lblAlert, message });
}
