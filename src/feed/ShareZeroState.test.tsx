/*
 * Mounts the bubble afresh for each question and looks for its words. A mount counts as one nudge,
 * so the order and number of mounts within a test matter.
 */
import { act, render, screen } from '@testing-library/react-native';

import { keyValueStore } from '@/platform/keyValueStore';

import { rememberShare } from './shareNudge';
import { ShareZeroState } from './ShareZeroState';

beforeEach(() => keyValueStore.clear());

/** Whether the bubble shows on a post that somebody opens. */
async function isNudged(isSelf = false): Promise<boolean> {
  render(<ShareZeroState tooltip type="POST" isSelf={isSelf} />);
  // `countNudge` answers through a promise, and the bubble may appear only after that.
  await act(async () => {});
  const isShown = screen.queryByText(/^Share this post with friends/) !== null;
  screen.unmount();
  return isShown;
}

test('people are asked to share posts of others three times, their own always', async () => {
  const answers = [];
  // One after the other, as each mount has to be counted before the next one asks.
  for (let i = 0; i < 4; i++) answers.push(await isNudged());
  expect(answers).toEqual([true, true, true, false]);
  expect(await isNudged(true)).toBe(true);
});

test('who has shared something is asked no more', async () => {
  await rememberShare();
  expect(await isNudged()).toBe(false);
  expect(await isNudged(true)).toBe(true);
});
