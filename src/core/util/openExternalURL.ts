import { openAddress } from '@/platform/links/openAddress';

/**
 * Opens a web page that a person or a server named, with or without "https://". Whatever else the
 * text holds, it is taken for a web address: it can't start anything but a browser.
 */
export function openExternalURL(address: string): void {
  const text = address.trim();
  void openAddress(/^https?:\/\//i.test(text) ? text : `https://${text}`);
}
