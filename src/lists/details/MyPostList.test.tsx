/*
 * Runs the whole page of a list, for its owner and for somebody else, on fake timers. Reads are
 * answered at once from `list`, whereas changes stay open until a test answers them, which makes
 * it possible to press twice, close a form or sign out while a save is under way. A test therefore
 * presses, lets time pass so that the request goes out, answers it, and then checks the rows, the
 * toasts and the requests sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { readFeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { toasts } from '@/core/util/toast';
import { expectPosts } from '@/feed/postRecords';

import type { ListPostBody } from '../types';
import MyPostList from './MyPostList';

/**
 * Messages of the toasts, in order. The listener is added once for all tests and keeps pushing to
 * this very array, so it is emptied in place and not replaced.
 */
const told: unknown[] = [];
toasts.listen(({ message }) => told.push(message));

/**
 * JavaScript walks integer keys from small to large, whatever order they are written in: 71002
 * comes before 71014, which fits the rows the tests expect. Only Idli Corner starts with a note,
 * so one row can show adding and the other editing. `extra` is there to see that a save passes on
 * fields it has no use for.
 */
const restaurants = {
  71014: { id: 71014, name: 'Bun Maska Bureau', merchant_id: 1014, extra: 'kept' },
  71002: { id: 71002, name: 'Idli Corner', restaurant_notes: { id: 3, body: 'Early!' } },
};
/**
 * User 51 is the owner. The mentioned tag has to survive when a restaurant is taken out.
 */
const saved = {
  ...{ id: 5, slug: 'mornings-5', post_type: 'list', body: 'Mornings', is_public: true },
  user_data: { id: 51, name: 'Priya' },
  tag_names: [''],
  mentions_data: { Restaurant: restaurants, Tag: { 7: { id: 7, name: 'Breakfast' } } },
};

/** As the backend has it. */
let list: object = saved;

/**
 * Answers the change that has waited longest.
 */
type Save = (answer: Answer) => Promise<void>;

/** Opens the list for its owner or somebody else. Changes of it are answered when the test says so. */
async function openList(viewer: number) {
  endSession();
  store.dispatch(setUserProfile({ id: viewer, profile_completed: true } as never));
  // Has to come before rendering, since `MyPostList` draws nothing without a record.
  expectPosts()([readFeedPost(saved)!]);
  // A queue of open changes, first in, first out. Reads look at `list` when they arrive, so a test
  // can swap it halfway.
  const held: ((answer: Answer) => void)[] = [];
  const requests = answerRequests(({ method }) =>
    method === 'get' ? { status: 200, body: list } : new Promise((resolve) => held.push(resolve)),
  );
  const params = { type: 'list', slug: 'mornings-5' } as const;
  renderScreen({
    HorizontalFeed: () => (
      <MyPostList isVisible slug={params.slug} params={params} position={0} turnPage={() => {}} />
    ),
    Auth: null,
  });
  await pass(1100);
  // Throws when no change is waiting, so the request must have gone out first; that is why the
  // tests let time pass between a press and its answer.
  const answer: Save = async (reply) => {
    await act(async () => held.shift()!(reply));
    await pass(10);
  };
  // Filters anew at every call, so it also counts requests made since the page was opened.
  return { answer, sent: () => requests.filter(({ method }) => method !== 'get') };
}

/**
 * The async timers let promises settle between steps, and `act` has the resulting updates rendered
 * before a test goes on.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Takes the topmost match when several rows have the same button, and throws when there is none.
 */
const press = (name: string | RegExp) =>
  fireEvent.press(screen.getAllByRole('button', { name })[0]!);
/**
 * The names as drawn from top to bottom, so the order is checked too.
 */
const names = () =>
  screen.getAllByText(/^(Bun Maska Bureau|Idli Corner)$/).map(({ props }) => props.children);

// One test swaps `list` for a version with a new note, which must not reach the next.
beforeEach(() => {
  jest.useFakeTimers();
  list = saved;
  told.length = 0;
});
afterEach(() => jest.useRealTimers());

test('others read the notes, and change nothing', async () => {
  await openList(9);
  expect(names()).toEqual(['Idli Corner', 'Bun Maska Bureau']);
  expect(screen.getByText('Early!')).toBeVisible();
  expect(screen.getAllByRole('button', { name: /^Wishlist / })).toHaveLength(2);
  // One pattern covers the note buttons, the removal of a row, both corner buttons and the button
  // below the list.
  expect(
    screen.queryByRole('button', { name: / note$|^Remove|^Delete|settings|RESTAURANTS/ }),
  ).toBeNull();
});

test('a restaurant leaves once, with nothing else, and stays after a refusal', async () => {
  const { answer, sent } = await openList(51);
  press('Remove Idli Corner');
  await pass(10);
  // The refused removal must leave both rows in place.
  await answer({ status: 500 });
  expect(names()).toEqual(['Idli Corner', 'Bun Maska Bureau']);

  // Both presses hit the same element with no time passing in between. With the refused attempt
  // before them, two requests in all means that one of the two presses was dropped.
  const remove = screen.getByRole('button', { name: 'Remove Idli Corner' });
  fireEvent.press(remove);
  fireEvent.press(remove);
  await pass(10);
  // Index 1, as index 0 is the refused attempt. The request calls the mentions `list_mentions`,
  // while the record has them as `mentions_data`, so the answer below renames them.
  const { list_mentions, ...body } = sent()[1]!.body as ListPostBody;
  // The request carries everything that stays, not just the id of what leaves: the other
  // restaurant with its `extra` field, and the tags.
  expect(list_mentions).toEqual({
    Restaurant: { 71014: restaurants[71014] },
    Tag: saved.mentions_data.Tag,
  });
  await answer({ status: 200, body: { ...saved, ...body, mentions_data: list_mentions } });
  expect(names()).toEqual(['Bun Maska Bureau']);
  expect(sent()).toHaveLength(2);
});

test('a refused note keeps its text, and a new one is sent once', async () => {
  const { answer, sent } = await openList(51);
  press('Add note');
  fireEvent.changeText(screen.getByLabelText('Add a note'), 'Two buns');
  press('SAVE NOTE');
  press('SAVE NOTE');
  await pass(600);
  await answer({ status: 422, body: { message: 'Too hungry' } });
  expect(told).toEqual(['Too hungry']);
  // The form is still open after the refusal, with the text as typed.
  expect(screen.getByLabelText('Add a note')).toHaveProp('value', 'Two buns');

  press('SAVE NOTE');
  await pass(600);
  await answer({ status: 200, body: { id: 8 } });
  await pass(1100);
  expect(screen.queryByLabelText('Add a note')).toBeNull();
  // The first 'Add note' belongs to Bun Maska Bureau, the row without a note, hence 71014; 5 is
  // the id of the list.
  const form = { user_id: 51, restaurant_id: 71014, body: 'Two buns', feed_post_id: 5 };
  const request = { path: 'v1/feed/restaurant_notes', body: { ...form, status: 'approved' } };
  // `toMatchObject` compares the length of arrays as well: two presses gave one request, and the
  // retry after the refusal gave the second.
  expect(sent()).toMatchObject([request, request]);

  // Both rows have a note by now, and the first match is Idli Corner, whose note has id 3.
  // Emptying it is sent as a patch with an empty body.
  press('Edit note');
  fireEvent.changeText(screen.getByLabelText('Add a note'), '');
  press('SAVE NOTE');
  await pass(600);
  expect(sent()[2]).toMatchObject({
    ...{ method: 'patch', path: 'v1/feed/restaurant_notes/3' },
    body: { body: '', status: 'approved' },
  });
  await answer({ status: 200, body: { id: 3 } });
});

test('a note waits when it fails behind its writer, is written once, and is gone when given up', async () => {
  const { answer, sent } = await openList(51);
  const field = () => screen.getByLabelText('Add a note');
  const write = () => {
    press('Add note');
    fireEvent.changeText(field(), 'Two buns');
  };
  write();
  // Closing before saving gives the text up, and nothing has been sent by then.
  press('Close');
  write();
  expect(sent()).toEqual([]);
  press('SAVE NOTE');
  await pass(600);
  // Here the form closes with the save still open, so the failure has to be told in a toast and
  // the text kept for the next time.
  press('Close');
  await answer('timeout');
  expect(told).toEqual([
    'Your note about Bun Maska Bureau could not be saved. It is still there when you write it again.',
  ]);

  // Only its reply was lost, and the row doesn't know yet.
  press('Add note');
  expect(field()).toHaveProp('value', 'Two buns');
  const noted = { ...restaurants[71014], restaurant_notes: { id: 8, body: 'Two buns' } };
  list = { ...saved, mentions_data: { Restaurant: { ...restaurants, 71014: noted } } };
  // Reads now return the list with note 8 in it. Saving again must end with that note in the row
  // and no second request: the count stays at the one that timed out.
  press('SAVE NOTE');
  await pass(1700);
  expect(sent()).toHaveLength(1);
  expect(screen.queryByLabelText('Add a note')).toBeNull();
  expect(screen.getByText('Two buns')).toBeVisible();
});

test('the form for a note makes way for the sign-in, and has the note still afterwards', async () => {
  const { answer } = await openList(51);
  const field = () => screen.queryByLabelText('Add a note');
  press('Add note');
  fireEvent.changeText(field()!, 'Two buns');
  press('SAVE NOTE');
  await pass(600);
  // The viewer is signed out while the save is open, and the 401 then has to close the form and
  // lead to the sign-in.
  act(() => void store.dispatch(setUserProfile(null)));
  await answer({ status: 401 });
  expect(field()).toBeNull();
  expect(navigationRef.getCurrentRoute()?.name).toBe('Auth');

  act(() => navigationRef.goBack());
  // The same user, 51, comes back and finds the text again.
  act(() => void store.dispatch(setUserProfile({ id: 51, profile_completed: true })));
  press('Add note');
  expect(field()).toHaveProp('value', 'Two buns');
});
