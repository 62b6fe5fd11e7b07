import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { setPostSelectedMedia } from '@/core/store/feedSlice';
import { readFeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';
import { eventBus } from '@/core/util/eventBus';
import { toasts } from '@/core/util/toast';
import { expectPosts, postOf } from '@/feed/postRecords';
import { nextReplies } from '@/platform/files/filesInMemory';

import CreatePostScreen from './CreatePostScreen';

jest.mock('expo-file-system', () => jest.requireActual('@/platform/files/filesInMemory'));

const post = (more: object = {}) => ({
  id: 4,
  slug: '4-dosa',
  post_type: 'simple_post',
  body: 'Dosa at <!Restaurant-12>, <!Tag-7>: <!Link-[https://dosa.in]> ',
  mentions_data: {
    Restaurant: { 12: { id: 12, name: 'Annam', type: 'Restaurant' } },
    Tag: { 7: { id: 7, name: 'brunch' } },
  },
  media_data: [{ media_name: 'a.jpg', media_type: 'image', media_url: 'https://store/a.jpg' }],
  ...more,
});

// What the dialogs of phones end in.
const ask: jest.SpyInstance = jest
  .spyOn(jest.requireActual('react-native').Alert, 'alert')
  .mockImplementation();
const told: unknown[] = [];
toasts.listen(({ message }) => told.push(message));
const created: string[] = [];
eventBus.on('postCreated', (slug) => created.push(slug));

/** The composer over the feed. The post waits for `reply`. */
function open(params?: { isEditPost: true; slug: string }) {
  let reply: (answer: Answer) => void;
  const requests = answerRequests(() => new Promise((resolve) => (reply = resolve)));
  renderScreen(
    {
      Feed: null,
      CreatePost: CreatePostScreen,
      MyWebView: null,
      PostSharedScreen: null,
      Auth: null,
    },
    'CreatePost',
    params,
  );
  const answer = async (given: Answer) => {
    await act(async () => reply(given));
    await pass(10);
  };
  return { requests, answer };
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const field = () => screen.getByLabelText('Type your post here...');
const page = () => navigationRef.getCurrentRoute();
const media = () => store.getState().feedReducer.postSelectedMedia;
const submit = async () => {
  fireEvent.press(screen.getByRole('button', { name: 'SUBMIT POST' }));
  await pass(600);
};

beforeEach(() => {
  jest.useFakeTimers();
  endSession();
  created.length = 0;
  store.dispatch(setUserProfile({ id: 7, profile_completed: true } as never));
});
afterEach(() => jest.useRealTimers());

test('a post is changed as people read it, and saved as it is stored', async () => {
  expectPosts()([readFeedPost(post())!]);
  const { requests, answer } = open({ isEditPost: true, slug: '4-dosa' });
  expect(field()).toHaveTextContent('Dosa at @Annam, #brunch: https://dosa.in');
  expect(media()).toMatchObject([{ fileName: 'a.jpg', url: 'https://store/a.jpg' }]);
  fireEvent.changeText(field(), 'Dosa at @Annam, #brunch: https://dosa.in Crisp');

  await submit();
  expect(requests).toMatchObject([
    {
      method: 'put',
      path: 'v1/feed/posts/4-dosa',
      body: {
        post_type: 'simple_post',
        body: 'Dosa at <!Restaurant-12>, <!Tag-7>: <!Link-[https://dosa.in]> Crisp ',
        media_data: post().media_data,
        tag_names: [],
        is_public: true,
      },
    },
  ]);
  await answer({ status: 200, body: post({ body: 'Crisp' }) });
  expect(page()).toMatchObject({ name: 'PostSharedScreen', params: { slug: '4-dosa' } });
  expect(postOf('4-dosa')?.body).toBe('Crisp');
  expect(created).toEqual([]);
  expect(media()).toEqual([]);
});

test('a refused post stays as it was written, and goes out once', async () => {
  const { requests, answer } = open();
  await submit();
  expect(requests).toEqual([]);
  fireEvent.changeText(field(), 'Dosa');
  await submit();
  await answer('offline');
  expect(field()).toHaveTextContent('Dosa');
  expect(told.splice(0)).toEqual(['No connection. Please check your internet and try again.']);

  await submit();
  await submit();
  // It may have arrived all the same.
  const mine = 'v1/feed/profiles/7/posts';
  await answer({ status: 200, body: { posts: [post({ slug: 'old' })] } });
  await answer({ status: 200, body: post({ slug: 'new' }) });
  expect(requests.map(({ path }) => path)).toEqual(['v1/feed/posts', mine, 'v1/feed/posts']);
  expect(created).toEqual(['new']);
  expect(page()).toMatchObject({ name: 'PostSharedScreen', params: { slug: 'new' } });
  act(() => navigationRef.goBack());
  expect(page()?.name).toBe('Feed');
});

test('a post isn’t there twice because the reply to it was lost', async () => {
  const { requests, answer } = open();
  fireEvent.changeText(field(), 'Dosa');
  await submit();
  await answer('timeout');
  told.length = 0;
  await submit();
  await answer({
    status: 200,
    body: { posts: [post({ slug: 'arrived', body: 'Dosa', media_data: [] })] },
  });
  expect(page()).toMatchObject({ name: 'PostSharedScreen', params: { slug: 'arrived' } });
  expect(requests.filter(({ method }) => method === 'post')).toHaveLength(1);
  expect(created).toEqual(['arrived']);
});

test('a post waits for its photos', async () => {
  const { requests, answer } = open();
  const photo = { fileName: 'a.jpg', path: 'file:///cache/a.jpg', type: 'image' as const };
  act(() => void store.dispatch(setPostSelectedMedia([photo])));
  fireEvent.changeText(field(), 'Dosa');
  await submit();
  await answer('offline');
  await pass(600);
  expect(told.splice(0)).toEqual([strings.lblSomethingWent]);
  expect(requests.map(({ path }) => path)).toEqual(['v1/feed/medias/signed_urls']);
  expect(media()).toMatchObject([photo]);

  await submit();
  nextReplies.push(200);
  const address = 'https://store/a.jpg';
  await answer({
    status: 200,
    body: { presigned_urls: [{ presigned_url: `${address}?signature=1` }] },
  });
  await pass(600);
  expect(requests.at(-1)).toMatchObject({
    path: 'v1/feed/posts',
    body: { media_data: [{ media_name: 'a.jpg', media_type: 'image', media_url: address }] },
  });
});

test('a session that runs out over the writing leads to the sign-in, and the text waits', async () => {
  const { requests, answer } = open();
  fireEvent.changeText(field(), 'Dosa');
  await submit();
  store.dispatch(setUserProfile(null));
  await answer({ status: 401 });
  expect(page()?.name).toBe('Auth');
  act(() => navigationRef.goBack());
  expect(field()).toHaveTextContent('Dosa');
  await submit();
  expect([page()?.name, requests.length]).toEqual(['Auth', 1]);
});

test('a post whose reply can’t be read is there, and isn’t offered for a second time', async () => {
  const { answer } = open();
  fireEvent.changeText(field(), 'Dosa');
  await submit();
  await answer({ status: 200, body: { id: null } });
  expect(page()?.name).toBe('Feed');
});

test('a change whose reply can’t be read is shown as the backend has it', async () => {
  expectPosts()([readFeedPost(post())!]);
  const { answer } = open({ isEditPost: true, slug: '4-dosa' });
  await submit();
  await answer({ status: 200, body: { id: null } });
  expect(page()).toMatchObject({ name: 'PostSharedScreen', params: { slug: '4-dosa' } });
});

test('who goes back before the post was sent takes it along', async () => {
  const { requests } = open();
  fireEvent.changeText(field(), 'Dosa');
  fireEvent.press(screen.getByRole('button', { name: 'SUBMIT POST' }));
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  const [, , buttons] = ask.mock.lastCall!;
  act(() => buttons.at(-1).onPress());
  await pass(1000);
  expect(page()?.name).toBe('Feed');
  expect(requests).toEqual([]);
});

test('a post that fails after its writer has left is there when they write again', async () => {
  const { requests, answer } = open();
  const photo = { fileName: 'a.jpg', type: 'image' as const, url: 'https://store/a.jpg' };
  act(() => void store.dispatch(setPostSelectedMedia([photo])));
  fireEvent.changeText(field(), 'Dosa');
  await submit();
  act(() => navigationRef.goBack());
  expect(page()?.name).toBe('Feed');
  told.length = 0;
  await answer({ status: 500 });
  expect(told).toEqual([expect.stringContaining('could not be sent')]);

  act(() => navigate('CreatePost'));
  expect(field()).toHaveTextContent('Dosa');
  expect(media()).toEqual([photo]);
  await submit();
  await answer({ status: 200, body: { posts: [] } });
  await answer({ status: 200, body: post({ slug: 'new' }) });
  expect(requests.at(-1)!.body).toEqual(requests[0]!.body);

  act(() => navigationRef.goBack());
  act(() => navigate('CreatePost'));
  expect(field()).toHaveTextContent('');
});

test('a late reply moves nobody who has gone on, and the page goes once it is in front', async () => {
  const { answer } = open();
  fireEvent.changeText(field(), 'Dosa');
  await submit();
  act(() => navigate('MyWebView', { url: 'https://rules' }));
  await answer({ status: 200, body: post({ slug: 'new' }) });
  expect(page()?.name).toBe('MyWebView');
  act(() => navigationRef.goBack());
  await pass(10);
  expect(page()?.name).toBe('PostSharedScreen');
});

test('five files are enough, until one is taken out', () => {
  open();
  const files = ['a', 'b', 'c', 'd', 'e'].map((name) => ({
    fileName: name,
    path: `file:///cache/${name}`,
    type: 'image' as const,
  }));
  act(() => void store.dispatch(setPostSelectedMedia(files)));
  const add = () => screen.getByRole('button', { name: 'Add photos and videos' });
  expect(add()).toBeDisabled();
  fireEvent.press(screen.getByRole('button', { name: 'Remove photo 1' }));
  expect(add()).toBeEnabled();
  expect(media().map(({ fileName }) => fileName)).toEqual(['b', 'c', 'd', 'e']);
});
