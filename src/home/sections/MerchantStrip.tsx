/*
 * Lays restaurant cards out in a horizontal strip and passes the order type, the strip's name and
 * the press handler on to each of them. What a press on a card does is left to the caller; only a
 * press on its promise badge is handled here.
 */
import type { OrderingType } from '@/core/store/types';
import { CardStrip } from '@/listings/cards/CardStrip';
import { SIMILAR_CARD_WIDTH, SimilarMerchantCard } from '@/listings/cards/SimilarMerchantCard';
import { useFilterActions } from '@/listings/filters/useFilterActions';
import type { ListingMerchant } from '@/listings/merchantTypes';

interface Props {
  merchants: readonly ListingMerchant[];
  orderType: OrderingType;
  /** The name of the strip, as analytics knows it. */
  listName: string;
  onPress: (merchant: ListingMerchant, index: number) => void;
}

/** Restaurants side by side. */
export function MerchantStrip({ merchants, ...card }: Props) {
  const { openFilters } = useFilterActions(card.orderType);
  // Opens the list narrowed to promise restaurants, whichever card was pressed.
  const openPromise = () => openFilters({ morsle_exclusive: true });
  return (
    <CardStrip
      data={merchants}
      keyOf={({ id }) => id}
      itemWidth={SIMILAR_CARD_WIDTH}
      renderItem={(merchant, index) => (
        <SimilarMerchantCard
          {...card}
          item={merchant}
          index={index}
          onMorslePromiseClick={openPromise}
        />
      )}
    />
  );
}
