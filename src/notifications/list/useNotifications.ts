/*
 * Joins the paged history of the signed-in person with the two ways of marking it as read. Both
 * ask the backend first and change the loaded items only when it has agreed, so a failure leaves
 * rows unread. A guest has no query, and nothing is fetched for them.
 */
import { useEffect, useRef } from 'react';

import { usePagedList, type PagedListControls } from '@/core/paging/usePagedList';
import { syncNotificationCount } from '@/core/session/syncNotificationCount';
import { useViewerId } from '@/core/session/viewer';
import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';

import { fetchNotifications, markAllAsRead, markAsRead } from '../api';
import type { NotificationHistoryItem } from '../types';

interface Notifications {
  list: PagedListControls<NotificationHistoryItem>;
  isForGuest: boolean;
  read: (item: NotificationHistoryItem) => Promise<void>;
  readAll: () => Promise<void>;
}

const asRead = (item: NotificationHistoryItem): NotificationHistoryItem => ({
  ...item,
  is_read: 1,
  is_viewed: 1,
});

/** What has happened to who uses the app, and what of it they have read. */
export function useNotifications(): Notifications {
  const userId = useViewerId();
  const isForGuest = userId === undefined;
  // The person's id is the query, so another person signing in means another list.
  const list = usePagedList({
    query: isForGuest ? null : String(userId),
    load: async (page, signal) => (isForGuest ? null : fetchNotifications(userId, page, signal)),
    keyOf: ({ id }) => id,
  });
  // Ids whose request is under way. The items change only after the answer, so `is_read` alone
  // would let a quick second press send a second request.
  const beingRead = useRef(new Set<number>());

  useEffect(() => {
    if (!isForGuest) void syncNotificationCount();
  }, [isForGuest]);

  async function read({ id, is_read: isRead }: NotificationHistoryItem): Promise<void> {
    if (isRead || beingRead.current.has(id)) return;
    beingRead.current.add(id);
    const marked = await markAsRead(id);
    beingRead.current.delete(id);
    // Null means that marking failed. The id has been released above, so a later press tries
    // again.
    if (marked === null) return;
    list.change((items) => items.map((item) => (item.id === marked ? asRead(item) : item)));
  }

  async function readAll(): Promise<void> {
    if (isForGuest) return;
    const trouble = await markAllAsRead(userId);
    if (trouble) {
      showToastMessage({ type: AlertType.Error, title: trouble });
      return;
    }
    // Loaded rows change at once, without waiting for the refresh.
    list.change((items) => items.map(asRead));
    void list.refresh();
  }

  return { list, isForGuest, read, readAll };
}
