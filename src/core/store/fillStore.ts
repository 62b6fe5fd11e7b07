import { addressSlice } from './addressSlice';
import { campaignSlice } from './campaignSlice';
import { cartSlice } from './cartSlice';
import { feedSlice } from './feedSlice';
import { filterSlice } from './filterSlice';
import { homeSlice } from './homeSlice';
import { markSlice } from './markSlice';
import { orderSourceSlice } from './orderSourceSlice';
import { paymentSlice } from './paymentSlice';
import { postSlice } from './postSlice';
import { store, type RootState } from './store';
import { tokenSlice } from './tokenSlice';

/** For tests: whether the right things are cleared only shows in a store that is full. */

export const slices = {
  cartReducer: cartSlice,
  addressReducer: addressSlice,
  filterReducer: filterSlice,
  paymentReducer: paymentSlice,
  homeReducer: homeSlice,
  feedReducer: feedSlice,
  postReducer: postSlice,
  markReducer: markSlice,
  christmasReducer: campaignSlice,
  tokenReducer: tokenSlice,
  orderSourceReducer: orderSourceSlice,
} satisfies { [Key in keyof RootState]: { getInitialState(): RootState[Key] } };

/** Actions that want more than a value. */
const payloads: Record<string, unknown> = {
  setReastaurantFilters: [{ id: 'cuisines', options: ['used'] }],
  setTokensData: {
    total_tokens: 4,
    total_earned_tokens: 3,
    total_redeemed_tokens: 2,
    rupee_value_of_tokens: 1,
  },
  setSettings: [{ event: 'used' }],
  setReferralDetail: { referralPopUp: true },
  putPosts: { used: 'used' },
  putMarks: { used: true },
  setOrderSource: { id: 42, type: 'Feed::Post' },
};

/** Gives every field of every slice a value that it doesn't start with. */
export function fillStore(): RootState {
  for (const { actions } of Object.values(slices)) {
    for (const [name, action] of Object.entries(actions)) {
      if (!name.startsWith('reset')) {
        store.dispatch({ type: action.type, payload: payloads[name] ?? 'used' });
      }
    }
  }
  return store.getState();
}

/** The fields of all slices in one record, under names such as "cartReducer.cart". */
export const fieldsOf = (state: RootState): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(state).flatMap(([slice, fields]) =>
      Object.entries(fields).map(([field, value]) => [`${slice}.${field}`, value]),
    ),
  );

export function changedFields(before: RootState, after: RootState): string[] {
  const old = fieldsOf(before);
  return Object.entries(fieldsOf(after))
    .filter(([name, value]) => value !== old[name])
    .map(([name]) => name)
    .sort();
}
