import { openSystemSettings } from '@/platform/systemSettings';

import { AlertType } from './tables/enums';
import { showToastMessage } from './util/toast';

/** Opens the app's page of the system's settings. Where no app can do so, `otherwise` says what helps. */
export async function openSettings(otherwise: string): Promise<void> {
  if (await openSystemSettings()) return;
  showToastMessage({ type: AlertType.Info, title: otherwise });
}
