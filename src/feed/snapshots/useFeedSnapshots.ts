import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import { useSection, type Section } from '@/listings/pages/useSection';

import { readSnapshots, toSnapshots, type FeedSnapshot } from './snapshot';

/** Null for guests and while there are none: the next visit asks again. */
async function fetchSnapshots(signal: AbortSignal): Promise<FeedSnapshot[] | null> {
  if (!(await isUserSessionActive())) return null;
  const { data } = await getRequestCall(apiEndpoints.FEED_SNAPSHOTS, {}, 'v1/', {
    read: readSnapshots,
    signal,
  });
  const snapshots = toSnapshots(data?.snapshot_data ?? []);
  return snapshots.length > 0 ? snapshots : null;
}

/** A few posts for `FeedSnapshots`. Nobody is asked for them where they don't show. */
export const useFeedSnapshots = (isShown = true): Section<FeedSnapshot[]> =>
  useSection(isShown ? fetchSnapshots : () => Promise.resolve(null), { canWait: true });
