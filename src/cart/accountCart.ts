import { apiEndpoints } from '@/core/net/endpoints';
import { id, listOf, needed, record, text } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { sameId } from '@/core/sameId';
import { adoptCart, cartAt, untilCartBegins } from '@/core/session/merchantCarts';
import { onPersonLeft } from '@/core/session/person';
import { sessionNumber } from '@/core/session/sessionEnd';
import { viewer } from '@/core/session/viewer';
import type { Id } from '@/core/store/types';
import { within } from '@/platform/within';

const readOpenCarts = listOf(
  record({ redirect_url: needed(record({ id: needed(id), page: text, merchant_id: id })) }),
);

/** Restaurants whose first dish got no answer: the reply would have named its cart. */
const unanswered = new Set<string>();
onPersonLeft(() => unanswered.clear());

export const noteLostCart = (merchantId: Id): void => void unanswered.add(String(merchantId));

/**
 * The cart that the account has at a restaurant where this device knows of none: from another phone, from
 * before a sign-out, or from a dish whose reply got lost. Null also when nobody can say; a guest's can't be
 * found.
 */
export async function findAccountCart(merchantId: Id): Promise<Id | null> {
  if (!viewer()) return null;
  const session = sessionNumber();
  const isCurrent = untilCartBegins();
  const { data } = await getRequestCall(apiEndpoints.ACTIVE_ORDERS, {}, 'v1/', {
    read: readOpenCarts,
  });
  if (!data || session !== sessionNumber()) return null;
  if (!isCurrent(merchantId)) return cartAt(merchantId);
  unanswered.delete(String(merchantId));
  const found = data.find(
    ({ redirect_url: { page, merchant_id: of } }) => page === 'view_cart' && sameId(of, merchantId),
  );
  return found ? adoptCart(merchantId, found.redirect_url.id) : null;
}

/** Nobody waits longer for their first dish, unless it may be the second. */
const MOMENT_MS = 2000;
const TRIES = 3;

/** The cart that a first dish joins, so that no second one hides it: another tab may have opened it, too. */
export async function cartToJoin(merchantId: Id): Promise<Id | null> {
  const known = await cartAt(merchantId);
  if (known !== null) return known;
  const isDoubtful = () => unanswered.has(String(merchantId));
  if (!isDoubtful()) await within(MOMENT_MS, findAccountCart(merchantId), null);
  for (let tries = 0; isDoubtful() && tries < TRIES; tries += 1) await findAccountCart(merchantId);
  // Somebody else may have heard of it first.
  return cartAt(merchantId);
}
