import { useEffect, useEffectEvent, useState } from 'react';

import { apiEndpoints } from '@/core/net/endpoints';
import { useLatestOnly } from '@/core/paging/latestOnly';
import { useAppSelector } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';
import { fetchPicked } from '@/listings/api';
import type { ListingMerchant } from '@/listings/merchantTypes';

/**
 * Restaurants like the one that was opened last from the listing. They are fetched while it is being
 * looked at, so that they stand under its card on the way back.
 */
export function useSimilarMerchants(orderType: OrderingType) {
  const viewedId = useAppSelector(({ homeReducer }) => homeReducer.viewedMerchantId);
  const turns = useLatestOnly();
  const [similar, setSimilar] = useState<{ to: number; merchants: ListingMerchant[] }>();

  const ask = useEffectEvent((merchantId: number, signal: AbortSignal) =>
    fetchPicked(
      apiEndpoints.SIMILAR_MERCHANTS,
      { order_type: orderType, merchant_id: merchantId },
      signal,
    ),
  );
  useEffect(() => {
    const signal = turns.next();
    if (viewedId === null) return;
    void ask(viewedId, signal).then((merchants) => {
      if (!signal.aborted) setSimilar({ to: viewedId, merchants: merchants ?? [] });
    });
  }, [viewedId, turns]);

  return similar && similar.merchants.length > 0 && similar.to === viewedId ? similar : undefined;
}
