import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setActiveMerchant, setCart, setCartId, setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { changeActiveLocation } from '@/location/activeLocation';

import type { CartInfo } from '../cartTypes';
import CartScreen from './CartScreen';

/** For tests of the cart page: somebody with a dosa in the cart, at home. */

export const line = { id: 1, item_id: 11, name: 'Dosa', quantity: 1, subtotal: 90 };
export const cart: CartInfo = {
  ...{ cart_id: 700, merchant_id: 5, item_count: 1, sub_total: 90, gross_amount: 95 },
  ordering_type: 'delivery',
  order_type: 'delivery',
  cart_items: [line],
};
const home = {
  ...{ id: 3, address_name: 'Home', house: '3B', building_name: '', delivery_area: 'Hill Road' },
  ...{ lat: 12.97, lon: 77.64 },
};

export function beAtHome(): void {
  jest.useFakeTimers();
  endSession();
  store.dispatch(setActiveMerchant(5));
  store.dispatch(setUserProfile({ id: 1, name: 'Asha', email: 'asha@example.com' }));
  changeActiveLocation(home, 'delivery');
}

export const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
export const route = () => navigationRef.getCurrentRoute();

export type Answers = Partial<Record<string, (request: SentRequest) => Answer | Promise<Answer>>>;

/**
 * The cart page over a menu, with a backend that has this cart unless told otherwise. `known` is what
 * the app has of it: nothing after a restart.
 */
export async function openCart(
  answers: Answers = {},
  known: Partial<CartInfo> = cart,
): Promise<SentRequest[]> {
  const requests = answerRequests((request) => {
    const isAddress = request.path === 'v1/carts/700' && !answers['v1/carts/700'];
    const answer = answers[isAddress ? 'v1/carts/info' : request.path];
    if (answer) return answer(request);
    if (request.path.startsWith('v1/carts')) return { status: 200, body: cart };
    return { status: 500 };
  });
  store.dispatch(setCart(known));
  store.dispatch(setCartId(700));
  const others = {
    RestaurantsDetails: null,
    PaymentOptions: null,
    OrderConfirmation: null,
    Auth: null,
  };
  renderScreen({ Home: null, ...others, CartScreen }, 'CartScreen');
  await pass(100);
  return requests;
}

/** Presses a button, and lets what it sets off happen. */
export const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(600);
};

/** Saved ways to pay. PAY uses the first in one touch, and asks for the CVV of the second. */
export const upi = { id: 'token_1', method: 'upi', last_used: '2027-01-02', upi: 'asha@ybl' };
export const card = {
  id: 'token_2',
  method: 'card',
  last_used: '2027-01-01',
  card: { last4: '1111' },
};

/** The cart page of somebody who has paid with these before. */
export const openWith = (tokens: object, answers: Answers = {}) =>
  openCart({
    'v2/payments/generate_key': () => ({ status: 200, body: { key: 'rzp_1', tokens } }),
    ...answers,
  });
