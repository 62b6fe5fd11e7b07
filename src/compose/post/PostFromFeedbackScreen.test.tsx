/*
 * Tests the page that turns feedback on an order into a post, from the draft that the backend
 * offers to the page after publishing. The backend is played by `open`, which answers at once, and
 * faked time moves only through `pass`. The profile in the store decides what the button does:
 * post, complete the profile first, or sign in. The ordinary composer is registered as well, since
 * an unsent draft can turn up there.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { UserProfile } from '@/core/store/types';
import { strings } from '@/core/tables/strings';

import CreatePostScreen from './CreatePostScreen';
import PostFromFeedbackScreen from './PostFromFeedbackScreen';

// Lifted above the imports by Jest, so both pages work with files in memory.
jest.mock('expo-file-system', () => jest.requireActual('@/platform/files/filesInMemory'));

/**
 * Restaurant 99 is missing from `mentions_data` on purpose: a mark without a name must pass
 * through unchanged.
 */
const draft = {
  merchant_data: { id: 12, name: 'Annam' },
  body: 'Loved <!Restaurant-12>, better than <!Restaurant-99>: <!Link-[https://annam.in]>',
  mentions_data: { Restaurant: { 12: { id: 12, name: 'Annam' } } },
  media_data: [{ media_name: 'a.jpg', media_type: 'image', media_url: 'https://store/a.jpg' }],
};
const published = { id: 4, slug: '4-annam', post_type: 'simple_post', body: '' };

/** What the writer has posted. */
let mine: object[] = [];

/** `reply` is the draft, and `publish` speaks for the post. */
function open(reply: Answer, publish = (): Answer => ({ status: 200, body: published })) {
  // Anything posted gets `publish`. Of the reads, a path that ends in `/posts` gives the writer's
  // own posts and the others give the draft.
  const requests = answerRequests(({ method, path }) => {
    if (method === 'post') return publish();
    return path.endsWith('/posts') ? { status: 200, body: { posts: mine } } : reply;
  });
  renderScreen(
    {
      Home: null,
      PostFromFeedback: PostFromFeedbackScreen,
      CompleteProfile: null,
      HorizontalFeed: null,
      Auth: null,
      CreatePost: CreatePostScreen,
      PostSharedScreen: null,
    },
    'PostFromFeedback',
    { orderReviewId: 5, ratingId: 'liked' },
  );
  // A function, so that each call sees what has been posted up to then.
  return () => requests.filter(({ method }) => method === 'post');
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const field = () => screen.getByLabelText('Type your post here...');
const page = () => navigationRef.getCurrentRoute();
/**
 * Setting the profile is a change that the open page has to notice, so it runs inside `act`.
 */
const showProfile = (isComplete: boolean) =>
  act(
    () =>
      void store.dispatch(setUserProfile({ id: 1, profile_completed: isComplete } as UserProfile)),
  );

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the draft goes out by itself once the profile is complete', async () => {
  showProfile(false);
  const sent = open({ status: 200, body: draft });
  await pass(10);
  // What nobody can name stays as it was stored.
  expect(field()).toHaveTextContent('Loved @Annam, better than <!Restaurant-99>: https://annam.in');

  fireEvent.press(screen.getByRole('button', { name: 'COMPLETE PROFILE TO POST' }));
  await pass(600);
  expect(page()).toMatchObject({
    name: 'CompleteProfile',
    params: { source: 'PostFromFeedback' },
  });
  expect(sent()).toEqual([]);

  // Only coming back with a complete profile sends the draft; no button is pressed again.
  showProfile(true);
  act(() => navigationRef.goBack());
  await pass(10);
  // Only Annam is listed among the mentions, as 99 has no name. The names on the screen have
  // turned back into marks, and the text ends in a space.
  expect(sent()).toMatchObject([
    {
      path: 'v1/feed/posts',
      body: {
        body: `${draft.body} `,
        list_mentions: {
          Restaurant: { 12: { id: '12', name: 'Annam', items: [], type: 'Restaurant' } },
        },
        media_data: draft.media_data,
      },
    },
  ]);
  expect(page()).toMatchObject({
    name: 'HorizontalFeed',
    params: { slug: '4-annam', type: 'simple_post' },
  });
});

test('who has a complete profile posts the draft as changed, at once', async () => {
  showProfile(true);
  const sent = open({ status: 200, body: draft });
  await pass(10);
  // Replaces the whole draft, so the old words must not be sent along.
  fireEvent.changeText(field(), 'Crisp');
  fireEvent.press(screen.getByRole('button', { name: strings.btnPostOnFeed.toUpperCase() }));
  await pass(600);
  expect(sent()).toMatchObject([{ path: 'v1/feed/posts', body: { body: 'Crisp ' } }]);
  expect(page()?.name).toBe('HorizontalFeed');
});

test('a post whose reply was lost behind its writer is known to the other page for posts, too', async () => {
  showProfile(true);
  // The post gets no reply, so the app can't know whether it arrived.
  const sent = open({ status: 200, body: draft }, () => 'timeout');
  await pass(10);
  fireEvent.press(screen.getByRole('button', { name: strings.btnPostOnFeed.toUpperCase() }));
  await pass(500);
  act(() => navigationRef.goBack());
  await pass(10);
  // The backend does have it, with the words and the photo of the draft.
  mine = [{ ...draft, id: 4, slug: '4-annam', post_type: 'simple_post' }];

  act(() => navigate('CreatePost'));
  // The text has moved over to the ordinary composer.
  expect(field()).toHaveTextContent(/^Loved @Annam/);
  fireEvent.press(screen.getByRole('button', { name: 'SUBMIT POST' }));
  await pass(600);
  expect(page()).toMatchObject({ name: 'PostSharedScreen', params: { slug: '4-annam' } });
  // Still the one request from the first page: the post was found among the writer's own, so
  // submitting opens it instead of sending it twice.
  expect(sent()).toHaveLength(1);
});

test('a draft waits for who has to sign in again', async () => {
  // With no profile the press leads to the sign-in, and the draft is still in the field on the way
  // back.
  act(() => void store.dispatch(setUserProfile(null)));
  open({ status: 200, body: draft });
  await pass(10);
  fireEvent.press(screen.getByRole('button', { name: strings.btnPostOnFeed.toUpperCase() }));
  await pass(600);
  expect(page()?.name).toBe('Auth');
  act(() => navigationRef.goBack());
  expect(field()).toHaveTextContent(/^Loved @Annam/);
});

test('without a draft people write their own, or skip it', async () => {
  showProfile(true);
  // The draft can't be loaded, which leaves an empty field and a way out instead of an error page.
  open({ status: 500 });
  await pass(10);
  expect(field()).toHaveTextContent('');
  fireEvent.press(screen.getByRole('button', { name: 'SKIP' }));
  expect(page()?.name).toBe('Home');
});
