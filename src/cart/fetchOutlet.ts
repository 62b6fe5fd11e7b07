/*
 * Asks for one outlet with the active point among the parameters, and derives listing marks from
 * the outlet that comes back. The caller gets the result as it came, failed or not.
 */
import { expectMarks } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import type { ReadResult } from '@/core/net/results';
import { activePoint } from '@/core/session/activePoint';
import type { Id } from '@/core/store/types';
import { merchantMarks } from '@/listings/merchantMarks';

import { readOutlet, type MerchantDetail } from './outletTypes';

/** One outlet. With `closest` the reply may be another outlet of the restaurant, nearer by. */
export async function fetchOutlet(
  merchantId: Id,
  { closest, signal }: { closest?: boolean; signal?: AbortSignal } = {},
): Promise<ReadResult<MerchantDetail>> {
  // Called before the request starts; `keep` is used only once an outlet has arrived.
  const keep = expectMarks();
  // `closest` goes out as true or as undefined: false and missing come to the same.
  const result = await getRequestCall(
    pathTo(apiEndpoints.GET_LISTING, merchantId),
    {
      ...activePoint(),
      show_closest_outlet: closest || undefined,
    },
    'v1/',
    { read: readOutlet, signal },
  );
  if (result.data) keep({ restaurants: merchantMarks([result.data]) });
  return result;
}
