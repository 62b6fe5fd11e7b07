/*
 * Plays the game through its real screen, with fake timers and a backend that the tests control.
 * `open` renders the screen and returns the means to leave it, to look at the requests sent and to
 * answer those that wait. Reads are answered at once, but posts are held in a queue, so a test can
 * press buttons while a vote or comment is still on its way. `pass` moves the clock and lets
 * promises settle. The store and the key-value storage are shared, so they are prepared before
 * each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { readFeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { toasts } from '@/core/util/toast';
import { expectPosts } from '@/feed/postRecords';
import { keyValueStore } from '@/platform/keyValueStore';

import { GameManager } from './GameManager';
import GameScreen from './GameScreen';

/**
 * Restaurant ids follow from the question's: question 1 has 10 and 11, question 2 has 20.
 */
const question = (id: number, names: string[]) => ({
  id,
  slug: `q${id}`,
  post_type: 'question',
  body: `Question ${id}`,
  restaurant_details: names.map((name, index) => ({ restaurant_id: 10 * id + index, name })),
});
const reccos = [question(1, ['Toit', 'Truffles']), question(2, ['Koshy’s'])];
/**
 * The balance of 100 is the base of the totals expected below.
 */
const user = { total_tokens: 100, name: 'Priya' };

/** What the player has said, as their profile lists it. */
let said: object[] = [];

// The note on the coach marks has to be written after the clear, which would wipe it. The clear
// also removes the date of a finished game, so one test can't use up the day of the next.
beforeEach(async () => {
  jest.useFakeTimers();
  said = [];
  store.dispatch(setUserProfile({ id: 7 } as never));
  await keyValueStore.clear();
  await keyValueStore.set('show_game_coachmarks', 'showed');
});
afterEach(() => jest.useRealTimers());

/**
 * The async form also runs promise callbacks between timers, so `pass(0)` is enough to let a
 * request go out or a reply be handled.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Votes and comments wait until the test answers them. */
async function open(params?: { hasUserPlayedAlready: boolean }, failures: Answer[] = []) {
  // Oldest first: `answer` settles posts in the order in which they were sent.
  const waiting: ((answer: Answer) => void)[] = [];
  const requests = answerRequests(({ method, path }) => {
    if (method === 'post') return new Promise((resolve) => waiting.push(resolve));
    // Each request for the game uses up one failure. Once the list is empty the normal reply
    // follows.
    const failure = path.endsWith('reccos') && failures.shift();
    if (failure) return failure;
    return { status: 200, body: path.endsWith('reccos') ? { reccos, user } : { comments: said } };
  });
  renderScreen({ Feed: null, GameScreen }, 'GameScreen', params);
  await pass(500);
  return {
    leave: () => act(() => navigationRef.goBack()),
    sent: (method: string, path: string) =>
      requests.filter((one) => one.method === method && one.path.endsWith(path)),
    // The first `pass(0)` lets a post caused by the last press reach the queue; without a waiting
    // post the `shift` gives undefined and the test throws. The second lets the screen take in the
    // reply.
    answer: async (tokens_earned: number, status = 200) => {
      await pass(0);
      waiting.shift()!({ status, body: { tokens_earned, id: 1 } });
      await pass(0);
    },
  };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('tokens count once and no question is passed over, whatever is pressed and however late replies are', async () => {
  const { sent, answer } = await open();
  // Three presses on one card, but only the first may become a request. The 700 ms let the next
  // card come up.
  press('Upvote Toit');
  press('Upvote Toit');
  press('Skip Toit');
  await pass(700);
  press('Upvote Truffles');
  await pass(0);
  expect(sent('post', 'reccos').map(({ body }) => body)).toEqual([
    { post_slug: 'q1', restaurant_id: 10, skip: false, award_token: true },
    { post_slug: 'q1', restaurant_id: 11, skip: false, award_token: false },
  ]);
  // Two votes are answered late, with 2 and 3 tokens, and the last with 5: 100 becomes 102, 105
  // and in the end 110.
  await answer(2);
  press('Skip this question');
  screen.getByText('102 TOKENS');
  // While the asker says thanks.
  await answer(3);
  // The controls stay mounted but unseen during the thanks, so they are found only with hidden
  // elements included. Pressing there must not pass over question 2.
  fireEvent.press(screen.getByLabelText('Skip this question', { includeHiddenElements: true }));
  await pass(3000);
  press('Skip this question');
  screen.getByText('Question 2');
  await pass(700);
  // The day isn't used up while the last question is open, only once the game is finished.
  expect(await GameManager.canPlay()).toBe(true);
  press('Upvote Koshy’s');
  press('Skip this question');
  await answer(5);
  screen.getByText('110 TOKENS');
  screen.getByLabelText('You’ve earned 10 tokens.');
  expect(await GameManager.canPlay()).toBe(false);
});

test('what was done before the game was left shows in the balance and in the feed', async () => {
  expectPosts()([readFeedPost(question(1, []))!, readFeedPost(question(2, []))!]);
  const { leave, sent, answer } = await open();
  // Only question 1 gets a vote, so only its post is fetched anew. The reply to the vote comes
  // after the screen was left, and the unfinished game doesn't count as played.
  press('Upvote Toit');
  leave();
  await pass(0);
  expect(sent('get', 'feed/posts/q1')).toHaveLength(1);
  expect(sent('get', 'feed/posts/q2')).toEqual([]);
  await answer(2);
  expect(sent('get', 'total')).toHaveLength(2);
  expect(await GameManager.canPlay()).toBe(true);
});

/** Skips what neighbours recommend, up to the box for an answer of one's own. */
async function skipAll({ answer }: Awaited<ReturnType<typeof open>>): Promise<void> {
  // Replies of 0 tokens keep the balance at 100 for the tests that go on from here.
  for (const name of ['Toit', 'Truffles']) {
    press(`Skip ${name}`);
    await answer(0);
    await pass(700);
  }
}

test('a refused comment keeps its text and says so, and one that is on its way is sent once', async () => {
  const heard: unknown[] = [];
  const off = toasts.listen(({ type }) => heard.push(type));
  const game = await open();
  const { sent, answer } = game;
  await skipAll(game);
  const field = screen.getByLabelText('Type something...');
  await pass(500);
  screen.getByText('Start typing to see restaurant suggestions');
  fireEvent.changeText(field, 'Try the new place');
  // The second CONFIRM and the Close come while the first post is waiting. Neither may send
  // another or lose the text.
  press('CONFIRM');
  await pass(0);
  press('CONFIRM');
  press('Close');
  await answer(0, 500);
  expect([sent('post', 'comments').length, heard]).toEqual([1, ['error']]);
  expect(field).toHaveTextContent('Try the new place');

  press('CONFIRM');
  await pass(0);
  await answer(5);
  expect(sent('post', 'comments')[1]!.body).toMatchObject({ slug: 'q1', entity: 'Post' });
  screen.getByText('105 TOKENS');
  off();
});

test('an answer that has arrived although its reply was lost isn’t posted again, and earns nothing', async () => {
  const game = await open();
  await skipAll(game);
  fireEvent.changeText(screen.getByLabelText('Type something...'), 'Try the new place');
  await pass(0);
  press('CONFIRM');
  // The reply is an error, yet the profile then lists the comment, with a space at its end that
  // must not matter. The second CONFIRM moves on to question 2 without a post, and the 5 tokens
  // listed there aren't added.
  await game.answer(5, 502);
  said = [{ id: 9, body: 'Try the new place ', post_info: { slug: 'q1' }, tokens_earned: 5 }];
  press('CONFIRM');
  await pass(300);
  screen.getByText('Question 2');
  screen.getByText('100 TOKENS');
  expect(game.sent('post', 'comments')).toHaveLength(1);
});

test('a game that can’t be fetched offers another try', async () => {
  await open(undefined, ['offline', { status: 500 }]);
  // Opening uses up the first failure and the first retry the second, so the second retry gets the
  // game. The 500 ms are needed too: the end screen ignores presses for that long.
  for (let tries = 0; tries < 2; tries += 1) {
    press('TRY AGAIN');
    await pass(500);
  }
  screen.getByText('Question 1');
  screen.getByText('100 TOKENS');
});

test('who has played already is told to come back, and nothing is asked for', async () => {
  const { sent } = await open({ hasUserPlayedAlready: true });
  screen.getByText(/^Hey there! Come back tomorrow/);
  expect(sent('get', 'reccos')).toEqual([]);
});
