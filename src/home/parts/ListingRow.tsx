/*
 * Turns one row of the listing into what is drawn for it, depending on the row's type and on
 * whether a place is known. Restaurant rows pass both callbacks and the position on to the card;
 * the component keeps no state.
 */
import { StyleSheet, Text } from 'react-native';

import type { OrderingType } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { HomeItemCard, type HomeItemCardProps } from '@/listings/HomeItemCard';
import { NoDataFound } from '@/ui/frame/NoDataFound';

import type { ListingRowData } from '../listingRows';

interface Props {
  row: ListingRowData;
  position: number;
  hasPlace: boolean;
  orderType: OrderingType;
  openRestaurant: HomeItemCardProps['navigate'];
  openPromise: HomeItemCardProps['onMorslePromiseClick'];
}

export function ListingRow({
  row,
  position,
  hasPlace,
  orderType,
  openRestaurant,
  openPromise,
}: Props) {
  switch (row.type) {
    // Draws something only while there is no place: this row then carries the request to add one.
    case 'categories':
      return hasPlace ? null : (
        <NoDataFound
          heading={strings.lblSorryWeCouldNotFind}
          subheading={strings.lblTryToAddLocation}
        />
      );
    // Without a place this yields false, which React draws as nothing, so no heading stands under
    // that request.
    case 'heading':
      return (
        hasPlace && (
          <Text accessibilityRole="header" style={styles.heading}>
            {strings.lblAllResto}
          </Text>
        )
      );
    case 'restaurant':
      return (
        <HomeItemCard
          showSeeAll
          item={row.merchant}
          index={position}
          orderType={orderType}
          source="Listing page"
          navigate={openRestaurant}
          onMorslePromiseClick={openPromise}
        />
      );
    // Any other row type leaves its spot empty.
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  heading: {
    paddingHorizontal: percentOfWidth(5),
    paddingTop: percentOfHeight(1),
    ...textStyles.heading,
  },
});
