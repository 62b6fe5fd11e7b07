import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { signedIn } from '@/core/session/person';
import { viewer } from '@/core/session/viewer';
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

  /** The last page was asked for without an account. */
  const isForGuest = useRef(false);
  // Callbacks that rows hold on to fetch with what the screen shows now.
  useLayoutEffect(() => {
    pager.use((...page) => {
      isForGuest.current = viewer() === null;
      return load(...page);
    });
  }, [pager, load]);

  useEffect(() => {
    if (query === null) return;
    void pager.reload();
    return pager.stop;
  }, [pager, query]);

  // What failed comes by itself once there is a connection again, or somebody signed in.
  useReconnection(pager.recover);
  useEffect(
    () => signedIn.listen(() => (isForGuest.current ? void pager.renew() : pager.recover())),
    [pager],
  );

  const { reload, refresh, renew, loadNext, loadAhead, change } = pager;
  return { ...list, reload, refresh, renew, loadNext, loadAhead, change };
}
