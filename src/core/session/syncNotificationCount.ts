import { apiEndpoints } from '@/core/net/endpoints';
import { number } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { latestOnly } from '@/core/paging/latestOnly';
import { setUnreadNotificationCount } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import { viewer } from './viewer';

const turns = latestOnly();

/** Asks how many notifications wait for who uses the app: the badges on the bells show it. */
export async function syncNotificationCount(): Promise<void> {
  const user = viewer();
  if (!user) return;
  // One may have been read since an earlier request was answered.
  const signal = turns.next();
  const { data: count } = await getRequestCall(
    apiEndpoints.NOTIFICATION_UNREAD_COUNT,
    { user_id: user.id },
    'v1/',
    { read: number, signal },
  );
  // Null when it isn't known; 0 is an answer.
  if (count !== null && !signal.aborted) store.dispatch(setUnreadNotificationCount(count));
}
