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
import { HomeBanners } from '@/listings/HomeBanners';
import type { ListingMerchant } from '@/listings/merchantTypes';
import { orderingTypeOf } from '@/listings/orderMode';
import { RECOMMEND_CARD_HEIGHT, RECOMMEND_CARD_WIDTH } from '@/listings/RecommendItemCard';
import { useBanners } from '@/listings/useBanners';
import { LongList } from '@/platform/longList/LongList';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { ListFoot } from '@/ui/loader/ListFoot';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

import { nothingHere } from './nothingHere';
import { BestDealSection } from './parts/BestDealSection';
import { usePickedList } from './usePickedList';

const NAME = strings.BEST_DEAL_ON_MORSLE;
const CARDS_IN_A_COLUMN = 2;
const COLUMNS_IN_A_STRIP = 5;

const inGroups = <Item,>(items: readonly Item[], size: number): Item[][] =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, group) =>
    items.slice(group * size, (group + 1) * size),
  );

/** Banners, and the restaurants with an offer in strips below them. */
export default function OffersDealsScreen({ navigation, route }: ScreenProps<'OffersDealsScreen'>) {
  const { bottom } = useSafeAreaInsets();
  const orderType = orderingTypeOf(route.params?.deliveryMethod);
  const banners = useBanners();
  const list = usePickedList(apiEndpoints.OFFERS_MERCHANTS, orderType);
  const strips = inGroups(inGroups(list.items, CARDS_IN_A_COLUMN), COLUMNS_IN_A_STRIP);

  useEffect(() => void combinedEvents('page_view', { Page_name: 'Offers page' }), []);

  const report = (event: EventName, merchant: ListingMerchant) =>
    explorePerformanceEvents(event, NAME, merchant, list.items.indexOf(merchant) + 1);

  return (
    <Page clearOf={TOP_AND_SIDES}>
      <NewCommonHeader title="Offers & deals" backButton={navigation.goBack} />
      <LongList
        data={strips}
        keyExtractor={([column]) => String(column![0]!.id)}
        renderItem={({ item: columns }) => (
          <BestDealSection columns={columns} orderType={orderType} source={NAME} report={report} />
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
              list={list}
              skeleton={<View style={[skeletonStyles.block, styles.skeleton]} />}
              empty={nothingHere}
            />
          </View>
        }
        onShown={(shown) =>
          shown.forEach(({ item: [firstColumn] }) =>
            firstColumn!.forEach((merchant) => report('restaurant_card_shown', merchant)),
          )
        }
        refreshing={list.loading === 'refresh'}
        onRefresh={() => void list.refresh()}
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
  skeleton: {
    width: RECOMMEND_CARD_WIDTH,
    height: RECOMMEND_CARD_HEIGHT,
    borderRadius: fontRatio(14),
  },
});
