/*
 * Renders the real screen between empty neighbours and drives it through the shared store, the
 * navigation ref and fake timers. The store is filled before rendering, because the screen clears
 * it as it mounts.
 */
import { act } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { setCart, setCartId } from '@/core/store/cartSlice';
import { setBottomBumper } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';

import OrderConfirmation from './OrderConfirmationScreen';

/**
 * Awaited inside act, so that what the timers set off has settled before the next expectation.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const route = () => navigationRef.getCurrentRoute()?.name;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('nothing is left of the paid cart, and the way leads on from the front only', async () => {
  store.dispatch(setCart({ cart_id: 7 }));
  store.dispatch(setCartId(7));
  store.dispatch(setBottomBumper(false));
  const others = { PaymentOptions: null, OrderStatusNoMap: null, Feed: null };
  renderScreen({ Home: null, OrderConfirmation, ...others });
  act(() => navigate('PaymentOptions', {} as never));
  act(() => navigate('OrderConfirmation'));
  expect(store.getState().cartReducer).toMatchObject({ cart: {}, cartId: null });
  expect(store.getState().homeReducer.bottomBumper).toBe(true);

  act(() => navigate('Feed'));
  // The full 3000 ms pass on another page without a move; only after going back does the same wait
  // lead on.
  await pass(3000);
  expect(route()).toBe('Feed');
  act(() => navigationRef.goBack());
  await pass(3000);
  expect(route()).toBe('OrderStatusNoMap');
});
