/*
 * Lays out a whole profile as one long list: the header scrolls away, the lists and tabs stay
 * pinned, and rows, skeletons or the empty state follow below. The entries and the open tab come
 * from the caller, so choosing a tab here calls its `setTab` and the new rows return through
 * `entries`. Scrolling feeds three things: the compact state of the bar above, the loading of
 * further pages, and the reports of what was seen. The actions of the rows come from
 * `useEntryActions`, whose `question` is drawn beside the list.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { useEndReached } from '@/core/paging/useEndReached';
import { colorPalette } from '@/core/tables/colors';
import { percentOfHeight } from '@/core/tables/windowShare';
import { useDebounce } from '@/core/util/debounce';
import { viewabilityConfig } from '@/feed/events/viewabilityConfig';
import { postOf } from '@/feed/postRecords';
import { LongList } from '@/platform/longList/LongList';
import type { LongListControls } from '@/platform/longList/types';
import { ListFoot } from '@/ui/loader/ListFoot';

import type { ProfileEntry } from '../api';
import { reportShownEntries, reportViewedEntry } from '../profileEvents';
import type { ProfileRules } from '../profileRules';
import type { ProfileTab } from '../types';
import { EntryRow } from './EntryRow';
import { PostTypeSection } from './PostTypeSection';
import { Skeleton } from './Skeleton';
import { useEntryActions } from './useEntryActions';
import { keyOfEntry, type ProfileEntryList } from './useProfileEntries';

interface Props {
  rules: ProfileRules;
  /** Of `useProfileEntries`. */
  entries: ProfileEntryList;
  header: ReactNode;
  /** Stay in view, with the tabs below them. */
  lists: ReactNode;
  empty: (tab: ProfileTab) => ReactElement;
  /** The person above has scrolled out of view, or is back. */
  onCompact: (isCompact: boolean) => void;
}

/** Reports tell where somebody has stopped, not what they scrolled past. */
const STOPS_AFTER_MS = 5000;

/** Rows of one type are drawn in each other's views. */
const typeOf = (entry: ProfileEntry): string =>
  typeof entry === 'string' ? (postOf(entry)?.post_type ?? '') : 'comment';

/** A profile from its header down to the last post or comment. */
export function ProfileEntries({
  rules,
  entries: { list, userId, tab, setTab },
  header,
  lists,
  empty,
  onCompact,
}: Props) {
  // `compactFrom` is a percentage of the height, not a number of points. With 20 and a height of
  // 800, `onCompact` hears `true` from an offset of 160 on, and `false` below it. It is called on
  // each scroll event that the list passes on, also when the answer hasn't changed.
  const { host, compactFrom, endReachedThreshold } = rules;
  const navigation = useNavigation<AppNavigation>();
  const rows = useRef<LongListControls>(null);
  const { posts, comments, question } = useEntryActions(rules, userId);
  const endReached = useEndReached(list);
  // The delay applies only to this report. `reportShownEntries` is called at once in `onShown`,
  // with the news alone, while this one gets what is in view.
  const reportStop = useDebounce(reportViewedEntry, STOPS_AFTER_MS);

  // The tabs share one list component, so without the jump the next tab would open at the offset
  // where the last one was left.
  const changeTab = (next: ProfileTab) => {
    setTab(next);
    rows.current?.scrollToTop(false);
  };

  return (
    <>
      <View style={styles.rest} />
      <LongList
        ref={rows}
        data={list.items}
        keyExtractor={keyOfEntry}
        getItemType={typeOf}
        renderItem={({ item, index }) => (
          <EntryRow entry={item} index={index} host={host} posts={posts} comments={comments} />
        )}
        above={header}
        pinned={
          <View style={styles.ground}>
            <View style={styles.panel}>
              {lists}
              <View style={styles.tabs}>
                <PostTypeSection selectedPostType={tab} onChange={changeTab} />
              </View>
            </View>
          </View>
        }
        below={
          <View style={styles.below}>
            <ListFoot
              isLow
              list={list}
              skeleton={<Skeleton />}
              firstSkeletons={2}
              empty={empty(tab)}
            />
          </View>
        }
        onScroll={(offset) => onCompact(offset >= percentOfHeight(compactFrom))}
        onEndReached={endReached}
        onEndReachedThreshold={endReachedThreshold}
        shownWhen={viewabilityConfig}
        onShown={(news, inView) => {
          // A screen stays mounted while another one covers it, and its list may still tell of
          // rows. Nobody sees them then, so neither report is made.
          if (!navigation.isFocused()) return;
          reportShownEntries(news, navigation);
          reportStop(inView, host);
        }}
      />
      {question}
    </>
  );
}

const styles = StyleSheet.create({
  /** Posts pass below it, and must not show in its corners. */
  ground: { backgroundColor: colorPalette.palePurple },
  panel: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    borderBottomWidth: 1,
    borderBottomColor: colorPalette.antiWhite,
    backgroundColor: colorPalette.pureWhite,
  },
  tabs: { paddingVertical: percentOfHeight(1.2) },
  below: { backgroundColor: colorPalette.pureWhite },
  /** What few entries leave of the screen. Pulling the list down shows the colour of the header. */
  rest: {
    position: 'absolute',
    top: '50%',
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: colorPalette.pureWhite,
  },
});
