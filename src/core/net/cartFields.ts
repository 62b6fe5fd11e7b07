import { store } from '@/core/store/store';

import { apiEndpoints } from './endpoints';

/**
 * Every change of a cart's items says whether tokens are redeemed, and the first item of a new cart
 * says which post or comment led to the restaurant.
 */
export function withCartFields(path: string, body: unknown): unknown {
  const adds = path.endsWith(apiEndpoints.ADD_TO_CART);
  if (!adds && !path.endsWith(apiEndpoints.REMOVE_FROM_CART)) return body;

  const { orderSourceReducer: source, tokenReducer } = store.getState();
  const item = body as { cart_id?: number | null } | undefined;
  const isNewCart = adds && item?.cart_id === null;
  return {
    ...item,
    ...(isNewCart &&
      source.id &&
      source.type && { entity_source_id: source.id, entity_source_class: source.type }),
    redeem_tokens: tokenReducer.shouldRedeemTokens,
  };
}
