/*
 * Checks that useSimilarMerchants hands out only restaurants that fit the current mode and place,
 * against the real store and a scripted backend. It goes from a first answer through a change of
 * mode to a change of place that gets no answer.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { settle } from '@/core/net/settle';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setViewedMerchantId } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import type { OrderingType } from '@/core/store/types';
import { changeActiveLocation } from '@/location/activeLocation';

import { useSimilarMerchants } from './useSimilarMerchants';

test('restaurants of another mode or place go at once, and those of this one come', async () => {
  let isDown = false;
  // The name repeats the mode and latitude of the request, so 'delivery 19' proves which one was
  // answered. isDown is read at each request and can be flipped midway.
  answerRequests(({ query }): Answer => {
    const name = `${query.get('order_type')} ${query.get('lat')}`;
    return isDown ? 'offline' : { status: 200, body: { merchants: [{ id: 1, name }] } };
  });
  changeActiveLocation({ lat: 19, lon: 72 }, 'picked');
  // Without a viewed restaurant the hook requests nothing.
  store.dispatch(setViewedMerchantId(5));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result, rerender } = renderHook(
    ({ mode }: { mode: OrderingType }) => useSimilarMerchants(mode),
    { wrapper, initialProps: { mode: 'delivery' } },
  );
  const names = () => result.current?.merchants.map(({ name }) => name);
  await settle();
  expect(names()).toEqual(['delivery 19']);
  rerender({ mode: 'take_away' });
  // Checked before settling: the old list has to vanish with the new mode, not with the new
  // answer.
  expect(names()).toBeUndefined();
  await settle();
  expect(names()).toEqual(['take_away 19']);
  isDown = true;
  act(() => changeActiveLocation({ lat: 18, lon: 72 }, 'picked'));
  await settle();
  // The list for latitude 19 must not come back when the request for 18 fails.
  expect(names()).toBeUndefined();
});
