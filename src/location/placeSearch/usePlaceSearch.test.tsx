/*
 * Drives the place search hook under fake timers, against a backend whose replies the test
 * releases by hand. Each test types, lets the pause run out or cuts it short, and then answers
 * what was asked in an order of its own. That way a late or overtaken reply can be staged exactly.
 */
import { act, renderHook } from '@testing-library/react-native';

import { answerRequests, type Answer } from '@/core/net/testBackend';

import { usePlaceSearch } from './usePlaceSearch';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Each request waits for its own answer. */
function start() {
  // Keyed by the typed text for suggestions and by the path for a place, whose request has no
  // `input`. A second request under the same key replaces the resolver of the first, which then
  // stays unanswered.
  const waiting = new Map<string, (answer: Answer) => void>();
  const requests = answerRequests(
    ({ path, query }) => new Promise((resolve) => waiting.set(query.get('input') ?? path, resolve)),
  );
  const onPlace = jest.fn();
  const { result } = renderHook(() => usePlaceSearch({ pauseMs: 300, onPlace }));
  return {
    requests,
    onPlace,
    search: () => result.current,
    shown: () => result.current.predictions.map(({ description }) => description),
    type: (text: string, restMs = 300) =>
      act(async () => {
        result.current.changeText(text);
        await jest.advanceTimersByTimeAsync(restMs);
      }),
    answer: (question: string, body: unknown, status = 200) =>
      act(async () => {
        // Moving the clock by zero lets the promises that wait on this reply run inside `act`, so
        // the hook's state is settled when the test looks at it.
        waiting.get(question)?.({ status, body });
        await jest.advanceTimersByTimeAsync(0);
      }),
  };
}

const found = (description: string) => ({
  predictions: [{ place_id: `${description}/1`, description }],
  session_token: `after ${description}`,
});

test('only the reply to the latest text is shown', async () => {
  const { type, answer, shown, requests } = start();
  // 100 ms is less than the pause of 300, so 'ban' is replaced by 'band' and never sent.
  await type('ban', 100);
  await type('band');
  await type('bandra');
  await answer('bandra', found('Bandra'));
  // The older reply comes last here. Were it not dropped, 'Bandstand' would stand under the text
  // 'bandra'.
  await answer('band', found('Bandstand'));
  expect(shown()).toEqual(['Bandra']);
  expect(requests.map(({ query }) => query.get('input'))).toEqual(['band', 'bandra']);

  await type('juhu');
  // Clearing the text stops the search for 'juhu' that is already under way, so its reply changes
  // nothing.
  await type('');
  await answer('juhu', found('Juhu'));
  expect(shown()).toEqual([]);
});

test('text that no place can have is not asked about', async () => {
  const { type, search, requests } = start();
  await type('   ');
  expect(search().error).toBe('');
  await type('बांद्रा');
  expect(search().error).toBe('Please use only English characters');
  expect(requests).toEqual([]);
});

test('a place opens once, with the token of its search, or says that it does not', async () => {
  const { type, answer, search, requests, onPlace } = start();
  await type('bandra');
  await answer('bandra', found('Bandra'));
  const [bandra] = search().predictions;
  const path = 'v1/maps/Bandra%2F1';

  await act(async () => void search().open(bandra!));
  // Without `lon` the reply can't be read as a place: no place is handed on, yet the opening has
  // to end.
  await answer(path, { lat: 19.06, Locality: 'Bandra' });
  expect(onPlace).not.toHaveBeenCalled();
  expect(search().isOpening).toBe(false);

  await act(async () => void search().open(bandra!));
  // The second press comes before the first is answered. Only the latest opening counts, hence one
  // call of `onPlace`.
  await act(async () => void search().open(bandra!));
  expect(requests.at(-1)).toMatchObject({ path });
  expect(requests.at(-1)?.query.get('session_token')).toBe('after Bandra');
  await answer(path, { lat: 19.06, lon: 72.83, Locality: 'Bandra' });
  expect(onPlace).toHaveBeenCalledTimes(1);
});
