import { anyRecord } from '@/core/net/records';
import { isStringNonEmpty } from '@/core/util/values';

import { parseRecord } from './parseRecord';

interface ParsedNotification {
  title?: string | number;
  message?: string | number;
  /** The Android channel that the engagement service has chosen. */
  channelId?: string;
  /** The address of a picture. */
  image?: string;
  /** What it leads to. */
  userInfo: Record<string, unknown>;
}

type Fields = Readonly<Record<string, unknown>>;

const asText = (sent: unknown) => (isStringNonEmpty(sent) ? sent : undefined);

/** Each kind of sender has its own names for the heading and the text. */
function findTexts(payload: Fields, data: Fields): Omit<ParsedNotification, 'image' | 'userInfo'> {
  if (isStringNonEmpty(data.nt) || isStringNonEmpty(data.nm)) {
    const channelId = isStringNonEmpty(data.wzrk_cid) ? String(data.wzrk_cid) : undefined;
    return { title: asText(data.nt), message: asText(data.nm), channelId };
  }
  const alert = anyRecord(data.aps)?.alert;
  // An alert can be a mere text, too.
  if (isStringNonEmpty(alert)) return { message: alert };
  const shown = anyRecord(alert) ?? anyRecord(payload.notification);
  if (shown) return { title: asText(shown.title), message: asText(shown.body) };
  if (isStringNonEmpty(data.title) && isStringNonEmpty(data.body)) {
    return { title: data.title, message: data.body };
  }
  return { title: asText(payload.title), message: asText(payload.message) };
}

/** Reads a notification of any sender, as the system or the engagement service reports it. */
export function parseRemoteNotification(sent: unknown): ParsedNotification {
  const payload = anyRecord(sent) ?? {};
  const remote = anyRecord(payload.remoteMessage)?.data;
  const data = [payload.data, payload._data, remote].map(anyRecord).find(Boolean) ?? payload;

  const plain = Object.entries(data).filter(([, value]) =>
    ['string', 'boolean', 'number'].includes(typeof value),
  );
  return {
    ...findTexts(payload, data),
    image: asText(data.image)?.toString(),
    userInfo: { ...Object.fromEntries(plain), ...parseRecord(data.notification_info) },
  };
}
