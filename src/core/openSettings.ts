import { position } from '@/platform/position/position';

import { AlertType } from './tables/enums';
import { showToastMessage } from './util/toast';

/** Opens the app's page of the system's settings. Where no app can do so, `otherwise` says what helps. */
export async function openSettings(otherwise: string): Promise<void> {
  if (await position.openSettings()) return;
  showToastMessage({ type: AlertType.Info, title: otherwise });
}
