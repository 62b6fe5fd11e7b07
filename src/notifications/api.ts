import { apiEndpoints } from '@/core/net/endpoints';
import { needed, number, record } from '@/core/net/records';
import { getRequestCall, requestCallPatch } from '@/core/net/requests';
import type { Page } from '@/core/paging/page';
import { syncNotificationCount } from '@/core/session/syncNotificationCount';
import { setUnreadNotificationCount } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';

import { readNotificationPage, type NotificationHistoryItem } from './types';

/** Null when the page doesn't come. */
export async function fetchNotifications(
  userId: number,
  page: number,
  signal?: AbortSignal,
): Promise<Page<NotificationHistoryItem> | null> {
  const { data } = await getRequestCall(
    apiEndpoints.NOTIFICATION_HISTORY,
    { user_id: userId, page_no: page },
    'v1/',
    { read: readNotificationPage, signal },
  );
  return data && { items: data.notifications, hasNextPage: data.has_next_page };
}

const readMarked = record({ id: needed(number) });

/** The badges follow at once, and then the server's own count: more may have come meanwhile. */
function lowerCount(by: number): void {
  const { unreadNotificationCount: count } = store.getState().cartReducer;
  store.dispatch(setUnreadNotificationCount(Math.max(0, count - by)));
  void syncNotificationCount();
}

/** Marks one that was unread as read. Resolves to its id, or to null when that failed. */
export async function markAsRead(id: Id | undefined): Promise<number | null> {
  const reply = await requestCallPatch(apiEndpoints.NOTIFICATION_HISTORY, { id }, 'v1/', {
    read: readMarked,
  });
  if (!reply.status || reply.statusCode !== 200) return null;
  lowerCount(1);
  return reply.data.id;
}

/** Resolves to what went wrong, in words for the person; empty when nothing did. */
export async function markAllAsRead(userId: number): Promise<string> {
  const { status, message } = await requestCallPatch(apiEndpoints.MARK_ALL_NOTIFICATION_AS_READ, {
    user_id: userId,
  });
  if (status) lowerCount(Infinity);
  return message;
}
