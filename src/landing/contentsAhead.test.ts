/*
 * Tells by the number of requests whether fetchContents used the reply that askAhead had started:
 * one means that it did, two that it asked again.
 */
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { globalSession } from '@/core/session/globalSession';
import { endSession } from '@/core/session/sessionEnd';

import { askAhead, fetchContents } from './contentsAhead';

afterEach(() => jest.useRealTimers());

test('what was asked for ahead is taken once, and only while it is still right', async () => {
  jest.useFakeTimers();
  let answer: Answer;
  const requests = answerRequests(() => answer);
  /** How many requests the hub's contents take after what happened meanwhile. */
  async function costOf(meanwhile: () => void): Promise<number> {
    requests.length = 0;
    answer = { status: 200, body: { latest_buzz: [] } };
    askAhead();
    meanwhile();
    expect(await fetchContents(new AbortController().signal)).toEqual({ latest_buzz: [] });
    return requests.length;
  }

  // The first fetch uses up the early reply, so the second one has to send a request of its own.
  expect(await costOf(() => undefined)).toBe(1);
  await fetchContents(new AbortController().signal);
  expect(requests).toHaveLength(2);

  // Each entry spoils the early reply in its own way; the 11 seconds pass the limit of 10 by the
  // fake clock.
  const spoiled = {
    'they have chosen another place': () => Object.assign(globalSession, { latitude: 19.07 }),
    'it is old': () => jest.advanceTimersByTime(11_000),
    'their token was refused': () => endSession('rejected'),
  };
  for (const [why, meanwhile] of Object.entries(spoiled)) {
    expect([why, await costOf(meanwhile)]).toEqual([why, 2]);
  }
});
