/*
 * Shows the restaurants with an offer as sideways strips in a vertical list, with banners above
 * and a foot below that loads further ones. The list hook supplies one flat list, which the screen
 * cuts into strips for display, while the analytics still count positions in the flat list.
 * Renewing a stale page, pulling to refresh and loading on go through one wrapper, so the banners
 * are asked for along with the restaurants.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { EventName } from '@/core/analytics/events';
import { explorePerformanceEvents } from '@/core/analytics/restaurantEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { apiEndpoints } from '@/core/net/endpoints';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { HomeBanners } from '@/listings/banners/HomeBanners';
import { useBanners } from '@/listings/banners/useBanners';
import { RECOMMEND_CARD_HEIGHT, RECOMMEND_CARD_WIDTH } from '@/listings/cards/RecommendItemCard';
import type { ListingMerchant } from '@/listings/merchantTypes';
import { orderingTypeOf } from '@/listings/orderMode';
import { CARDS_IN_COLUMN, MerchantColumns } from '@/listings/pages/MerchantColumns';
import { LongList } from '@/platform/longList/LongList';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { useWhenStale } from '@/ui/frame/useWhenStale';
import { ListFoot } from '@/ui/loader/ListFoot';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

import { nothingHere } from './nothingHere';
import { usePickedList } from './usePickedList';

/**
 * Both the visible heading and the source named in the analytics: a new wording changes the
 * reports as well.
 */
const NAME = strings.BEST_DEAL_ON_MORSLE;
const LONGEST_STRIP = 10;

/** Banners, and the restaurants with an offer in strips below them. */
export default function OffersDealsScreen({ navigation, route }: ScreenProps<'OffersDealsScreen'>) {
  const { bottom } = useSafeAreaInsets();
  const orderType = orderingTypeOf(route.params?.deliveryMethod);
  const banners = useBanners();
  const list = usePickedList(apiEndpoints.OFFERS_MERCHANTS, orderType);
  // With 23 restaurants, Math.ceil(23 / 10) makes 3 strips, of 10, 10 and 3. An empty list makes
  // no strip at all, so a strip has at least one restaurant, and the key and the keyExtractor
  // below may rely on its first.
  const strips = Array.from({ length: Math.ceil(list.items.length / LONGEST_STRIP) }, (_, strip) =>
    list.items.slice(strip * LONGEST_STRIP, (strip + 1) * LONGEST_STRIP),
  );

  /** What fetches the list again fetches the banners, too. */
  const withBanners = (fetch: () => Promise<void>) => () => {
    // Started but not awaited: the promise handed back is that of the list alone.
    banners.refresh();
    return fetch();
  };

  // The wrapper returns a function, so the second pair of parentheses is what starts the fetch.
  useWhenStale(() => void withBanners(list.renew)());

  // The void matters: React would take a returned value for the effect's cleanup.
  useEffect(() => void combinedEvents('page_view', { Page_name: 'Offers page' }), []);

  // Positions count from 1 through the whole list: the third card of the second strip has index 12
  // and is reported as 13. indexOf compares by identity, so the merchant has to be the very object
  // from list.items; a copy would be reported as 0.
  const report = (event: EventName, merchant: ListingMerchant) =>
    explorePerformanceEvents(event, NAME, merchant, list.items.indexOf(merchant) + 1);
  // Used in both directions: the columns get it as their onShown, and the vertical list passes it
  // the first CARDS_IN_COLUMN restaurants of a strip that came into view.
  const reportShown = (merchants: ListingMerchant[]) =>
    merchants.forEach((merchant) => report('restaurant_card_shown', merchant));

  // In the foot's list, loadNext has to follow the spread, or the unwrapped one would replace it.
  return (
    <Page clearOf={TOP_AND_SIDES}>
      <NewCommonHeader title="Offers & deals" backButton={navigation.goBack} />
      <LongList
        data={strips}
        keyExtractor={([first]) => String(first!.id)}
        renderItem={({ item: merchants }) => (
          <View style={styles.strip}>
            <MerchantColumns
              // A reused row begins at the left, however far the one before it was scrolled.
              key={merchants[0]!.id}
              merchants={merchants}
              orderType={orderType}
              source={NAME}
              onPress={(merchant) => report('restaurant_card_clicked', merchant)}
              onShown={reportShown}
            />
          </View>
        )}
        above={
          <View style={styles.above}>
            <HomeBanners banners={banners.value} orderType={orderType} />
            <Text accessibilityRole="header" style={styles.heading}>
              {NAME}
            </Text>
          </View>
        }
        below={
          <View style={{ paddingBottom: bottom }}>
            <ListFoot
              list={{ ...list, loadNext: withBanners(list.loadNext) }}
              skeleton={<View style={[skeletonStyles.block, styles.skeleton]} />}
              empty={nothingHere}
            />
          </View>
        }
        onShown={(shown) =>
          shown.forEach(({ item }) => reportShown(item.slice(0, CARDS_IN_COLUMN)))
        }
        refreshing={list.loading === 'refresh'}
        onRefresh={() => void withBanners(list.refresh)()}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  above: { paddingTop: percentOfHeight(1) },
  heading: {
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: percentOfHeight(1.5),
    ...textStyles.heading,
  },
  strip: { paddingBottom: percentOfHeight(2) },
  skeleton: {
    width: RECOMMEND_CARD_WIDTH,
    height: RECOMMEND_CARD_HEIGHT,
    borderRadius: fontRatio(14),
  },
});
