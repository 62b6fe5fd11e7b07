import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';
import { openAppSettings } from '@/platform/appSettings';

/** Takes the person to what the app may do on their device, or says where else to look for it. */
export async function openSettings(otherwise: string): Promise<void> {
  if (await openAppSettings()) return;
  showToastMessage({ type: AlertType.Info, title: otherwise });
}
