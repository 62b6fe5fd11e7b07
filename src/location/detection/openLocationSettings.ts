import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import { position } from '@/platform/position/position';

/** Takes the person to where the permission is granted, or says where that is. */
export async function openLocationSettings(): Promise<void> {
  if (await position.openSettings()) return;
  showToastMessage({ type: AlertType.Info, title: strings.msgAllowLocationInBrowser });
}
