/*
 * Draws the recommendation block of the Home listing in one of three forms: skeleton cards while
 * there are no picks, a heading with one set of columns while there is nothing to order again
 * from, and a tabbed panel otherwise. The lists and the selected tab come from the hook result
 * that is passed in; the only state kept here is which tabs have been opened. Taps on cards go
 * through Columns, which reports them with the card's position.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { listComponentPerformanceEvents } from '@/core/analytics/restaurantEvents';
import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { RECOMMEND_CARD_HEIGHT, RECOMMEND_CARD_WIDTH } from '@/listings/cards/RecommendItemCard';
import type { ListingMerchant } from '@/listings/merchantTypes';
import { MerchantColumns } from '@/listings/pages/MerchantColumns';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';
import { Tabs } from '@/ui/widgets/Tabs';

import type { RecommendTab, useRecommended } from './useRecommended';

interface Props {
  recommended: ReturnType<typeof useRecommended>;
  orderType: OrderingType;
}

/**
 * `as const` keeps the names as literals, so that they can match RecommendTab and not just any
 * string.
 */
const TABS = [
  { tab: 'Recommended', label: 'Recommended' },
  { tab: 'Order Again', label: 'Order Again' },
] as const;

/** Restaurants picked for the person and, for who has ordered a few times, those to order from again. */
export function RecommendSection({ recommended, orderType }: Props) {
  const { picks, previous, tab, selectTab } = recommended;
  // Most people never look behind the other tab.
  const [opened, setOpened] = useState<readonly RecommendTab[]>([tab]);
  // Setting state while drawing makes React draw again at once, and the check ends that. With
  // opened at ['Recommended'] and tab at 'Order Again', the second pass finds both names and sets
  // nothing.
  if (!opened.includes(tab)) setOpened([...opened, tab]);

  // The hook gives an empty list both while the picks load and when there are none. In the second
  // case SectionRow no longer wants the row, so the skeleton is only an invisible placeholder
  // until its room can go.
  if (picks.length === 0) {
    return (
      <View style={[styles.section, styles.skeleton]}>
        <View style={[skeletonStyles.block, styles.skeletonCard]} />
        <View style={[skeletonStyles.block, styles.skeletonCard]} />
      </View>
    );
  }
  // The hook passes on previous restaurants only from four upwards, so an empty list here also
  // stands for one to three of them.
  if (previous.length === 0) {
    return (
      <View style={styles.section}>
        <Text accessibilityRole="header" style={styles.heading}>
          Top picks for you
        </Text>
        <Columns merchants={picks} orderType={orderType} eventName="Top Picks" />
      </View>
    );
  }
  // Columns are mounted when their tab is first selected and stay mounted after that. The hidden
  // ones leave the layout flow, so the selected ones alone take the room under the tabs, and they
  // are closed to touches and screen readers because at zero opacity they would still get both.
  return (
    <View style={[styles.section, styles.panel]}>
      <Tabs tabs={TABS} selected={tab} onSelect={selectTab} looks={tabLooks} />
      {opened.map((name) => (
        <View
          key={name}
          aria-hidden={name !== tab}
          importantForAccessibility={name === tab ? 'auto' : 'no-hide-descendants'}
          pointerEvents={name === tab ? 'auto' : 'none'}
          // Both stay, each where it was scrolled to.
          style={name !== tab && styles.behind}
        >
          <Columns
            merchants={name === 'Recommended' ? picks : previous}
            orderType={orderType}
            eventName={name}
          />
        </View>
      ))}
    </View>
  );
}

interface ColumnsProps {
  merchants: readonly ListingMerchant[];
  orderType: OrderingType;
  eventName: string;
}

/**
 * The event name is also the source given to MerchantColumns, so each tab is told apart by its own
 * name and the form without tabs goes by 'Top Picks'.
 */
function Columns({ merchants, orderType, eventName }: ColumnsProps) {
  const report = (merchant: ListingMerchant) => {
    // Positions count from 1. indexOf compares by identity, so the merchant has to be the very
    // object from this list; a copy would be reported as position 0.
    const position = merchants.indexOf(merchant) + 1;
    listComponentPerformanceEvents(
      'listing_page_component_clicked',
      eventName,
      'Listing Page',
      merchant,
      position,
    );
    void combinedEvents('restaurant_card_clicked', {
      component_name: eventName,
      Merchant_ID: merchant.id,
      Merchant_name: merchant.name,
      Chain_ID: merchant.chain_id,
      Restaurant_card_position: position,
      Restaurant_distance: merchant.distance,
      Restaurant_delivery_time: merchant.delivery_time,
    });
  };

  return (
    <MerchantColumns
      merchants={merchants}
      orderType={orderType}
      source={eventName}
      onPress={report}
    />
  );
}

/**
 * The room above the cards. The skeleton pads by it and hidden columns are placed at it, so a
 * change here moves them together.
 */
const HEADER = fontRatio(44);

/**
 * The skeleton's cards stand one above the other. With HEADER as padding and a gap of
 * fontRatio(16) they take HEADER + 2 card heights + fontRatio(16), which fits into the height of
 * the section.
 */
const styles = StyleSheet.create({
  // As high while they are on their way, and with tabs or without.
  section: {
    height: HEADER + 2 * RECOMMEND_CARD_HEIGHT + fontRatio(16 + 8 + 10) + percentOfHeight(3),
  },
  skeleton: { gap: fontRatio(16), paddingTop: HEADER, paddingHorizontal: percentOfWidth(5) },
  skeletonCard: {
    width: RECOMMEND_CARD_WIDTH,
    height: RECOMMEND_CARD_HEIGHT,
    borderRadius: fontRatio(14),
  },
  heading: {
    height: HEADER,
    paddingHorizontal: percentOfWidth(5),
    ...textStyles.heading,
  },
  panel: { backgroundColor: colorPalette.accent },
  behind: { position: 'absolute', top: HEADER, left: 0, right: 0, opacity: 0 },
});

/**
 * The row and its bottom margin add up to HEADER: fontRatio(34) + (HEADER - fontRatio(34)). That
 * is also the `top` of the hidden columns, so both tabs start at the same height. The hidden
 * overflow clips the tabs' square backgrounds to the rounded border.
 */
const tabLooks = StyleSheet.create({
  row: {
    height: fontRatio(34),
    flexDirection: 'row',
    marginHorizontal: percentOfWidth(5),
    marginBottom: HEADER - fontRatio(34),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(17),
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorPalette.pureWhite,
  },
  selected: { backgroundColor: colorPalette.eggPlant },
  label: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
    color: colorPalette.silver,
  },
  selectedLabel: { color: colorPalette.white },
});
