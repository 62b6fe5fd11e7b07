/*
 * Checks toggleFollow against a backend whose answers are handed out step by step. Each row
 * scripts presses and answers in order, then compares the requests that were sent, the final mark
 * and the messages shown. The session is ended and the collected messages are dropped before each
 * test, so no row sees what another one left.
 */
import { isFollowed, isPinned, markPinned } from '@/core/marks/marks';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { toasts } from '@/core/util/toast';

import { toggleFollow } from './toggleFollow';

const told: (string | null)[] = [];
toasts.listen(({ message }) => told.push(message));
/**
 * The timer fires after the promise callbacks that are already queued, so what a step sets off can
 * run before the next step.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  endSession();
  // Emptied in place, since the listener goes on pushing into this same array.
  told.length = 0;
});

const yes = { status: 200 };
const no = { status: 422 };
const silence = { status: 500 };
const blocked = { status: 401, body: { status: 'blacklist' } };
const WRONG = 'Something went wrong.';

it.each<[string, ('press' | Answer)[], string, boolean, string[]]>([
  ['is followed', ['press', yes], 'follow', true, []],
  ['is not, once that was refused', ['press', no], 'follow', false, [WRONG]],
  ['is not by who is blocked, and has been told so', ['press', blocked], 'follow', false, []],
  ['is let go right after', ['press', 'press', yes, yes], 'follow, unfollow', false, []],
  ['was wanted after all', ['press', 'press', 'press', yes], 'follow', true, []],
  ['was refused when nobody wanted it any more', ['press', 'press', no], 'follow', false, []],
  [
    'stays when letting go is refused',
    ['press', 'press', yes, no],
    'follow, unfollow',
    true,
    [WRONG],
  ],
  ['is followed with the second try', ['press', silence, yes], 'follow, follow', true, []],
  ['may not be after silence', ['press', silence, silence], 'follow, follow', false, [WRONG]],
  [
    'is let go, too, when nobody knows whether they are followed',
    ['press', 'press', silence, yes],
    'follow, unfollow',
    false,
    [],
  ],
])('somebody %s', async (_, steps, sent, outcome, messages) => {
  // Requests wait here until a step answers them, oldest first, so a second press can meet a first
  // request that is still on its way.
  const replies: ((answer: Answer) => void)[] = [];
  const requests = answerRequests(() => new Promise((resolve) => replies.push(resolve)));
  let isWanted = false;
  for (const step of steps) {
    if (step === 'press') {
      void toggleFollow(7, { isEarly: true });
      isWanted = !isWanted;
      // Checked without waiting: with isEarly the mark has to flip within the press itself.
      expect(isFollowed(7)).toBe(isWanted);
    } else replies.shift()!(step);
    await settle();
  }
  expect(requests.map(({ path }) => path.split('/').at(-1)).join(', ')).toBe(sent);
  expect(isFollowed(7)).toBe(outcome);
  expect(told).toEqual(messages);
});

it('takes those who are let go off the map', async () => {
  answerRequests(() => yes);
  await toggleFollow(7);
  // Gives the second toggle a pin to take away.
  markPinned(7, true)(true);
  await toggleFollow(7);
  expect([isFollowed(7), isPinned(7)]).toEqual([false, false]);
});
