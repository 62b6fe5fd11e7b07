import { Platform } from 'react-native';

import { strings } from '@/core/tables/strings';
import { showDialog } from '@/platform/dialogs/dialogs';
import { openAddress } from '@/platform/links/openAddress';

/** An iPhone asks before it calls. */
const DIAL = Platform.OS === 'ios' ? 'telprompt:' : 'tel:';

/** Calls the first of the numbers in a text such as "080 4110 0000, 98450 00000". */
export async function callNumber(numbers: string): Promise<void> {
  if (!numbers.trim()) return;
  const number = numbers.split(',')[0]!.replace(/[^\d+]/g, '');
  const isCalled = number !== '' && (await openAddress(DIAL + number, ['phone']));
  if (!isCalled) showDialog({ title: '', message: strings.lblPhoneNotAvailable });
}
