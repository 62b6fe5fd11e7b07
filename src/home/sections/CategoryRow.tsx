/*
 * Draws one category as a heading with a "see all" link above a strip of its restaurants. A
 * category whose filters ask for morsle_exclusive gets a tinted background and a heading that
 * explains the promise; the others show their title. Both kinds share the link and the strip.
 * Pressing the link opens a list narrowed by the category's own filters, and pressing a restaurant
 * opens its menu; each press is reported first.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { merchantPerformanceCategoryEvents } from '@/core/analytics/restaurantEvents';
import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { useFilterActions } from '@/listings/filters/useFilterActions';
import type { ListingMerchant } from '@/listings/merchantTypes';
import { openMenu } from '@/listings/openMenu';
import { Press } from '@/ui/buttons/Press';
import { BestOfferView } from '@/ui/widgets/BestOfferView';

import type { MerchantCategory } from '../types';
import { MerchantStrip } from './MerchantStrip';
import { useBestRestaurants } from './useBestRestaurants';

interface Props {
  category: MerchantCategory;
  /** Its place among the categories. */
  index: number;
  orderType: OrderingType;
  bgColor?: string;
}

/** Restaurants that belong together, and the way to all of them. */
export function CategoryRow({ category, index, orderType, bgColor }: Props) {
  const navigation = useNavigation();
  const { openFilters } = useFilterActions(orderType);
  // Only the promise heading uses this text, but hooks must run in the same order on every render,
  // so it is read before the kind of category matters.
  const bestRestaurants = useBestRestaurants();
  const { id, title, merchants, filters } = category;
  // Compares strictly, so a missing flag gives the ordinary heading.
  const isPromise = filters.morsle_exclusive === true;

  const seeAll = () => {
    void combinedEvents('see_all', {
      Category_title: title,
      Category_position: index,
      Category_ID: id,
    });
    // The list gets the category's title, except for a promise category, which passes none.
    openFilters(filters, isPromise ? undefined : title);
  };
  // The event helper takes a whole category, so it is given a copy whose merchants hold just the
  // pressed one. With 20 restaurants in the row, the event still speaks of one. The spread leaves
  // the category in the store untouched.
  const open = (merchant: ListingMerchant) => {
    merchantPerformanceCategoryEvents('category_restaurant_clicked', index, {
      ...category,
      merchants: [merchant],
    });
    // Passes on the mode of this row, so the menu opens in that mode even if the cart was left in
    // another.
    openMenu(navigation, { merchantId: merchant.id, orderType, source: 'Category' });
  };

  // Built once and placed in whichever of the two headings is drawn.
  const link = (
    <Press hitSlop={14} onPress={seeAll}>
      <Text style={textStyles.link}>{strings.lblSeeAll}</Text>
    </Press>
  );
  // Without a promise the background is bgColor, and when that is left out too, none is set.
  return (
    <View style={[styles.section, { backgroundColor: isPromise ? PROMISE_COLOR : bgColor }]}>
      {isPromise ? (
        <View style={styles.promise}>
          <BestOfferView dontShowToolTip strTitle="Morsle" strTitle1="Promise" />
          <View style={styles.header}>
            <Text accessibilityRole="header" style={styles.title}>
              {strings.LBLMORSLEASSURANCELINE2}
            </Text>
            {link}
          </View>
          <Text style={textStyles.body}>
            With Morsle Promise <Text style={styles.saving}>save upto ₹350</Text> and get the best
            price from some of {bestRestaurants}.
          </Text>
        </View>
      ) : (
        <View style={[styles.header, styles.inset]}>
          <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {link}
        </View>
      )}
      <MerchantStrip
        merchants={merchants}
        orderType={orderType}
        listName="Categories"
        onPress={open}
      />
    </View>
  );
}

/**
 * The last two hex digits are the opacity: 15 is 21 of 255, about 8 percent, so what lies behind
 * shows through.
 */
const PROMISE_COLOR = '#F7D22115';

const styles = StyleSheet.create({
  section: { marginVertical: percentOfHeight(1), paddingVertical: percentOfHeight(2) },
  promise: {
    paddingHorizontal: percentOfWidth(5),
    paddingBottom: fontRatio(12),
    gap: fontRatio(6),
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  inset: { paddingHorizontal: percentOfWidth(5), paddingBottom: fontRatio(10) },
  title: { maxWidth: '80%', ...textStyles.heading },
  saving: { color: colorPalette.green },
});
