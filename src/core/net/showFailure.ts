import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

import type { ApiError } from './results';

/** For a press that came to nothing. Who is blocked or signed out has been told so already. */
export function showFailure({ status }: ApiError): void {
  if (status === 401) return;
  showToastMessage({ type: AlertType.Error, message: strings.lblSomethingWent });
}
