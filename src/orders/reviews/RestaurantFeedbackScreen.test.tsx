/*
 * Drives the review form through real navigation, with requests, uploads and the photo picker
 * replaced by fakes. `openForm` puts the form over a page and holds back the reply to the review,
 * so a test can act while it is on its way and then end the wait with `answer`. Toasts and submit
 * events are collected in two lists that are emptied before each test. The clock is fake, so
 * nothing that waits goes on until `pass` moves it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { eventBus } from '@/core/util/eventBus';
import { toasts } from '@/core/util/toast';
import { nextReplies, sentFiles } from '@/platform/files/filesInMemory';

import RestaurantFeedbackScreen from './RestaurantFeedbackScreen';

// The form uploads through the same module from which `sentFiles` and `nextReplies` are imported,
// so a test sees each upload and decides its reply. Jest lifts these mocks above the imports,
// which is why the module is loaded inside the factory.
jest.mock('expo-file-system', () => jest.requireActual('@/platform/files/filesInMemory'));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {},
  // Gives back the address it got, so the file keeps its name through the resizing step.
  manipulateAsync: async (uri: string) => ({ uri, width: 4, height: 3 }),
}));
// The person picks one photo at once. The end of its address, `thali.jpg`, comes back as
// `media_name` in the review.
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({
    assets: [{ uri: 'file:///cache/thali.jpg', type: 'image', width: 4, height: 3 }],
  }),
}));

/**
 * Three dishes, so that one can be liked, one disliked and one left without a rating.
 */
const visit = {
  visitId: 7300,
  merchant: { id: 1142, name: 'Bun Maska Bureau' },
  items: [
    { id: 1, name: 'Dhansak' },
    { id: 2, name: 'Sali Boti' },
    { id: 3, name: 'Lagan Nu Custard' },
  ],
};

const told: string[] = [];
const reviewed: unknown[] = [];
// Listens once for the whole file, so the lists must be emptied in place and never replaced.
toasts.listen(({ message }) => told.push(message!));
eventBus.on('orderReviewSubmitted', (id) => reviewed.push(id));

/** What the order says of its review. */
let order: Answer;
/**
 * A rating of `null` means that the order has no review yet; any other says that one has arrived.
 */
const reviewedAs = (order_review_rating: string | null): Answer => ({
  status: 200,
  body: { id: 7300, order_review_rating },
});

/** The form over the page from which it was opened, itself over Home. The review waits for `reply`. */
function openForm(more = {}) {
  // Set only when a review is posted, so `answer` must come after `send`. Another post replaces
  // it: `answer` then ends the newest wait.
  let reply: (answer: Answer) => void;
  const requests = answerRequests(({ path, body }) => {
    // Read at the time of the request, so a test may set `order` before it opens the form.
    if (path.endsWith('order_summary')) return order;
    if (!path.endsWith('signed_urls')) return new Promise((resolve) => (reply = resolve));
    const { media_files } = body as { media_files: string[] };
    const presigned_urls = media_files.map((name) => ({
      presigned_url: `https://store/${name}?signature=1`,
    }));
    return { status: 200, body: { presigned_urls } };
  });
  renderScreen(
    {
      Home: null,
      OrderHistory: null,
      RestaurantFeedback: RestaurantFeedbackScreen,
      SideBar: null,
      PostFromFeedback: null,
      Auth: null,
    },
    'OrderHistory',
  );
  act(() =>
    navigate('RestaurantFeedback', {
      ...visit,
      ratingId: 'disliked',
      sourceScreen: 'Home',
      ...more,
    }),
  );
  // Lets the reply in, then gives the form a little time to close or move on.
  const answer = async (given: Answer) => {
    await act(async () => reply(given));
    await pass(10);
  };
  // Counts posts of the review alone, without uploads or questions about the order.
  const sent = () => requests.filter(({ path }) => path === 'v1/order_reviews').length;
  return { requests, answer, sent };
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const page = () => navigationRef.getCurrentRoute()?.name;
const stored = { status: 200, body: { success: true, order_review_id: 5 } };

async function send() {
  press(/SEND REVIEW/);
  await pass(600);
}

beforeEach(() => {
  jest.useFakeTimers();
  order = reviewedAs(null);
  endSession();
  store.dispatch(setUserProfile({ id: 9, name: 'Priya' }));
  told.length = 0;
  reviewed.length = 0;
  sentFiles.length = 0;
});
afterEach(() => jest.useRealTimers());

test('speaks to the rating, and sends all that was said', async () => {
  const { requests, answer } = openForm();
  expect(screen.getByText('What didn’t work?')).toBeOnTheScreen();
  // From 'disliked' to 'neutral': the title changes, as 'neutral' shares its title with 'liked'.
  fireEvent.press(screen.getAllByRole('radio', { name: 'It was okay' })[0]!);
  expect(screen.getByText('What did you love?')).toBeOnTheScreen();

  const faces = (name: string) => screen.getAllByRole('radio', { name });
  // The first of each is for the whole order.
  fireEvent.press(faces('Loved it')[1]!);
  // Index 0 is the whole order, so 1 is the Dhansak and 2 the Sali Boti. The third dish stays
  // unrated and is sent as `null`.
  fireEvent.press(faces('Disliked it')[2]!);
  fireEvent.changeText(screen.getByLabelText('What did you love?'), ' Fine ');
  fireEvent.press(screen.getByText('Add media'));
  fireEvent.press(screen.getByText('Gallery'));
  await pass(3000);

  await send();
  expect(screen.getByText('Uploading media')).toBeOnTheScreen();
  // The upload waits for this reply, which is why the loader could be seen in its first stage.
  await act(async () => sentFiles[0]!.reply(200));
  await pass(10);
  expect(screen.getByText('Submitting review')).toBeOnTheScreen();
  // The comment goes out as typed, blanks included. The media address is the signed one without
  // its query: what follows `?` is needed for the upload only.
  expect(requests.at(-1)!.body).toEqual({
    comment: ' Fine ',
    rating: 'neutral',
    visit_id: 7300,
    media_data: [
      { media_name: 'thali.jpg', media_type: 'image', media_url: 'https://store/thali.jpg' },
    ],
    order_item_reviews: [
      { item_id: 1, rating: 'liked' },
      { item_id: 2, rating: 'disliked' },
      { item_id: 3, rating: null },
    ],
  });
  // The review is on its way, but the event waits for the reply.
  expect(reviewed).toEqual([]);

  await answer(stored);
  expect(told).toEqual(['Review submitted successfully!']);
  expect(reviewed).toEqual([7300]);
  expect(page()).toBe('OrderHistory');
});

// Blanks alone count as nothing to tell, so even a 'liked' order then ends on the page below
// instead of in a post.
test.each([
  ['The rice!', 'PostFromFeedback', { orderReviewId: 5, ratingId: 'liked' }],
  ['  ', 'OrderHistory', undefined],
])('who loved it and says "%s" goes on to %s', async (comment, next, params) => {
  const { answer } = openForm({ ratingId: 'liked' });
  fireEvent.changeText(screen.getByLabelText('What did you love?'), comment);
  await send();
  await answer(stored);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: next, params });
  // The post has taken the form's place, so one step back skips the form and reaches the order
  // history. In the other case the history is already in front, and the step leads to Home.
  act(() => navigationRef.goBack());
  expect(page()).toBe(next === 'OrderHistory' ? 'Home' : 'OrderHistory');
});

const comment = () => screen.getByLabelText('What did you love?');
const DONE = 'Review submitted successfully!';

// Each row holds what the order says of its review at the second try, the text typed by then, the
// message expected and the number of posts. An unchanged text that had arrived counts as sent,
// with one post in all; a changed one gets the notice about the older review.
test.each<[string, Answer, string, string, number]>([
  ['never arrived', reviewedAs(null), 'The dhansak', DONE, 2],
  ['had arrived', reviewedAs('liked'), 'The dhansak', DONE, 1],
  [
    'had arrived, and was changed since',
    reviewedAs('liked'),
    'The custard',
    'Your review had arrived already, as you sent it before.',
    1,
  ],
])('a review whose reply was lost, and which %s', async (_, found, text, news, times) => {
  order = found;
  const { answer, sent } = openForm({ ratingId: 'liked' });
  fireEvent.changeText(comment(), 'The dhansak');
  await send();
  await answer({ status: 500 });
  // `splice(0)` empties the list as it reads it, so the next check sees later messages only.
  expect(told.splice(0)).toEqual(['Something went wrong\nTry again later']);

  fireEvent.changeText(comment(), text);
  await send();
  if (times > 1) await answer(stored);
  expect(told).toEqual([news]);
  expect(sent()).toBe(times);
  expect(reviewed).toEqual([7300]);
  // Only the reply names the review of which a post is made.
  expect(page()).toBe(times > 1 ? 'PostFromFeedback' : 'OrderHistory');
});

test('a review that fails behind its writer is there when they rate the order again', async () => {
  order = { status: 500 };
  const { answer, sent } = openForm({ ratingId: 'liked' });
  fireEvent.changeText(comment(), 'The dhansak');
  await send();
  // The form is gone before its post fails, so the message has to say where the text is kept.
  press('Go back');
  await answer('offline');
  expect(told.splice(0)).toEqual([expect.stringContaining('still there')]);

  act(() =>
    navigate('RestaurantFeedback', { ...visit, ratingId: 'neutral', sourceScreen: 'Home' }),
  );
  expect(comment()).toHaveProp('value', 'The dhansak');
  await send();
  // Nobody can say whether it has arrived.
  expect(told.splice(0)).toEqual([expect.stringContaining('may have arrived')]);
  await send();
  // One post before leaving and one now: the try between them ended in the warning.
  expect(sent()).toBe(2);
});

test('whose session has run out signs in, and finds their review as it was', async () => {
  const { answer } = openForm({ ratingId: 'liked' });
  fireEvent.changeText(comment(), 'The dhansak');
  await send();
  // The session ends before the reply comes in, as when another request has been rejected first.
  endSession('rejected');
  await answer({ status: 401, body: {} });
  expect(page()).toBe('Auth');
  act(() => navigationRef.goBack());
  expect(comment()).toHaveProp('value', 'The dhansak');
});

// The first two replies have status 200 and still mean no: what counts is `success` in the body.
// Where no reason is given, the general message stands in.
test.each<[string, Answer, string]>([
  ['with a reason', { status: 200, body: { success: false, message: 'Too late' } }, 'Too late'],
  ['without one', { status: 200, body: {} }, 'Something went wrong\nTry again later'],
  ['by an error', { status: 422 }, 'Something went wrong\nTry again later'],
])('a review that is refused %s closes the form, too', async (_, refusal, message) => {
  // Without dishes the section for them, title included, is left out.
  const { answer } = openForm({ items: [] });
  expect(screen.queryByText('How were these dishes?')).toBeNull();
  await send();
  await answer(refusal);
  expect(told).toEqual([message]);
  expect(reviewed).toEqual([]);
  expect(page()).toBe('OrderHistory');
});

test('a photo that can’t be sent keeps the form open, and only it is sent again', async () => {
  const { requests } = openForm();
  fireEvent.press(screen.getByText('Add media'));
  fireEvent.press(screen.getByText('Gallery'));
  await pass(3000);
  // Replies are used up in order: the first upload fails, and the one after the second press
  // succeeds.
  nextReplies.push(500, 200);
  await send();
  expect(page()).toBe('RestaurantFeedback');
  expect(told).toEqual(['Something went wrong.']);
  // The review is posted only once its media are stored, so a failed upload ends the try before
  // it.
  expect(requests.map(({ path }) => path)).not.toContain('v1/order_reviews');

  await send();
  expect(requests.at(-1)!.path).toBe('v1/order_reviews');
});

test('who has left the form meanwhile stays where they are, and learns how it ended', async () => {
  const { answer } = openForm();
  await send();
  press('Go back');
  expect(page()).toBe('OrderHistory');
  // The toast and the event don't depend on the form being there; closing it does, so the page
  // stays.
  await answer(stored);
  expect(told).toEqual(['Review submitted successfully!']);
  expect(reviewed).toEqual([7300]);
  expect(page()).toBe('OrderHistory');
});

test('a form that was covered meanwhile closes when it is in front again', async () => {
  const { answer } = openForm();
  await send();
  // The form is still mounted but not focused. It notes that it is done, and closes once the page
  // over it has gone.
  act(() => navigate('SideBar'));
  await answer(stored);
  expect(page()).toBe('SideBar');
  act(() => navigationRef.goBack());
  await pass(10);
  expect(page()).toBe('OrderHistory');
});

test('without a name there is nothing to ask, and nothing in the way', async () => {
  // A name of blanks counts as none.
  openForm({ merchant: { id: 3, name: ' ' } });
  await pass(10);
  expect(page()).toBe('OrderHistory');
});
