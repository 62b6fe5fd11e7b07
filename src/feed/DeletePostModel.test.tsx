/*
 * Opens the sheet on a stack of routes, presses its button and then compares up to three things:
 * the routes that are left, the words of the toasts and the record of the post. Time is faked, as
 * toasts and the removal of the record may come well after the reply. The stored post is the same
 * throughout; the stack, the session and the backend's answer differ.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import type { ScreenProps } from '@/core/navigation/screens';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { personIs } from '@/core/session/person';
import { endSession } from '@/core/session/sessionEnd';
import { readFeedPost } from '@/core/store/socialTypes';
import { strings } from '@/core/tables/strings';
import { toasts } from '@/core/util/toast';

import { DeletePostModel } from './DeletePostModel';
import { expectPosts, postOf } from './postRecords';

/**
 * The space and the ampersand must be escaped in the path of the request, while the record is
 * found by the plain slug.
 */
const SLUG = '7-dosa & more';
const said: (string | null)[] = [];
// Listens once for all tests, so `said` has to be emptied in place before each of them and not
// replaced.
toasts.listen(({ message }) => said.push(message));

beforeEach(() => {
  endSession();
  jest.useFakeTimers();
  said.length = 0;
});
afterEach(() => jest.useRealTimers());

/**
 * Two steps, so that React has rendered what the first one brought before the second runs the
 * timers that follow, such as the toast 500 ms after a deletion.
 */
const pass = async (ms: number) => {
  await act(() => jest.advanceTimersByTimeAsync(10));
  await act(() => jest.advanceTimersByTimeAsync(ms));
};

/** A page of the post, above these screens. */
function openPage(isFromProfile?: boolean, ...below: ('Feed' | 'OwnProfile')[]): void {
  expectPosts()([readFeedPost({ id: 7, slug: SLUG, post_type: 'simple_post' })!]);
  const Page = ({ navigation }: ScreenProps<'PostDetails'>) => {
    const [isOpen, setIsOpen] = useState(true);
    return (
      <DeletePostModel
        isShowModal={isOpen}
        slug={SLUG}
        isFromProfile={isFromProfile}
        navigation={navigation}
        onRequestClose={setIsOpen}
      />
    );
  };
  renderScreen({ Home: null, Feed: null, OwnProfile: null, PostDetails: Page });
  for (const name of below) act(() => navigate(name));
  act(() => navigate('PostDetails', { slug: SLUG }));
}

const press = () => fireEvent.press(screen.getByRole('button', { name: 'YES, DELETE POST' }));
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

// With Feed below and no parameter the stack is cut back to Feed, so OwnProfile goes as well. The
// other two cases take one step back: in the second no Feed lies below, and in the third
// `isFromProfile` has a value, for which false is enough.
test.each([
  ['opened from the feed', undefined, ['Feed', 'OwnProfile'], ['Home', 'Feed']],
  ['found elsewhere', undefined, ['OwnProfile'], ['Home', 'OwnProfile']],
  ['just made', false, ['OwnProfile'], ['Home', 'OwnProfile']],
] as const)('deleting a post that was %s', async (_, isFromProfile, below, left) => {
  const requests = answerRequests(() => ({ status: 200, body: { message: 'It is gone.' } }));
  openPage(isFromProfile, ...below);
  press();
  // Comes while the first deletion is still running, and must not send another.
  press();
  await pass(2000);
  expect(requests.map(({ method, path }) => [method, path])).toEqual([
    ['delete', 'v1/feed/posts/7-dosa%20%26%20more'],
  ]);
  expect([routes(), said, postOf(SLUG)]).toEqual([left, ['It is gone.'], undefined]);
});

test('a post whose first deletion got no reply is deleted, and nobody reads of a failure', async () => {
  answerRequests(() => ({ status: 404, body: { message: 'This post was not found.' } }));
  openPage(undefined, 'Feed');
  press();
  await pass(2000);
  expect([routes(), said, postOf(SLUG)]).toEqual([
    ['Home', 'Feed'],
    ['It was deleted.'],
    undefined,
  ]);
});

test('a post that is hidden from guests isn’t deleted by who was signed out over it', async () => {
  personIs(7);
  endSession('rejected');
  answerRequests(() => ({ status: 404, body: { message: 'This post was not found.' } }));
  openPage(undefined, 'Feed');
  press();
  await pass(2000);
  // The same 404 as in the test before, but after a sign-out it doesn't prove that the post is
  // gone, so the record stays.
  expect([said, postOf(SLUG)?.id]).toEqual([[strings.msgSignedOut], 7]);
});

test('who has closed the question meanwhile stays with the post until they leave, and is told', async () => {
  // Replaced by the resolver when the request goes out, so time has to pass before the test can
  // call it.
  let answer = (_: Answer): void => {};
  answerRequests(() => new Promise((resolve) => (answer = resolve)));
  openPage(undefined, 'Feed');
  press();
  await pass(10);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  answer({ status: 200, body: { message: 'It is gone.' } });
  await pass(2000);
  // Closing stops the navigation but not the deletion or its toast. The record stays as long as
  // the page is open, and goes after `goBack`.
  expect([routes(), said, postOf(SLUG)?.id]).toEqual([
    ['Home', 'Feed', 'PostDetails'],
    ['It is gone.'],
    7,
  ]);
  act(() => navigationRef.goBack());
  await pass(2000);
  expect(postOf(SLUG)).toBeUndefined();
});

test.each<[string, Answer, string[], boolean]>([
  ['refused', { status: 403, body: { message: 'Not yours.' } }, ['Not yours.'], false],
  [
    'lost on the way',
    'offline',
    ['No connection. Please check your internet and try again.'],
    true,
  ],
])('a deletion that is %s leaves the post', async (_, answer, words, staysOpen) => {
  answerRequests(({ method }) => (method === 'delete' ? answer : { status: 500 }));
  openPage();
  press();
  await pass(60_000);
  expect([routes(), said, postOf(SLUG)?.id]).toEqual([['Home', 'PostDetails'], words, 7]);
  expect(screen.queryByText('Delete post?') !== null).toBe(staysOpen);
});
