/*
 * Shows the feed as one long list below a top that stays in place, with a foot for loading and for
 * emptiness. `useFeed` holds the entries and the filters: the bar changes the filters through it,
 * the list asks it for more at its end and for a refresh when pulled, and the foot reads its
 * state. An entry is either the slug of a post, whose record is looked up, or a card that carries
 * its own data. Entries, filters and `algo` also go into the report of what was seen.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { useFlagValue } from '@/core/analytics/useFlag';
import type { ScreenProps } from '@/core/navigation/screens';
import { useEndReached } from '@/core/paging/useEndReached';
import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { LongList } from '@/platform/longList/LongList';
import type { LongListControls } from '@/platform/longList/types';
import { lazyPart } from '@/ui/frame/lazyPart';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { useEver } from '@/ui/frame/useEver';
import { useTopOnRequest } from '@/ui/frame/useTopOnRequest';
import { ListFoot } from '@/ui/loader/ListFoot';

import { FeedLoader } from './cards/FeedLoader';
import type { CuratedCard } from './curatedCard';
import { reportSeen } from './events/reportSeen';
import { viewabilityConfig } from './events/viewabilityConfig';
import type { FeedEntry } from './feedPage';
import { FeedQuickFilterBar, type FilterBarControls } from './filters/FeedQuickFilterBar';
import { useMediaPostData } from './mediaStrip/useMediaPostData';
import { EmptyView } from './parts/EmptyView';
import { FeedRow } from './parts/FeedRow';
import { Header } from './parts/Header';
import { postOf } from './postRecords';
import type { FeedFilters, PostHost } from './types';
import { keyOfEntry, useFeed } from './useFeed';
import { useFeedVisit } from './useFeedVisit';
import { usePostActions } from './usePostActions';
import { useRenewalAtTop } from './useRenewalAtTop';

const WelcomeOnBoard = lazyPart(() =>
  import('./parts/WelcomeOnBoard').then((file) => file.WelcomeOnBoard),
);

/** Rows of one type are drawn in each other's views. */
const typeOf = (entry: FeedEntry): string =>
  typeof entry === 'string' ? (postOf(entry)?.post_type ?? '') : entry.id;

/** The position of the row that photos and videos of others stand above, if they are wanted. */
function useMediaRow({ post_type: type }: FeedFilters): number | null {
  // The flag counts rows from one: 3 puts the media above the row with index 2. If it isn't a
  // number, or another type of post is chosen, there is no such row.
  const place = useFlagValue(FEATURE_FLAG_KEY.media_category_position);
  const isWanted = type === undefined || type === 'simple_post';
  return isWanted && typeof place === 'number' ? place - 1 : null;
}

/** Whoever comes back to an empty feed finds it asked for anew. */
function useReloadOfEmpty(
  navigation: ScreenProps<'Feed'>['navigation'],
  { items, loading, reload }: ReturnType<typeof useFeed>['list'],
): void {
  // Sees the entries and the loading state of the latest render, although the listener is added
  // only once for each `navigation`. A load that is already running is left to finish.
  const comeBack = useEffectEvent(() => {
    if (items.length === 0 && !loading) void reload();
  });
  // `addListener` returns the function that removes the listener, and the effect passes it on as
  // its cleanup.
  useEffect(() => navigation.addListener('focus', () => comeBack()), [navigation]);
}

/** What friends and neighbours eat. For who has a complete profile: the gate sees to that. */
export default function FeedScreen({ navigation, route }: ScreenProps<'Feed'>) {
  const rows = useRef<LongListControls>(null);
  const toTop = () => rows.current?.scrollToTop(false);
  const { list, filters, changeFilters, algo } = useFeed(route.params?.latestBuzz, toTop);
  const { items, loading, refresh, change } = list;
  const isNewUser = useAppSelector(({ homeReducer }) => homeReducer.isNewUser);
  // Decides whether the welcome is mounted at all, while `isNewUser` decides whether it is
  // visible. So it can still be there, with `isVisible` false, once the person is no longer new.
  const wasNewUser = useEver(isNewUser);
  const filterBar = useRef<FilterBarControls>(null);
  const endReached = useEndReached(list);
  const host: PostHost = { screenName: 'Social feed', filters, showsPins: true, pulses: true };
  const { actions, question } = usePostActions(host);
  // Compares by identity: only the very object from the list is taken out, not a copy of it.
  const closeCurated = (card: CuratedCard) =>
    change((entries) => entries.filter((entry) => entry !== card));
  const mediaRow = useMediaRow(filters);
  // Called even if no row is wanted, as hooks must run in the same order in each render. The
  // argument tells it which case it is.
  const media = useMediaPostData(mediaRow !== null);
  useFeedVisit(navigation);
  useTopOnRequest(() => rows.current?.scrollToTop());
  useReloadOfEmpty(navigation, list);
  const renewAtTop = useRenewalAtTop(rows, refresh);
  // Other posts than before are read from the first one on.
  const isNew = loading === 'first';
  // Runs on mounting and when `isNew` changes, but scrolls only if it is true, so the end of a
  // first load leaves the position alone.
  useEffect(() => {
    if (isNew) rows.current?.scrollToTop(false);
  }, [isNew]);

  return (
    <Page color={colorPalette.pureWhite} clearOf={TOP_AND_SIDES}>
      <View style={styles.top}>
        <Header />
        <FeedQuickFilterBar ref={filterBar} onFilterChange={changeFilters} />
      </View>
      <LongList
        ref={rows}
        data={items}
        keyExtractor={keyOfEntry}
        getItemType={typeOf}
        renderItem={({ item, index }) => (
          <FeedRow
            entry={item}
            index={index}
            host={host}
            actions={actions}
            closeCurated={closeCurated}
            media={index === mediaRow ? media : undefined}
          />
        )}
        below={
          <ListFoot
            list={list}
            skeleton={<FeedLoader />}
            firstSkeletons={2}
            empty={
              <EmptyView filters={filters} clearFilters={() => filterBar.current?.clearFilters()} />
            }
          />
        }
        onEndReachedThreshold={0.7}
        onEndReached={endReached}
        shownWhen={viewabilityConfig}
        onShown={(news, inView) => {
          // Rows that come into view while another screen has the focus are not reported, and they
          // don't set off a renewal either.
          if (!navigation.isFocused()) return;
          renewAtTop();
          const { tagNames } = filters;
          reportSeen(navigation, { entries: items, news, inView, algo: algo.current, tagNames });
        }}
        refreshing={loading === 'refresh'}
        onRefresh={() => {
          // A pull during a load of any kind is ignored, so no refresh starts beside it.
          if (!loading) void refresh();
        }}
      />
      {question}
      {wasNewUser && <WelcomeOnBoard isVisible={isNewUser} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  /** The posts pass below it. */
  top: {
    zIndex: 1,
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0 2px 5px #00000012',
  },
});
