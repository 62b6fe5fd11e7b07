import { showDialog } from '@/platform/dialogs/dialogs';
import { openAddress } from '@/platform/links/openAddress';

/** Opens a web address outside the app, and says so when nothing opens. */
export async function openLink(address: string): Promise<void> {
  if (!(await openAddress(address))) showDialog({ title: '', message: 'Link is not available' });
}
