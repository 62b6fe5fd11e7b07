import { createWatched, type Watched } from '@/platform/watched';

import { fetchPages } from './fetchPages';
import { latestOnly } from './latestOnly';
import type { LoadPage } from './page';
import { withoutDoubles, withOthers } from './rows';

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
  /** As of the pages that were there first, or when they were last fetched anew. */
  total?: number;
}

export interface PagerOptions<Item> {
  /** Number of the first page. */
  firstPage?: number;
  /** Tells items apart: one that moved from page to page meanwhile is then shown once. */
  keyOf?: (item: Item) => string | number;
  /** `load` looks at the items before its page: pages that are fetched anew come one after another, too. */
  needsBefore?: boolean;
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
  /**
   * Fetches all pages that are shown anew, while people read and scroll on: nobody loses their place.
   * When a page fails, no row leaves, and `recover` tries again.
   */
  renew(): Promise<void>;
  /** Fetches the next page, unless something is on its way already or the end is reached. */
  loadNext(): Promise<void>;
  /** Fetches the next page before anybody asks for it. One that failed waits until somebody does. */
  loadAhead(): Promise<void>;
  /** Asks again for all that has failed. */
  recover(): void;
  /**
   * Changes items in place, such as one that was liked or deleted. Made while the list is fetched anew,
   * the same change is made to what arrives, which may know of it already.
   */
  change(update: Update<Item>): void;
  /** Empties the list until the next `reload`. What is on its way no longer counts. */
  stop(): void;
}

/**
 * A list that arrives page by page. One request counts at a time: a reply that comes late, twice or
 * for a list that was started anew changes nothing. Pages are counted when they have arrived.
 */
export function createPager<Item>({
  firstPage = 1,
  keyOf,
  needsBefore = false,
}: PagerOptions<Item>): Pager<Item> {
  /** Of the list from its beginning, or of what comes next. */
  const turns = latestOnly();
  const renewals = latestOnly();
  const unread: PagedList<Item> = { items: [], loading: 'first', failed: false, hasNextPage: true };
  const { current, subscribe, put } = createWatched(unread);
  let load: LoadPage<Item> = async () => null;
  let nextPage = firstPage;
  let withoutNews = 0;
  let wasRefresh = false;
  let isRenewing = false;
  /** It was to be renewed, and not all pages have been asked for since, or not all came. */
  let isOutdated = false;
  /** Made since the list was asked for anew. */
  let changes: Update<Item>[] = [];

  const ask: LoadPage<Item> = (...page) => load(...page).catch(() => null);
  const withChanges = (items: readonly Item[]) =>
    changes.reduce((changed, update) => update(changed), items);

  function beginAnew(): void {
    renewals.stop();
    isRenewing = false;
    isOutdated = false;
    changes = [];
  }

  async function request(loading: NonNullable<PagedList<Item>['loading']>): Promise<void> {
    const page = loading === 'next' ? nextPage : firstPage;
    const signal = turns.next();
    if (loading !== 'next') beginAnew();
    wasRefresh = loading === 'refresh';
    const { total } = current();
    put(loading === 'first' ? { ...unread, total } : { ...current(), loading, failed: false });

    const reply = await ask(page, signal, loading === 'next' ? current().items : []);
    if (signal.aborted) return;
    const stillLoading = isRenewing ? 'refresh' : null;
    if (!reply) return put({ ...current(), loading: stillLoading, failed: true });

    nextPage = page + 1;
    const shown = loading === 'next' ? current().items : [];
    const arrived = loading === 'next' ? reply.items : withChanges(reply.items);
    const news = withoutDoubles(shown, arrived, keyOf);
    withoutNews = loading === 'next' && news.length === 0 ? withoutNews + 1 : 0;
    put({
      // A page without news leaves the very same list: else it would ask for the next one at once.
      items: news.length > 0 ? [...shown, ...news] : shown,
      loading: stillLoading,
      failed: false,
      hasNextPage: reply.hasNextPage && withoutNews < MOST_WITHOUT_NEWS,
      total: loading === 'next' ? current().total : reply.total,
    });
    if (loading !== 'next' && isOutdated) await renew();
  }

  /** What was asked for before this is never the last word: the first page, or one that follows these. */
  async function renew(): Promise<void> {
    if (current().loading === 'first') {
      isOutdated = true;
      return;
    }
    if (nextPage === firstPage) return request('first');
    if (current().loading === 'refresh') turns.stop();
    beginAnew();
    const signal = renewals.next();
    isRenewing = true;
    const { failed: hadFailed } = current();
    put({ ...current(), loading: current().loading ?? 'refresh', failed: false });

    const last = () => nextPage - 1;
    const pages = await fetchPages(ask, { first: firstPage, last, needsBefore, signal });
    if (signal.aborted) return;
    isRenewing = false;
    isOutdated = pages.includes(null);
    const { items: shown, loading, failed, hasNextPage, total } = current();
    turns.stop();
    nextPage = firstPage + pages.length;
    const arrived = pages.flatMap((page) => page?.items ?? []);
    const renewed = withChanges(withoutDoubles([], arrived, keyOf));
    put({
      items: isOutdated ? withOthers(renewed, shown, keyOf) : renewed,
      loading: null,
      failed: failed || (hadFailed && isOutdated),
      hasNextPage: pages.at(-1)?.hasNextPage ?? hasNextPage,
      total: pages.find((page) => page !== null)?.total ?? total,
    });
    if (loading === 'next') await loadNext();
  }

  async function loadNext(): Promise<void> {
    const { loading, failed, hasNextPage } = current();
    if (loading && !(loading === 'refresh' && isRenewing)) return;
    if (failed && wasRefresh) return request('refresh');
    if (hasNextPage) await request(nextPage === firstPage ? 'first' : 'next');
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
      if (current().loading === 'first') isOutdated = true;
      else await request('refresh');
    },
    renew,
    loadNext,
    async loadAhead() {
      if (!current().failed) await loadNext();
    },
    recover() {
      const { failed } = current();
      if (isOutdated) void renew();
      if (failed) void loadNext();
    },
    change(update) {
      const { loading } = current();
      if (isRenewing || (loading && loading !== 'next')) changes.push(update);
      put({ ...current(), items: update(current().items) });
    },
    stop() {
      turns.stop();
      beginAnew();
      put(unread);
    },
  };
}
