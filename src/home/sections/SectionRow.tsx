/*
 * Chooses the content of one named section and works out whether it deserves room, from the data
 * in the sections context. Both go to SteadyRow, which opens or closes the room when that disturbs
 * nothing in view. The conditions differ by section, mostly in how they treat an empty list and a
 * request that ended without a value.
 */
import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { FeedSnapshots } from '@/feed/snapshots/FeedSnapshots';
import { HomeBanners } from '@/listings/banners/HomeBanners';
import type { LongListControls } from '@/platform/longList/types';

import type { SectionName } from '../listing/listingRows';
import { Cuisines } from './Cuisines';
import { ExploreSection } from './ExploreSection';
import { RecommendSection } from './RecommendSection';
import { SteadyRow } from './SteadyRow';
import { useSectionData } from './useSections';

interface Props {
  name: SectionName;
  position: number;
  orderType: OrderingType;
  list: RefObject<LongListControls | null>;
}

/** One of the sections above the restaurants. While it may still come, its place is kept. */
export function SectionRow({ name, position, orderType, list }: Props) {
  const { explore, cuisines, snapshots, banners, recommended } = useSectionData();
  const hasSlot = useAppSelector(({ filterReducer }) => filterReducer.preOrderFilter !== null);
  const hasHomeTab = useAppSelector(({ cartReducer }) => cartReducer.favOnboarding.homeTabVisible);
  // The next row is the one that moves when this one changes its height, hence position + 1. A row
  // that is no longer wanted but can't close yet turns invisible and keeps its room.
  const row = (isWanted: boolean, content: ReactNode, goesAtOnce = false) => (
    <SteadyRow isWanted={isWanted} position={position + 1} list={list} goesAtOnce={goesAtOnce}>
      <View style={[styles.section, !isWanted && styles.empty]}>{content}</View>
    </SteadyRow>
  );
  switch (name) {
    // Without a value the row stays only until the request is answered; an empty list closes it
    // too.
    case 'explore':
      return row(
        explore.value ? explore.value.length > 0 : !explore.isAnswered,
        <ExploreSection cards={filled(explore.value)} orderType={orderType} />,
      );
    case 'cuisines':
      return row(true, <Cuisines cuisines={cuisines.value} orderType={orderType} />);
    // Any value but undefined keeps this row, so emptiness isn't checked here as it is for the
    // cards to explore.
    case 'snapshots':
      return row(
        !hasHomeTab && (snapshots.value !== undefined || !snapshots.isAnswered),
        <FeedSnapshots feeds={snapshots.value} />,
      );
    // Without a value the length is undefined, which is not 0, so the row stays even after an
    // answer without banners to read. Only an empty list closes it.
    case 'banners':
      return row(
        banners.value?.length !== 0,
        <HomeBanners banners={filled(banners.value)} orderType={orderType} />,
      );
    // A chosen slot makes the row unwanted whatever has been loaded. Passing hasSlot as goesAtOnce
    // has SteadyRow try to close it straight away, not only after interactions.
    case 'recommended':
      return row(
        !hasSlot && (recommended.picks.length > 0 || !recommended.isAnswered),
        <RecommendSection recommended={recommended} orderType={orderType} />,
        hasSlot,
      );
  }
}

/** Without content a section is as high as while it loads, for as long as its room has to stay. */
const filled = <Item,>(list: readonly Item[] | undefined) => (list?.length ? list : undefined);

const styles = StyleSheet.create({
  section: { paddingTop: fontRatio(16) },
  empty: { opacity: 0 },
});
