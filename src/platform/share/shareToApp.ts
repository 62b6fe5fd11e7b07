import { openAddress } from '../links/openAddress';
import type { MessageApp, ShareToApp } from './types';

/**
 * X and Facebook open these pages of theirs in the app. Facebook takes only a link to write about, and
 * shows the text where its version still does.
 */
const ADDRESS: Record<MessageApp, (text: string, link: string) => string> = {
  whatsapp: (text) => `whatsapp://send?text=${text}`,
  twitter: (text) => `https://x.com/intent/post?text=${text}`,
  facebook: (text, link) => `https://www.facebook.com/sharer/sharer.php?u=${link}&quote=${text}`,
};

export const shareToApp: ShareToApp = (app, message) => {
  const link = /\bhttps?:\/\/\S*/i.exec(message)?.[0] ?? '';
  const address = ADDRESS[app](encodeURIComponent(message), encodeURIComponent(link));
  return openAddress(address, ['whatsapp']);
};
