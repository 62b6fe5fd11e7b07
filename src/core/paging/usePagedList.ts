import { useEffect, useLayoutEffect, useState } from 'react';

import { useReconnection } from '@/platform/reachability/useReconnection';
import { useWatched } from '@/platform/watched';

import type { LoadPage } from './page';
import { createPager, type PagedList, type Pager, type PagerOptions } from './pager';

export interface PagedListOptions<Item> extends PagerOptions<Item> {
  load: LoadPage<Item>;
  /** What the list answers, as a text. The list starts anew when it changes; with null it waits. */
  query?: string | null;
}

export type PagedListControls<Item> = PagedList<Item> &
  Pick<Pager<Item>, 'reload' | 'refresh' | 'renew' | 'loadNext' | 'loadAhead' | 'change'>;

/**
 * A list that arrives page by page, for a screen or a part of one:
 *
 *     const { items, loadNext } = usePagedList({
 *       query: userId,
 *       load: (page, signal) => fetchFollowers(userId, page, signal),
 *       keyOf: ({ id }) => id,
 *     });
 */
export function usePagedList<Item>({
  load,
  query = '',
  ...options
}: PagedListOptions<Item>): PagedListControls<Item> {
  const [pager] = useState(() => createPager(options));
  const list = useWatched(pager);

  // Callbacks that rows hold on to fetch with what the screen shows now.
  useLayoutEffect(() => pager.use(load), [pager, load]);

  useEffect(() => {
    if (query === null) return;
    void pager.reload();
    return pager.stop;
  }, [pager, query]);

  // What failed comes by itself once there is a connection again.
  useReconnection(pager.recover);

  const { reload, refresh, renew, loadNext, loadAhead, change } = pager;
  return { ...list, reload, refresh, renew, loadNext, loadAhead, change };
}
