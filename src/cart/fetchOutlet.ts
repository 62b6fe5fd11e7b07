import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import type { ReadResult } from '@/core/net/results';
import { globalSession } from '@/core/session/globalSession';
import type { Id } from '@/core/store/types';

import { readOutlet, type MerchantDetail } from './outletTypes';

/** One outlet. With `closest` the reply may be another outlet of the restaurant, nearer by. */
export const fetchOutlet = (
  merchantId: Id,
  { closest, signal }: { closest?: boolean; signal?: AbortSignal } = {},
): Promise<ReadResult<MerchantDetail>> =>
  getRequestCall(
    pathTo(apiEndpoints.GET_LISTING, merchantId),
    {
      lat: globalSession.latitude,
      lon: globalSession.longitude,
      show_closest_outlet: closest || undefined,
    },
    'v1/',
    { read: readOutlet, signal },
  );
