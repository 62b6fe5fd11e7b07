import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { getShareLink } from '@/core/text/links';
import { showToastMessage } from '@/core/util/toast';
import { copyText } from '@/platform/clipboard';
import { showDialog } from '@/platform/dialogs/dialogs';
import { shareText } from '@/platform/share/share';
import { shareToApp } from '@/platform/share/shareToApp';
import { wait } from '@/platform/wait';

import type { ShareWay } from './shareOptions';

/** By then the sheet has gone: a phone shows one window after the other. */
const SYSTEM_SHEET_DELAY_MS = 1000;
const SAYS_COPIED_MS = 2000;

/** The link that was made for this one occasion takes the place of the one in the text. */
function withLink(message: string, link: string): string {
  const address = getShareLink(message);
  return address ? message.replace(address, () => link) : message;
}

async function copyLink(link: string): Promise<void> {
  if (await copyText(link)) {
    showToastMessage({
      type: AlertType.Success,
      title: strings.lblCopied,
      visibilityTime: SAYS_COPIED_MS,
    });
  } else {
    showLink(link);
  }
}

/** Browsers refuse when the link was long in coming: a fresh touch helps, or copying by hand. */
function showLink(link: string): void {
  showDialog({
    title: 'Here is your link',
    message: link,
    buttons: [
      { text: 'Close', style: 'cancel' },
      { text: strings.lblCopyLink, onPress: () => void copyLink(link) },
    ],
  });
}

/** Opens the system's ways to send a whole message on. Where there are none, it is copied. */
export async function shareMessage(message: string): Promise<void> {
  if (!(await shareText(message))) await copyLink(message);
}

/** Apps get the whole message; the clipboard and the system's sheet the link alone. */
export async function handOn(
  way: Exclude<ShareWay, 'instagram'>,
  message: string,
  newLink?: string,
): Promise<void> {
  const link = newLink ?? getShareLink(message) ?? message;
  if (way === 'copy') return copyLink(link);
  if (way === 'more') await wait(SYSTEM_SHEET_DELAY_MS);
  const isOpened = await (way === 'more'
    ? shareText(link)
    : shareToApp(way, withLink(message, link)));
  if (!isOpened) showLink(link);
}
