/*
 * Chooses what to draw for one row of the home list by the row's type. The page passes the same
 * handlers and the list's controls to each row, and a case hands on what its component needs. A
 * row with nothing to show still exists in the list, so the indexes of the rows after it don't
 * depend on whether there is a place.
 */
import type { RefObject } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { OrderingType } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { HomeItemCard, type HomeItemCardProps } from '@/listings/cards/HomeItemCard';
import type { LongListControls } from '@/platform/longList/types';
import { ReferralCard } from '@/rewards/ReferralCard';
import { NoDataFound } from '@/ui/frame/NoDataFound';

import { HomeAllCategories, PlacedCategory } from '../sections/HomeAllCategories';
import { PromiseExploreAllCard } from '../sections/PromiseExploreAllCard';
import { SectionRow } from '../sections/SectionRow';
import { SimilarMerchants } from '../sections/SimilarMerchants';
import type { ListingRowData } from './listingRows';

interface Props {
  row: ListingRowData;
  /**
   * The index in the whole list, top rows included: the first restaurant has 7, not 0.
   */
  position: number;
  hasPlace: boolean;
  orderType: OrderingType;
  openRestaurant: HomeItemCardProps['navigate'];
  openPromise: HomeItemCardProps['onMorslePromiseClick'];
  list: RefObject<LongListControls | null>;
}

export function ListingRow({
  row,
  position,
  hasPlace,
  orderType,
  openRestaurant,
  openPromise,
  list,
}: Props) {
  switch (row.type) {
    case 'categories':
      // Of the top rows this is the only one that shows something without a place: the hint to add
      // a location stands here once, while the others stay empty.
      return hasPlace ? (
        <HomeAllCategories orderType={orderType} />
      ) : (
        <NoDataFound
          heading={strings.lblSorryWeCouldNotFind}
          subheading={strings.lblTryToAddLocation}
        />
      );
    case 'heading':
      return (
        hasPlace && (
          <Text accessibilityRole="header" style={styles.heading}>
            {strings.lblAllResto}
          </Text>
        )
      );
    case 'invitation':
      return (
        <View style={styles.card}>
          <ReferralCard source="Food Page" />
        </View>
      );
    case 'restaurant':
      return (
        <>
          <HomeItemCard
            showSeeAll
            item={row.merchant}
            index={position}
            orderType={orderType}
            source="Listing page"
            navigate={openRestaurant}
            onMorslePromiseClick={openPromise}
          />
          <SimilarMerchants
            // A reused row must not keep those of another restaurant.
            key={row.merchant.id}
            viewed={row.merchant}
            position={position}
            orderType={orderType}
            list={list}
          />
        </>
      );
    // Here the index is the category's own number, not the row's position in the list.
    case 'category':
      return <PlacedCategory index={row.index} orderType={orderType} bgColor={row.color} />;
    case 'explore_all':
      return <PromiseExploreAllCard orderType={orderType} />;
    // What remains are the five sections: explore, cuisines, snapshots, banners and recommended. A
    // new type in TOP_ROWS ends up here too unless it gets a case of its own.
    default:
      return (
        hasPlace && (
          <SectionRow name={row.type} position={position} orderType={orderType} list={list} />
        )
      );
  }
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: percentOfWidth(5), paddingVertical: percentOfHeight(1) },
  heading: {
    paddingHorizontal: percentOfWidth(5),
    paddingTop: percentOfHeight(1),
    ...textStyles.heading,
  },
});
