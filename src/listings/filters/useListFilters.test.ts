/*
 * Renders the hook against scripted replies, one taken from the front of an array per request. The
 * first test calls retry itself, the second lets fake time pass until the hook asks again.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { answerRequests, type Answer } from '@/core/net/testBackend';

import { chosenFilters } from './filterSelection';
import { useListFilters } from './useListFilters';

const filters: Answer = {
  status: 200,
  body: {
    sorts: [
      { id: 'distance', name: 'Distance' },
      { id: 'cost', name: 'Cost' },
    ],
    filters: [{ id: 'veg', name: 'Pure veg', filters: { pure_veg: true } }],
  },
};

test('filters that could not be had are asked for again, once at a time', async () => {
  const answers: Answer[] = [{ status: 503, body: {} }, filters];
  const requests = answerRequests(() => answers.shift()!);
  const { result } = renderHook(() => useListFilters({ filters: { pure_veg: true } }, 'delivery'));
  // The list itself need not wait for them.
  await waitFor(() => expect(result.current.groups).toEqual([]));

  // The failure left `sorts` null inside the hook, and only then does retry send a request.
  await act(async () => result.current.retry());
  // The reply also has 'distance', which isn't offered for delivery.
  await waitFor(() => expect(result.current.sorts.map(({ id }) => id)).toEqual(['cost']));
  // After the failure the groups were empty, so the fresh ones are opened with `pure_veg` rather
  // than carried over.
  expect(chosenFilters(result.current.groups!).map(({ name }) => name)).toEqual(['Pure veg']);

  // Nothing has failed now, so this must not send a third request.
  await act(async () => result.current.retry());
  expect(requests).toHaveLength(2);
});

test('they come by themselves where nothing else is loaded', async () => {
  jest.useFakeTimers();
  const answers: Answer[] = [{ status: 503, body: {} }, { status: 503, body: {} }, filters];
  const requests = answerRequests(() => answers.shift()!);
  const { result } = renderHook(() => useListFilters({}, 'delivery'));
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  await pass(0);
  // The first pause is 2000 ms, the second 4000 ms: the third request is due only after two more
  // steps of 2000.
  await pass(2000);
  expect(requests).toHaveLength(2);
  await pass(2000);
  expect(requests).toHaveLength(2);
  await pass(2000);
  expect(result.current.groups).toHaveLength(1);
  jest.useRealTimers();
});
