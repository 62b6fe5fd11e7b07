import { apiEndpoints } from '@/core/net/endpoints';
import { id, listOf } from '@/core/net/records';
import { requestCall } from '@/core/net/requests';
import { storedList } from '@/core/session/storedList';
import { SESSION_NAME } from '@/core/session/storedRecords';
import type { Id } from '@/core/store/types';

/** What somebody has scrolled past, until the backend knows: it then shows them other posts. */
const viewed = storedList(SESSION_NAME.VIEW_POST_DATA, listOf(id));

export const recordViewedPosts = (ids: readonly Id[]): Promise<void> =>
  viewed.change((before) => [...new Set([...ids, ...before])]);

/** Tells the backend. What can't be told now, or is seen meanwhile, stays for the next time. */
export async function reportViewedPosts(): Promise<void> {
  const told = await viewed.read();
  if (told.length === 0) return;
  const { status, data } = await requestCall(apiEndpoints.BULK_VIEW_POST_UPDATE, {
    post_ids: told,
  });
  if (status && data) await viewed.change((ids) => ids.filter((one) => !told.includes(one)));
}
