/*
 * Runs the hook against a backend whose answers are held back, so that the test decides when and
 * in which order they arrive. It goes through a failed load, a successful one, two overlapping
 * refreshes and another failure, and watches name, loading state and bubble after the answers.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setRestaurantAddedInBeenToList } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import { eventBus } from '@/core/util/eventBus';

import { useRestaurantInfo } from './useRestaurantInfo';

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);
const restaurant = (fields: object): Answer => ({ status: 200, body: { id: 72, ...fields } });
const lost: Answer = { status: 500, body: {} };

/** Each request waits until the test answers it. */
async function openCard() {
  // Holds the resolvers of requests not yet answered, oldest first.
  const waiting: ((answer: Answer) => void)[] = [];
  answerRequests(() => new Promise((resolve) => waiting.push(resolve)));
  const { result } = renderHook(() => useRestaurantInfo({ merchantId: 72 }), { wrapper });
  await act(async () => {});
  return {
    card: () => ({
      name: result.current.data?.name,
      isLoading: result.current.isLoading,
      isNudgeOpened: result.current.isNudgeOpened,
    }),
    toggle: () => act(() => result.current.toggleNudge()),
    waiting,
    // `pop` takes the newest request first, which lets a later request be answered before an
    // earlier one. With nothing waiting the call would throw, so each `answer` also proves that a
    // request was made.
    answer: (answer: Answer) => act(async () => waiting.pop()!(answer)),
  };
}

test('follows what the person tells about restaurants, and opens its bubble once', async () => {
  const { card, toggle, waiting, answer } = await openCard();
  expect(card()).toEqual({ name: undefined, isLoading: true, isNudgeOpened: false });
  await answer(lost);
  expect(card()).toEqual({ name: undefined, isLoading: false, isNudgeOpened: false });

  // The event names restaurant 5, yet the card of 72 asks again.
  await act(async () => eventBus.emit('gameCompletion', { id: 5 }));
  await answer(restaurant({ name: 'Toit' }));
  expect(card()).toEqual({ name: 'Toit', isLoading: false, isNudgeOpened: true });

  // Closes the bubble. The refreshes below also ask for it to be open, but it must stay closed
  // because the asking never stopped in between.
  toggle();
  await act(async () => eventBus.emit('saveRestaurant', { merchantId: 72, is_saved: true }));
  await act(
    async () => void store.dispatch(setRestaurantAddedInBeenToList([{ restaurant_id: '72' }])),
  );
  // One request for the saving, one for the visit. The visit's is the newer, so it is answered
  // first; the answer to the other comes after its abort and must not replace the name.
  expect(waiting).toHaveLength(2);
  await answer(restaurant({ name: 'Toit, visited' }));
  await answer(restaurant({ name: 'Toit, saved' }));
  expect(card()).toEqual({ name: 'Toit, visited', isLoading: false, isNudgeOpened: false });

  await act(
    async () => void store.dispatch(setRestaurantAddedInBeenToList([{ restaurant_id: 5 }])),
  );
  // A failed refresh keeps the restaurant that was already shown.
  await answer(lost);
  expect(card().name).toBe('Toit, visited');
});
