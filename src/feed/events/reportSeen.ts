/*
 * Turns rows that came into view into a record of viewed posts and into analytics events. An entry
 * is either a text that leads to a post or a curated card itself, so each is resolved to its
 * record first, and those without one are left out. All of it waits for afterInteractions, so
 * posts are looked up at that later time.
 */
import { afterInteractions } from '@/core/afterInteractions';
import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost } from '@/core/store/socialTypes';
import type { ShownRow } from '@/platform/longList/types';

import type { CuratedCard } from '../curatedCard';
import { isPost, type FeedEntry } from '../feedPage';
import { postOf } from '../postRecords';
import { recordViewedPosts } from '../viewedPosts';
import { postShownEventsOnItemChanged } from './restaurantEvents';
import { triggerEventsForViewableItems } from './triggerEventsForViewableItems';

const recordOf = (entry: FeedEntry): FeedPost | CuratedCard | undefined =>
  typeof entry === 'string' ? postOf(entry) : entry;

const withRecords = (rows: readonly ShownRow<FeedEntry>[]) =>
  rows.flatMap(({ item: entry, index }) => {
    const item = recordOf(entry);
    // The row keeps its own index, so positions don't shift when a row before it is dropped.
    return item ? [{ item, index }] : [];
  });

interface Seen {
  entries: readonly FeedEntry[];
  /** Came into view just now. */
  news: readonly ShownRow<FeedEntry>[];
  inView: readonly ShownRow<FeedEntry>[];
  algo: string;
  tagNames: readonly string[];
}

/** Rows have been looked at: what lies above the second one counts as seen. */
export function reportSeen(
  navigation: AppNavigation,
  { entries, news, inView, algo, tagNames }: Seen,
): void {
  afterInteractions(() => {
    const second = inView[1];
    if (second) {
      // With the second row at index 5, entries 0 to 4 count as passed. A single row in view
      // records nothing.
      const passed = entries.slice(0, second.index).map((entry) => recordOf(entry)?.id);
      void recordViewedPosts(passed.filter((id) => id !== undefined));
    }
    postShownEventsOnItemChanged(
      withRecords(news).filter((row): row is ShownRow<FeedPost> => isPost(row.item)),
      navigation,
    );
    // Takes all rows in view, curated cards included, while the restaurants above are told for new
    // posts alone.
    triggerEventsForViewableItems(withRecords(inView), algo, tagNames);
  });
}
