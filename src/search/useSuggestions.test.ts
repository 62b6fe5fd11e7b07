/*
 * Holds back every reply and fakes the clock, so that the test alone decides when typing pauses
 * and in which order answers arrive. Each request parks its resolver under the text that it asked
 * for; typing rerenders the hook and moves the time on, and answering releases one parked reply.
 */
import { act, renderHook } from '@testing-library/react-native';

import { answerRequests, type Answer } from '@/core/net/testBackend';

import { useSuggestions } from './useSuggestions';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const suggesting = (name: string): Answer => ({
  status: 200,
  body: { suggestions: [{ type: 'Dish', id: name, name }] },
});

test('a slow answer to an older text never replaces a newer one', async () => {
  const replies = new Map<string, (answer: Answer) => void>();
  const requests = answerRequests(
    ({ query }) => new Promise((resolve) => replies.set(query.get('search_query')!, resolve)),
  );
  const { result, rerender } = renderHook(
    ({ text }: { text: string }) => useSuggestions(text, 'delivery', 'food'),
    { initialProps: { text: '' } },
  );
  const names = () => result.current?.map(({ name }) => name);
  const type = async (text: string, pause = 300) => {
    rerender({ text });
    await act(() => jest.advanceTimersByTimeAsync(pause));
  };
  const answer = (text: string, name: string) =>
    act(async () => {
      // Throws when nothing was asked for this text, so the pause has to pass first.
      replies.get(text)!(suggesting(name));
      await jest.advanceTimersByTimeAsync(0);
    });

  // 100 ms are less than the pause of 300, so the next letter clears this timer and "d" is never
  // asked for.
  await type('d', 100);
  await type('do');
  await type('dos');
  expect(requests.map(({ query }) => query.get('search_query'))).toEqual(['do', 'dos']);

  await answer('dos', 'Masala Dosa');
  await answer('do', 'Double Ka Meetha');
  expect(names()).toEqual(['Masala Dosa']);

  // They stay while the word goes on, and say nothing about another one.
  await type('Dosa', 0);
  expect(names()).toEqual(['Masala Dosa']);
  await type('pizza', 0);
  expect(names()).toBeUndefined();

  // What was asked for before the field was emptied comes too late as well.
  await type('dosa');
  // A blank trims to nothing: no timer starts, and the running request loses its turn.
  await type(' ');
  await answer('dosa', 'Rava Dosa');
  expect(names()).toBeUndefined();
});
