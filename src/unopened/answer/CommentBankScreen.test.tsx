/*
 * Takes the answer page through picking, uploading, failing and posting, with a real navigator and
 * store but a faked network, gallery and file system. A test first calls `open`, which decides how
 * the backend answers and returns a reader for the answers sent; `pick`, `write` and `press` then
 * act as the person would. Photos are uploaded as soon as they are picked, so upload replies must
 * be queued in `nextReplies` before `pick`. The store and the file lists outlive a test and are
 * reset before each one.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { RouteParams } from '@/core/navigation/routeParams';
import type { ScreenTable } from '@/core/navigation/screens';
import { settle } from '@/core/net/settle';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { readFeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { expectPosts, postOf } from '@/feed/postRecords';
import { deletedFiles, nextReplies, sentFiles } from '@/platform/files/filesInMemory';
import { openGallery } from '@/platform/mediaPicker/mediaPicker';

import { unopenedScreens } from '../routes';

// The page gets the same in-memory module that is imported above, so the test can queue its
// replies and read what was sent and deleted.
jest.mock('expo-file-system', () => jest.requireActual('@/platform/files/filesInMemory'));
jest.mock('@/platform/mediaPicker/mediaPicker', () => ({ openGallery: jest.fn() }));
// Compression hands the path back unchanged, so the file names expected below stay the picked
// ones.
jest.mock('@/platform/mediaPicker/compress', () => ({
  compress: async ({ path }: { path: string }) => path,
}));

const Stack = createNativeStackNavigator();
const screens: ScreenTable = unopenedScreens;
const navigation = createNavigationContainerRef<Pick<RouteParams, 'CommentBank'>>();
/**
 * The long timeout leaves room for slow rendering and for uploads to finish.
 */
const button = (name: string) => screen.findByRole('button', { name }, { timeout: 10_000 });
/**
 * fireEvent doesn't wait for promises that a press starts, hence the wait after it.
 */
const press = async (name: string) => {
  fireEvent.press(await button(name));
  await settle();
};

/**
 * The default size is the largest one accepted; the second test refuses a file with one byte more.
 */
const photo = (name: string, size = 25_000_000) => ({
  path: `file:///cache/${name}`,
  mime: 'image/jpeg',
  size,
});
/**
 * The gallery's answer holds for one call, so it has to be set before the button that opens the
 * gallery is pressed.
 */
const pick = async (...files: object[]) => {
  jest.mocked(openGallery).mockResolvedValueOnce(files as never);
  await press('Add media');
  await press('Gallery');
};

/** Opens the page by its name. `answer` speaks for the answer itself. */
async function open(answer: (request: SentRequest) => Answer) {
  // The order of these cases matters. Signed addresses and the person's own comments are answered
  // first, then any other read fails with 500, and just what is left reaches `answer`. The
  // question therefore has to be in the store already.
  const requests = answerRequests((request) => {
    if (request.path.endsWith('signed_urls')) {
      const { media_files: names } = request.body as { media_files: string[] };
      const signed = names.map((name) => ({ presigned_url: `https://store/7-${name}?sign=1` }));
      return { status: 200, body: { presigned_urls: signed } };
    }
    // The person hasn't said anything so far.
    if (request.path === 'v1/feed/profiles/7/comments') return { status: 200, body: {} };
    return request.method === 'get' ? { status: 500 } : answer(request);
  });
  // The empty Question screen lies underneath, so the page has somewhere to go back to and the
  // route's name tells whether it has closed.
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Question">{() => null}</Stack.Screen>
          <Stack.Screen name="CommentBank" component={screens.CommentBank!} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => navigation.navigate('CommentBank', { slug: 'cake' }));
  // Its code is compiled first.
  await screen.findByText('Who bakes?', undefined, { timeout: 20_000 });
  // A function rather than a list, so each call counts what has been sent up to that moment. The
  // exact path leaves out the reading of the person's own comments.
  return () => requests.filter(({ path }) => path === 'v1/feed/comments').map(({ body }) => body);
}

const write = (text: string) =>
  fireEvent.changeText(screen.getByLabelText(/^Type your comment here/), text);

beforeEach(() => {
  endSession();
  // The arrays are emptied in place, because the faked file system writes to these same objects.
  sentFiles.length = 0;
  deletedFiles.length = 0;
  nextReplies.length = 0;
  store.dispatch(setUserProfile({ id: 7, profile_completed: true } as never));
  const question = { id: 4, slug: 'cake', post_type: 'question', title: 'Who bakes?' };
  // The question starts with three comments, so that one successful answer shows as four.
  expectPosts()([readFeedPost({ ...question, total_comments: 3 })!]);
});

test('an answer goes out with what it names and its photos, and stays when it fails', async () => {
  // The replies are used up in order: the first attempt to post fails, the second succeeds.
  const answers: Answer[] = [{ status: 500 }, { status: 200, body: { id: 9, body: 'There' } }];
  const sent = await open(() => answers.shift()!);
  nextReplies.push(200, 200);
  await pick(photo('a.jpg'), photo('b.jpg'));
  await screen.findAllByRole('button', { name: 'Remove photo' }, { timeout: 10_000 });

  write('See www.cake.in or @[Ovenly](12) ');
  await press('POST COMMENT');
  await waitFor(() => expect(sent()).toHaveLength(1), { timeout: 10_000 });
  // The request has gone out by now, but its failure must also be handled before the text is
  // checked.
  await settle();
  expect(screen.getByLabelText(/^Type your comment here/)).toHaveTextContent(/or @Ovenly/);

  await press('POST COMMENT');
  await waitFor(() => expect(navigation.getCurrentRoute()!.name).toBe('Question'), {
    timeout: 3000,
  });
  await settle();
  const stored = (name: string) => ({
    media_name: name,
    media_type: 'image',
    media_url: `https://store/${name}`,
  });
  expect(sent()[1]).toEqual({
    slug: 'cake',
    entity: 'Question',
    entity_id: 'cake',
    body: 'See www.cake.in or <!Restaurant-12>',
    media_data: [stored('7-a.jpg'), stored('7-b.jpg')],
  });
  // Two photos and two attempts to post still make two uploads: a retry reuses what is already
  // stored.
  expect(sentFiles).toHaveLength(2);
  expect(postOf('cake')!.total_comments).toBe(4);
  // The page's own copies, which nobody needs any more.
  expect(deletedFiles).toEqual(['file:///cache/a.jpg', 'file:///cache/b.jpg']);
});

test('a gallery pick with a file too large is refused whole; a photo that fails can be sent again or taken out', async () => {
  await open(() => ({ status: 200 }));
  // One byte over the limit keeps a.jpg out as well, although it would pass alone.
  await pick(photo('a.jpg'), photo('large.jpg', 25_000_001));
  // A check that something is absent passes at once, so the page first gets time to show a photo
  // wrongly accepted.
  await settle(700);
  expect(screen.queryByRole('button', { name: 'Photo' })).toBeNull();

  // The first upload is refused, the repeated one accepted.
  nextReplies.push(403, 200);
  await pick(photo('a.jpg'));
  await press('Send photo again');
  await waitFor(() => expect(screen.queryByLabelText('Send photo again')).toBeNull());
  // Failed uploads count too, so one photo sent twice makes two.
  expect(sentFiles).toHaveLength(2);
  await press('Remove photo');

  // This time the photo is taken out while it is still in its failed state, without another
  // upload.
  nextReplies.push(403);
  await pick(photo('b.jpg'));
  await button('Send photo again');
  await press('Remove photo');
  expect(screen.queryByRole('button', { name: 'Photo' })).toBeNull();
});
