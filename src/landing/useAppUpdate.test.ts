/*
 * Follows the update check through time, with faked timers and prepared replies. The cases cover
 * useless answers, a late answer and a declined offer, and watch `isPassed` and `update` together.
 */
import { act, renderHook } from '@testing-library/react-native';

import { answerRequests, type Answer } from '@/core/net/testBackend';

import { useAppUpdate } from './useAppUpdate';

// The versions in the replies are chosen around this one: a minimum of 1.5 forces an update, while
// a minimum of 1.0 with 1.6 as the newest merely offers it.
jest.mock('expo-application', () => ({ nativeApplicationVersion: '1.4.0' }));

/**
 * The async variant lets promises settle between timers, which the replies need.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, Answer]>([
  ['no connection', 'offline'],
  ['a broken backend', { status: 500 }],
  ['an empty reply', { status: 200, body: null }],
  ['a reply without versions', { status: 200, body: {} }],
])('%s lets the person go on', async (_, answer) => {
  answerRequests(() => answer);
  const { result } = renderHook(useAppUpdate);
  expect(result.current.isPassed).toBe(false);
  // Far below the 5000 ms of patience, so it is the answer that lets the person on, not the
  // timeout.
  await wait(100);
  expect(result.current).toMatchObject({ isPassed: true, update: null });
});

test('nobody waits long for an answer, but a late one still counts', async () => {
  // Keeps hold of the resolver, so the test decides when the reply arrives.
  let reply: (answer: Answer) => void = () => undefined;
  answerRequests(() => new Promise((resolve) => (reply = resolve)));
  const { result } = renderHook(useAppUpdate);
  await wait(6000);
  expect(result.current.isPassed).toBe(true);

  const body = { minimum_supported_version: '1.5', current_version: '1.6' };
  await act(async () => reply({ status: 200, body }));
  await wait(0);
  // A late "forced" takes back the pass that was already given.
  expect(result.current).toMatchObject({ isPassed: false, update: 'forced' });
});

test('an offer that was declined makes way', async () => {
  const body = { minimum_supported_version: '1.0', current_version: '1.6' };
  answerRequests(() => ({ status: 200, body }));
  const { result } = renderHook(useAppUpdate);
  await wait(100);
  expect(result.current).toMatchObject({ isPassed: false, update: 'optional' });
  act(() => result.current.decline());
  // For the 200 ms of closing there is neither an offer nor a pass; the 300 ms below outlast it.
  expect(result.current).toMatchObject({ isPassed: false, update: null });
  await wait(300);
  expect(result.current.isPassed).toBe(true);
});
