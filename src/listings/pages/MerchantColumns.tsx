import { StyleSheet, View } from 'react-native';

import type { OrderingType } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';

import { CardStrip } from '../cards/CardStrip';
import { RECOMMEND_CARD_WIDTH, RecommendItemCard } from '../cards/RecommendItemCard';
import type { ListingMerchant } from '../merchantTypes';

interface Props {
  merchants: readonly ListingMerchant[];
  orderType: OrderingType;
  /** The name of the list, as analytics knows it. */
  source: string;
  onPress: (merchant: ListingMerchant) => void;
  /** Gets the restaurants that scrolling has brought up, without those of the first column. */
  onShown?: (merchants: ListingMerchant[]) => void;
}

export const CARDS_IN_COLUMN = 2;

/** Restaurants in a strip, two above each other and the next two beside them. */
export function MerchantColumns({ merchants, orderType, source, onPress, onShown }: Props) {
  const columns = Array.from(
    { length: Math.ceil(merchants.length / CARDS_IN_COLUMN) },
    (_, column) => merchants.slice(CARDS_IN_COLUMN * column, CARDS_IN_COLUMN * (column + 1)),
  );
  return (
    <CardStrip
      data={columns}
      keyOf={(_, index) => index}
      itemWidth={RECOMMEND_CARD_WIDTH}
      onShown={(shown) => onShown?.(shown.flat())}
      renderItem={(column) => (
        <View style={styles.column}>
          {column.map((merchant) => (
            <RecommendItemCard
              key={merchant.id}
              item={merchant}
              orderType={orderType}
              source={source}
              onPress={onPress}
            />
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ column: { gap: fontRatio(16) } });
