/*
 * Lays restaurants out in a strip that scrolls sideways, where each item is a column of cards.
 * CardStrip places the columns, and the component fills them and hands the order type and source
 * on to the cards. Events go to the caller through `report`.
 */
import { StyleSheet, View } from 'react-native';

import type { OrderingType } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfHeight } from '@/core/tables/windowShare';
import { CardStrip } from '@/listings/CardStrip';
import type { ListingMerchant } from '@/listings/merchantTypes';
import { RECOMMEND_CARD_WIDTH, RecommendItemCard } from '@/listings/RecommendItemCard';

/**
 * A column takes its key from its first restaurant: [[a, b], [c]] gives the keys of a and c. So no
 * column may be empty, and no two may begin with the same restaurant.
 */
interface Props {
  /** Restaurants that stand above each other. */
  columns: ListingMerchant[][];
  orderType: OrderingType;
  /** The name of the list, as analytics knows it. */
  source: string;
  report: (
    event: 'restaurant_card_shown' | 'restaurant_card_clicked',
    merchant: ListingMerchant,
  ) => void;
}

/** A strip of restaurants with an offer. */
export const BestDealSection = ({ columns, orderType, source, report }: Props) => (
  <View style={styles.strip}>
    <CardStrip
      data={columns}
      keyOf={([merchant]) => merchant!.id}
      itemWidth={RECOMMEND_CARD_WIDTH}
      onShown={(shown) =>
        shown.flat().forEach((merchant) => report('restaurant_card_shown', merchant))
      }
      renderItem={(column) => (
        <View style={styles.column}>
          {column.map((merchant) => (
            <RecommendItemCard
              key={merchant.id}
              item={merchant}
              orderType={orderType}
              source={source}
              onPress={(pressed) => report('restaurant_card_clicked', pressed)}
            />
          ))}
        </View>
      )}
    />
  </View>
);

/**
 * This gap parts the cards within a column; the space between columns comes from CardStrip.
 */
const styles = StyleSheet.create({
  strip: { paddingBottom: percentOfHeight(2) },
  column: { gap: fontRatio(12) },
});
