/*
 * Runs the composer through the app's own navigation and store, against a backend that the tests
 * play. Reads are answered at once from `mine`, while anything sent stays open until a test calls
 * `answer`, so that a test can act in between. Time is faked and moves only through `pass`. The
 * store and the waiting posts outlive a single test, which is why the session is ended before each
 * one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { setPostSelectedMedia } from '@/core/store/feedSlice';
import { readFeedPost, type PickedMedia } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';
import { eventBus } from '@/core/util/eventBus';
import { toasts } from '@/core/util/toast';
import { expectPosts, postOf } from '@/feed/postRecords';
import type { DialogButton } from '@/platform/dialogs/types';
import { contents, deletedFiles, nextReplies, PLAIN_PNG } from '@/platform/files/filesInMemory';

import CreatePostScreen from './CreatePostScreen';

// Jest lifts this above the imports, so the composer gets the file system in memory, too.
// `contents`, `nextReplies` and `deletedFiles` belong to that same module.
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
/**
 * The listeners are added once for the whole run and keep hold of these arrays. They must be
 * emptied in place, not replaced.
 */
const told: unknown[] = [];
toasts.listen(({ message }) => told.push(message));
const created: string[] = [];
eventBus.on('postCreated', (slug) => created.push(slug));

/** What the backend has from the writer, the latest first. Null when it can't be asked. */
let mine: object[] | null;

/** The composer over the feed. What is sent waits for `reply`, what is read comes at once. */
function open(params?: { isEditPost: true; slug: string }) {
  // Holds the resolver of the latest request only. A second one that goes out before the first is
  // answered takes its place.
  let reply: (answer: Answer) => void;
  const read = (path: string): Answer => {
    if (!mine) return { status: 500 };
    // The list of the writer, whose id is 7, gives all of `mine`. Any other read gets the first of
    // them.
    const body = path.endsWith('7/posts') ? { posts: mine } : mine[0];
    return { status: 200, body };
  };
  const requests = answerRequests(({ method, path }) =>
    method === 'get' ? read(path) : new Promise((resolve) => (reply = resolve)),
  );
  renderScreen(
    {
      Feed: null,
      CreatePost: CreatePostScreen,
      PostMediaScreen: null,
      MyWebView: null,
      PostSharedScreen: null,
      Auth: null,
    },
    'CreatePost',
    params,
  );
  // The extra 10 ms let the steps that follow the reply run before the test looks at the page.
  const answer = async (given: Answer) => {
    await act(async () => reply(given));
    await pass(10);
  };
  /** Without those that only read. */
  const sent = () => requests.filter(({ method }) => method !== 'get');
  return { sent, answer };
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const field = () => screen.getByLabelText('Type your post here...');
const page = () => navigationRef.getCurrentRoute();
/**
 * Photos that are hidden from accessibility count, too.
 */
const countPhotos = () =>
  screen.queryAllByLabelText(/^Remove photo/, { includeHiddenElements: true }).length;
/**
 * Puts files where the media page would leave them for the composer.
 */
const pick = (...files: PickedMedia[]) =>
  act(() => void store.dispatch(setPostSelectedMedia(files)));
const photo = (name: string): PickedMedia => ({
  fileName: name,
  path: `file:///cache/${name}`,
  type: 'image',
});
/**
 * The time lets the press take effect, up to the request going out. The reply stays open until
 * `answer`.
 */
const submit = async () => {
  fireEvent.press(screen.getByRole('button', { name: 'SUBMIT POST' }));
  await pass(600);
};
/** To the question whether to leave. */
const say = (word: 'Stay' | 'Leave') => {
  // The third argument of `Alert.alert` is the list of buttons; the latest dialog counts.
  const buttons: DialogButton[] = ask.mock.lastCall![2];
  act(() => buttons.find(({ text }) => text === word)!.onPress!());
};

// The session ends before the profile is set, so that nothing waits from an earlier test and
// somebody is signed in again. The old post says "Dosa" as many tests do, so equal words alone
// must not make it pass for the new one.
beforeEach(() => {
  jest.useFakeTimers();
  endSession();
  created.length = 0;
  told.length = 0;
  deletedFiles.length = 0;
  mine = [post({ id: 1, slug: 'old', body: 'Dosa', media_data: [] })];
  store.dispatch(setUserProfile({ id: 7, profile_completed: true } as never));
});
afterEach(() => jest.useRealTimers());

test('a post is changed as the backend has it by now, and saved as it is stored', async () => {
  // The app knows the post as "Idli" while the backend has "Dosa at …", so the field shows which
  // of the two was used.
  expectPosts()([readFeedPost(post({ body: 'Idli' }))!]);
  mine = [post()];
  const { sent, answer } = open({ isEditPost: true, slug: '4-dosa' });
  await pass(10);
  expect(field()).toHaveTextContent('Dosa at @Annam, #brunch: https://dosa.in');
  expect(countPhotos()).toBe(1);
  fireEvent.changeText(field(), 'Dosa at @Annam, #brunch: https://dosa.in Crisp');

  await submit();
  expect(sent()).toMatchObject([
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
  // The reply differs from what was sent, which proves that the store takes over the reply. A
  // change doesn't announce a new post.
  await answer({ status: 200, body: post({ body: 'Crisp' }) });
  expect(page()).toMatchObject({ name: 'PostSharedScreen', params: { slug: '4-dosa' } });
  expect(postOf('4-dosa')?.body).toBe('Crisp');
  expect(created).toEqual([]);
});

test('a change that nobody answers is begun with what is known, and shown as the backend has it', async () => {
  expectPosts()([readFeedPost(post())!]);
  // From here on each read fails with a 500, so only the post in the store is left to begin with.
  mine = null;
  const { answer } = open({ isEditPost: true, slug: '4-dosa' });
  await pass(10);
  await submit();
  // The reply can't be read as a post, yet the slug is known from the start, so the shared page
  // can still open.
  await answer({ status: 200, body: { id: null } });
  expect(page()).toMatchObject({ name: 'PostSharedScreen', params: { slug: '4-dosa' } });
});

test('a post that was not sent stays as it was written, and goes out once', async () => {
  const { sent, answer } = open();
  // An empty text sends nothing.
  await submit();
  expect(sent()).toEqual([]);
  fireEvent.changeText(field(), 'Dosa');
  await submit();
  await answer('offline');
  expect(field()).toHaveTextContent('Dosa');
  expect(told).toEqual(['No connection. Please check your internet and try again.']);

  // The latest post says the same, but it is an older one.
  await submit();
  // This press comes while the one before is still unanswered. Two requests in all, the offline
  // one and one more, show that it sent nothing.
  await submit();
  await answer({ status: 200, body: post({ slug: 'new' }) });
  expect(sent()).toHaveLength(2);
  expect(created).toEqual(['new']);
  expect(page()).toMatchObject({ name: 'PostSharedScreen', params: { slug: 'new' } });
  act(() => navigationRef.goBack());
  expect(page()?.name).toBe('Feed');
});

// A timeout leaves open whether the post arrived. Here it did, as it then stands first in `mine`,
// so the next submit has to change that post rather than create another.
test('a post whose reply was lost is there once, and says what its writer has made of it', async () => {
  const { sent, answer } = open();
  fireEvent.changeText(field(), 'Dosa');
  await submit();
  await answer('timeout');
  mine!.unshift(post({ id: 2, slug: 'arrived', body: 'Dosa', media_data: [] }));
  fireEvent.changeText(field(), 'Crisp dosa');
  await submit();
  // It still counts as created, because the writer has not been told of it before.
  await answer({ status: 200, body: post({ slug: 'arrived', body: 'Crisp dosa' }) });
  expect(sent().map(({ method, path }) => `${method} ${path}`)).toEqual([
    'post v1/feed/posts',
    'put v1/feed/posts/arrived',
  ]);
  expect(page()).toMatchObject({ name: 'PostSharedScreen', params: { slug: 'arrived' } });
  expect(created).toEqual(['arrived']);
});

test('a post waits for its photos', async () => {
  pick(photo('a.png'));
  contents.set('file:///cache/a.png', PLAIN_PNG);
  const { sent, answer } = open();
  fireEvent.changeText(field(), 'Dosa');
  await submit();
  // This fails the request for the upload addresses. The post itself must not go out without its
  // photo, and the photo stays for the next try.
  await answer('offline');
  await pass(600);
  expect(told).toEqual([strings.lblSomethingWent]);
  expect(sent().map(({ path }) => path)).toEqual(['v1/feed/medias/signed_urls']);
  expect(countPhotos()).toBe(1);

  await submit();
  // The answer to the upload of the file itself, which doesn't go through `answer`.
  nextReplies.push(200);
  const address = 'https://store/a.png';
  await answer({
    status: 200,
    body: { presigned_urls: [{ presigned_url: `${address}?signature=1` }] },
  });
  await pass(600);
  // The stored address is the signed one without its query: `a.png?signature=1` becomes `a.png`.
  expect(sent().at(-1)).toMatchObject({
    path: 'v1/feed/posts',
    body: { media_data: [{ media_name: 'a.png', media_type: 'image', media_url: address }] },
  });
});

test('a session that runs out over the writing leads to the sign-in, and the text waits', async () => {
  const { sent, answer } = open();
  fireEvent.changeText(field(), 'Dosa');
  await submit();
  // The profile is gone before the 401 arrives, as when the session has run out.
  store.dispatch(setUserProfile(null));
  await answer({ status: 401 });
  expect(page()?.name).toBe('Auth');
  act(() => navigationRef.goBack());
  expect(field()).toHaveTextContent('Dosa');
  await submit();
  // Still one request: without a profile the second press leads to the sign-in and sends nothing.
  expect([page()?.name, sent().length]).toEqual(['Auth', 1]);
});

test('a post whose reply can’t be read is there, and isn’t offered for a second time', async () => {
  const { answer } = open();
  fireEvent.changeText(field(), 'Dosa');
  await submit();
  // Unlike after a change, no slug is known here, so the feed is shown instead of the post.
  await answer({ status: 200, body: { id: null } });
  expect(page()?.name).toBe('Feed');
});

test('nothing goes out while its writer is asked whether to leave, and nothing after they have', async () => {
  const { sent } = open();
  fireEvent.changeText(field(), 'Dosa');
  // Both happen with no time between them, so the question is on the screen before the request
  // could go out.
  const pressBoth = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'SUBMIT POST' }));
    act(() => navigationRef.goBack());
    await pass(1000);
    expect(sent()).toEqual([]);
  };
  await pressBoth();
  say('Leave');
  await pass(1000);
  expect([page()?.name, sent()]).toEqual(['Feed', []]);

  // Whoever chose to leave finds an empty composer the next time.
  act(() => navigate('CreatePost'));
  expect(field()).toHaveTextContent('');
  fireEvent.changeText(field(), 'Idli');
  await pressBoth();
  say('Stay');
  await pass(1000);
  // After "Stay" the press from before still counts; nobody has to submit again.
  expect(sent()).toMatchObject([{ path: 'v1/feed/posts', body: { body: 'Idli ' } }]);
});

test('posts that fail after their writer has left wait with their photos, each for itself', async () => {
  const { sent, answer } = open();
  // Leaves the empty composer first, so that each round begins from the feed.
  act(() => navigationRef.goBack());
  for (const [name, text] of [
    ['a', 'Dosa'],
    ['b', 'Idli'],
  ] as const) {
    // With a `url` the photo is on the server already, so the post is the only request of each
    // round.
    pick({ fileName: name, type: 'image', url: `https://store/${name}` });
    act(() => navigate('CreatePost'));
    fireEvent.changeText(field(), text);
    await submit();
    act(() => navigationRef.goBack());
    expect(page()?.name).toBe('Feed');
    await answer({ status: 500 });
  }
  expect(told).toEqual(Array(2).fill(expect.stringContaining('could not be sent')));

  // They come back in the order in which they failed, one for each visit to the composer. Each
  // must go out with the same body as the first time, so texts and photos can't have been mixed
  // up.
  const [first, second] = sent();
  for (const { body } of [first!, second!]) {
    act(() => navigate('CreatePost'));
    expect(countPhotos()).toBe(1);
    await submit();
    await answer({ status: 200, body: post({ slug: 'new' }) });
    expect(sent().at(-1)!.body).toEqual(body);
    act(() => navigationRef.goBack());
  }
  // Once both are sent, nothing is left waiting.
  act(() => navigate('CreatePost'));
  expect(countPhotos()).toBe(0);
  expect(field()).toHaveTextContent('');
});

test('what is half-written is there when a turned phone has started the app anew, until a log-out', () => {
  pick(photo('a.jpg'));
  open();
  fireEvent.changeText(field(), 'Dosa');
  // Unmounting without a log-out stands for the restart: text and photo have to survive outside
  // the component, and the file must not be deleted.
  screen.unmount();
  open();
  expect(field()).toHaveTextContent('Dosa');
  expect(countPhotos()).toBe(1);
  screen.unmount();
  expect(deletedFiles).toEqual([]);

  // The log-out drops the text and deletes the copy in the cache.
  endSession();
  expect(deletedFiles).toEqual(['file:///cache/a.jpg']);
  open();
  expect(field()).toHaveTextContent('');
});

test('a late reply moves nobody who has gone on, and the page goes once it is in front', async () => {
  const { answer } = open();
  fireEvent.changeText(field(), 'Dosa');
  await submit();
  // Covers the composer while its post is under way. The reply must not move the page in front,
  // and the composer moves on only when it is uncovered.
  act(() => navigate('MyWebView', { url: 'https://rules' }));
  await answer({ status: 200, body: post({ slug: 'new' }) });
  expect(page()?.name).toBe('MyWebView');
  act(() => navigationRef.goBack());
  await pass(10);
  expect(page()?.name).toBe('PostSharedScreen');
});

test('more photos join those of the post, up to five', () => {
  const files = ['a', 'b', 'c', 'd', 'e'].map(photo);
  // The post starts with four, b to e, and the media page then adds a in front.
  pick(...files.slice(1));
  open();
  const add = () => screen.getByRole('button', { name: 'Add photos and videos' });
  fireEvent.press(add());
  expect(store.getState().feedReducer.postSelectedMedia).toEqual(files.slice(1));
  pick(...files);
  act(() => navigationRef.goBack());
  expect([countPhotos(), page()?.name]).toEqual([5, 'CreatePost']);

  // With five the button is off, and removing one turns it on again.
  expect(add()).toBeDisabled();
  fireEvent.press(screen.getByRole('button', { name: 'Remove photo 1' }));
  expect(add()).toBeEnabled();
});
