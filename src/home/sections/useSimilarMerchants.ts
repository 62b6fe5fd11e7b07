import { useEffect, useEffectEvent, useState } from 'react';

import { apiEndpoints } from '@/core/net/endpoints';
import { useLatestOnly } from '@/core/paging/latestOnly';
import { useAppSelector } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';
import { fetchPicked } from '@/listings/api';
import type { ListingMerchant } from '@/listings/merchantTypes';

interface Similar {
  /** What they were asked for with. */
  query: string;
  /** The restaurant that was opened. */
  to: number;
  merchants: ListingMerchant[];
}

/**
 * Restaurants like the one that was opened last from the listing. They are fetched while it is being
 * looked at, so that they stand under its card on the way back.
 */
export function useSimilarMerchants(orderType: OrderingType) {
  const viewedId = useAppSelector(({ homeReducer }) => homeReducer.viewedMerchantId);
  const place = useAppSelector(({ addressReducer }) => addressReducer.placeChanges);
  const turns = useLatestOnly();
  const [similar, setSimilar] = useState<Similar>();
  const query = `${viewedId} ${orderType} ${place}`;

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
      if (!signal.aborted) setSimilar({ query, to: viewedId, merchants: merchants ?? [] });
    });
  }, [viewedId, query, turns]);

  return similar && similar.merchants.length > 0 && similar.query === query ? similar : undefined;
}
