import { apiEndpoints } from '@/core/net/endpoints';
import { id, listOf, needed, record, text } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { sameId } from '@/core/sameId';
import { onSessionEnd } from '@/core/session/sessionEnd';
import { viewer } from '@/core/session/viewer';
import type { Id } from '@/core/store/types';

const readOpenCarts = listOf(
  record({ redirect_url: needed(record({ id: needed(id), page: text, merchant_id: id })) }),
);

/** Restaurants whose first dish got no answer: the reply would have named its cart. */
const unanswered = new Set<string>();
onSessionEnd(() => unanswered.clear());

export const noteLostCart = (merchantId: Id): void => void unanswered.add(String(merchantId));

/** The cart that such a dish has opened all the same, if the backend can say so. A guest's can't be found. */
export async function findLostCart(merchantId: Id): Promise<Id | null> {
  if (!unanswered.has(String(merchantId)) || !viewer()) return null;
  const { data } = await getRequestCall(apiEndpoints.ACTIVE_ORDERS, {}, 'v1/', {
    read: readOpenCarts,
  });
  if (!data) return null;
  unanswered.delete(String(merchantId));
  const found = data.find(
    ({ redirect_url: { page, merchant_id: of } }) => page === 'view_cart' && sameId(of, merchantId),
  );
  return found?.redirect_url.id ?? null;
}
