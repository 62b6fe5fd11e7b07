import { openSettings } from '@/core/openSettings';
import { strings } from '@/core/tables/strings';

/** Takes the person to where the permission is granted, or says where that is. */
export const openLocationSettings = (): Promise<void> =>
  openSettings(strings.msgAllowLocationInBrowser);
