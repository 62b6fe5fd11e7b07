import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { eventBus } from '@/core/util/eventBus';
import { toasts } from '@/core/util/toast';
import { nextReplies, sentFiles } from '@/platform/files/filesInMemory';

import RestaurantFeedbackScreen from './RestaurantFeedbackScreen';

jest.mock('expo-file-system', () => jest.requireActual('@/platform/files/filesInMemory'));
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({
    assets: [{ uri: 'file:///cache/thali.jpg', type: 'image', width: 4, height: 3 }],
  }),
}));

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
toasts.listen(({ message }) => told.push(message!));
eventBus.on('orderReviewSubmitted', (id) => reviewed.push(id));

/** The form over the page from which it was opened, itself over Home. The review waits for `reply`. */
function openForm(more = {}) {
  let reply: (answer: Answer) => void;
  const requests = answerRequests(({ path, body }) =>
    path.endsWith('signed_urls')
      ? {
          status: 200,
          body: {
            presigned_urls: (body as { media_files: string[] }).media_files.map((name) => ({
              presigned_url: `https://store/${name}?signature=1`,
            })),
          },
        }
      : new Promise((resolve) => (reply = resolve)),
  );
  renderScreen(
    {
      Home: null,
      OrderHistory: null,
      RestaurantFeedback: RestaurantFeedbackScreen,
      SideBar: null,
      PostFromFeedback: null,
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
  const answer = async (given: Answer) => {
    await act(async () => reply(given));
    await pass(10);
  };
  return { requests, answer };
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
  told.length = 0;
  reviewed.length = 0;
  sentFiles.length = 0;
});
afterEach(() => jest.useRealTimers());

test('speaks to the rating, and sends all that was said', async () => {
  const { requests, answer } = openForm();
  expect(screen.getByText('What didn’t work?')).toBeOnTheScreen();
  fireEvent.press(screen.getAllByRole('radio', { name: 'It was okay' })[0]!);
  expect(screen.getByText('What did you love?')).toBeOnTheScreen();

  const faces = (name: string) => screen.getAllByRole('radio', { name });
  // The first of each is for the whole order.
  fireEvent.press(faces('Loved it')[1]!);
  fireEvent.press(faces('Disliked it')[2]!);
  fireEvent.changeText(screen.getByLabelText('What did you love?'), ' Fine ');
  fireEvent.press(screen.getByText('Add media'));
  fireEvent.press(screen.getByText('Gallery'));
  await pass(3000);

  await send();
  expect(screen.getByText('Uploading media')).toBeOnTheScreen();
  await act(async () => sentFiles[0]!.reply(200));
  await pass(10);
  expect(screen.getByText('Submitting review')).toBeOnTheScreen();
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
  expect(reviewed).toEqual([]);

  await answer(stored);
  expect(told).toEqual(['Review submitted successfully!']);
  expect(reviewed).toEqual([7300]);
  expect(page()).toBe('OrderHistory');
});

test.each([
  ['The rice!', 'PostFromFeedback', { orderReviewId: 5, ratingId: 'liked' }],
  ['  ', 'OrderHistory', undefined],
])('who loved it and says "%s" goes on to %s', async (comment, next, params) => {
  const { answer } = openForm({ ratingId: 'liked' });
  fireEvent.changeText(screen.getByLabelText('What did you love?'), comment);
  await send();
  await answer(stored);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: next, params });
  act(() => navigationRef.goBack());
  expect(page()).toBe(next === 'OrderHistory' ? 'Home' : 'OrderHistory');
});

test('what was written stays while the backend is in trouble, and can be sent again', async () => {
  const { answer } = openForm({ ratingId: 'liked' });
  fireEvent.changeText(screen.getByLabelText('What did you love?'), 'The dhansak');
  await send();
  await answer({ status: 500 });
  expect(told).toEqual(['Something went wrong\nTry again later']);
  await send();
  await answer(stored);
  expect(reviewed).toHaveLength(1);
});

test.each<[string, Answer, string]>([
  ['with a reason', { status: 200, body: { success: false, message: 'Too late' } }, 'Too late'],
  ['without one', { status: 200, body: {} }, 'Something went wrong\nTry again later'],
  ['by an error', { status: 422 }, 'Something went wrong\nTry again later'],
])('a review that is refused %s closes the form, too', async (_, refusal, message) => {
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
  nextReplies.push(500, 200);
  await send();
  expect(page()).toBe('RestaurantFeedback');
  expect(told).toEqual(['Something went wrong.']);
  expect(requests.map(({ path }) => path)).not.toContain('v1/order_reviews');

  await send();
  expect(requests.at(-1)!.path).toBe('v1/order_reviews');
});

test('who has left the form meanwhile stays where they are, and learns how it ended', async () => {
  const { answer } = openForm();
  await send();
  press('Go back');
  expect(page()).toBe('OrderHistory');
  await answer(stored);
  expect(told).toEqual(['Review submitted successfully!']);
  expect(reviewed).toEqual([7300]);
  expect(page()).toBe('OrderHistory');
});

test('a form that was covered meanwhile closes when it is in front again', async () => {
  const { answer } = openForm();
  await send();
  act(() => navigate('SideBar'));
  await answer(stored);
  expect(page()).toBe('SideBar');
  act(() => navigationRef.goBack());
  await pass(10);
  expect(page()).toBe('OrderHistory');
});

test('without a name there is nothing to ask, and nothing in the way', async () => {
  openForm({ merchant: { id: 3, name: ' ' } });
  await pass(10);
  expect(page()).toBe('OrderHistory');
});
