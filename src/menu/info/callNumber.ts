/*
 * Puts a number behind the platform's dialling scheme and opens it, with the spaces removed: "12
 * 34" becomes "tel:1234" where no prompt is used. If `openAddress` reports no success, a dialog
 * says so.
 */
import { Platform } from 'react-native';

import { strings } from '@/core/tables/strings';
import { showDialog } from '@/platform/dialogs/dialogs';
import { openAddress } from '@/platform/links/openAddress';

/** An iPhone asks before it calls. */
const DIAL = Platform.OS === 'ios' ? 'telprompt:' : 'tel:';

export async function callNumber(number: string): Promise<void> {
  const isCalled = await openAddress(DIAL + number.replaceAll(' ', ''), ['phone']);
  if (!isCalled) showDialog({ title: '', message: strings.lblPhoneNotAvailable });
}
