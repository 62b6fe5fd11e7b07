import { createWatched, type Watched } from '@/platform/watched';

import { latestOnly } from './latestOnly';

export interface Page<Item> {
  items: readonly Item[];
  hasNextPage: boolean;
}

/** Fetches a page, which follows the items `before` it. Null stands for a failure. */
export type LoadPage<Item> = (
  page: number,
  signal: AbortSignal,
  before: readonly Item[],
) => Promise<Page<Item> | null>;

export interface PagedList<Item> {
  items: readonly Item[];
  /**
   * What is on its way: a list from its beginning, the same in place of the one shown, or more.
   * 'first' also stands for a list that is yet to be asked for.
   */
  loading: 'first' | 'refresh' | 'next' | null;
  /** The last request came to nothing. `loadNext` repeats it. */
  failed: boolean;
  hasNextPage: boolean;
}

export interface PagerOptions<Item> {
  /** Number of the first page. */
  firstPage?: number;
  /** Tells items apart: one that moved from page to page meanwhile is then shown once. */
  keyOf?: (item: Item) => string | number;
}

/** After so many pages in a row that brought nothing new a list is at its end, whatever the backend says. */
const MOST_WITHOUT_NEWS = 3;

type Update<Item> = (items: readonly Item[]) => readonly Item[];

export interface Pager<Item> extends Watched<PagedList<Item>> {
  /** Sets how pages are fetched from now on. */
  use(load: LoadPage<Item>): void;
  /** Empties the list and fetches it from the beginning. */
  reload(): Promise<void>;
  /** Fetches the list from the beginning and shows the old one, if any, until it is there. */
  refresh(): Promise<void>;
  /** The same with all pages that are shown: nobody who has scrolled down loses their place. */
  renew(): Promise<void>;
  /** Fetches the next page, unless something is on its way already or the end is reached. */
  loadNext(): Promise<void>;
  /** The same when nobody asked for it. A page that failed waits until somebody does. */
  loadAhead(): Promise<void>;
  /**
   * Changes items in place, such as one that was liked or deleted. Made while the list is fetched from its
   * beginning, the same change is made to what arrives, which may know of it already.
   */
  change(update: Update<Item>): void;
  /** Empties the list until the next `reload`. What is on its way no longer counts. */
  stop(): void;
}

/**
 * A list that arrives page by page. One request counts at a time: a reply that comes late, twice or
 * for a list that was started anew changes nothing. Pages are counted when they have arrived.
 */
export function createPager<Item>({ firstPage = 1, keyOf }: PagerOptions<Item> = {}): Pager<Item> {
  const turns = latestOnly();
  const unread: PagedList<Item> = { items: [], loading: 'first', failed: false, hasNextPage: true };
  const { current, subscribe, put } = createWatched(unread);
  let nextPage = firstPage;
  let withoutNews = 0;
  /** The last page that the latest request was to refresh, if it was for that. */
  let refreshedUpTo: number | null = null;
  let load: LoadPage<Item> = async () => null;
  /** Made since the last request. */
  let changes: Update<Item>[] = [];

  /** Several pages as one, up to `last` or the end of the list. Null when any of them fails. */
  async function loadPages(
    page: number,
    last: number,
    signal: AbortSignal,
    before: readonly Item[],
  ): Promise<(Page<Item> & { last: number }) | null> {
    const reply = await load(page, signal, before).catch(() => null);
    if (!reply || signal.aborted) return null;
    if (page >= last || !reply.hasNextPage) return { ...reply, last: page };
    const rest = await loadPages(page + 1, last, signal, [...before, ...reply.items]);
    return rest && { ...rest, items: [...reply.items, ...rest.items] };
  }

  async function request(
    loading: NonNullable<PagedList<Item>['loading']>,
    lastPage = firstPage,
  ): Promise<void> {
    const page = loading === 'next' ? nextPage : firstPage;
    const signal = turns.next();
    refreshedUpTo = loading === 'refresh' ? lastPage : null;
    changes = [];
    put(loading === 'first' ? unread : { ...current(), loading, failed: false });

    const before = loading === 'next' ? current().items : [];
    const reply = await loadPages(page, lastPage, signal, before);
    if (signal.aborted) return;
    if (!reply) return put({ ...current(), loading: null, failed: true });

    nextPage = reply.last + 1;
    const shown = loading === 'next' ? current().items : [];
    // Somebody may have written or liked one meanwhile.
    const arrived =
      loading === 'next'
        ? reply.items
        : changes.reduce((items, update) => update(items), reply.items);
    const news = keyOf ? withoutDoubles(shown, arrived, keyOf) : arrived;
    withoutNews = loading === 'next' && news.length === 0 ? withoutNews + 1 : 0;
    put({
      // A page without news leaves the very same list: else it would ask for the next one at once.
      items: news.length > 0 ? [...shown, ...news] : shown,
      loading: null,
      failed: false,
      hasNextPage: reply.hasNextPage && withoutNews < MOST_WITHOUT_NEWS,
    });
  }

  async function loadNext(): Promise<void> {
    if (current().loading) return;
    if (current().failed && refreshedUpTo !== null) return request('refresh', refreshedUpTo);
    if (current().hasNextPage) await request(nextPage === firstPage ? 'first' : 'next');
  }

  return {
    current,
    subscribe,
    use(loadPage) {
      load = loadPage;
    },
    reload() {
      nextPage = firstPage;
      return request('first');
    },
    async refresh() {
      if (current().loading !== 'first') await request('refresh');
    },
    async renew() {
      if (current().loading !== 'first') await request('refresh', nextPage - 1);
    },
    loadNext,
    async loadAhead() {
      if (!current().failed) await loadNext();
    },
    change(update) {
      if (current().loading !== 'next') changes.push(update);
      put({ ...current(), items: update(current().items) });
    },
    stop() {
      turns.stop();
      put(unread);
    },
  };
}

/** What has arrived and isn't shown yet. */
function withoutDoubles<Item>(
  shown: readonly Item[],
  arrived: readonly Item[],
  keyOf: (item: Item) => string | number,
): Item[] {
  const known = new Set(shown.map(keyOf));
  return arrived.filter((item) => {
    const key = keyOf(item);
    return !known.has(key) && known.add(key);
  });
}
