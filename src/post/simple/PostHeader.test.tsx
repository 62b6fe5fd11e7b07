/*
 * Checks the author line of a post with the app's store, a fake backend, the toasts collected in
 * `said` and a mock in place of opening the profile. `open` clears what the tests share, then
 * stores the viewer and the post before it renders.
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
import { expectPosts, usePost } from '@/feed/postRecords';

import { PostHeader } from './PostHeader';

const said: (string | null)[] = [];
// The listener keeps pushing to this one array, so `open` empties it in place.
toasts.listen(({ message }) => said.push(message));

const openProfile = jest.fn();
const REPORTED = { profileID: 'Post page', followSource: 'Post page', postID: 4 };
/**
 * The `!` holds because `open` stores the post before this is rendered.
 */
const Page = () => (
  <PostHeader profile={usePost('dosa')!} onOpenProfile={openProfile} {...REPORTED} />
);

function open(viewer: object | null) {
  endSession();
  said.length = 0;
  openProfile.mockClear();
  store.dispatch(setUserProfile(viewer as never));
  expectPosts()([
    readFeedPost({
      id: 4,
      slug: 'dosa',
      post_type: 'simple_post',
      user_data: { id: 7, name: 'Asha', username: 'Asha_Eats' },
    })!,
  ]);
  renderScreen({ Feed: Page, Auth: null, CompleteProfile: null });
}

test('a follow shows and is told at once, and goes back when it is refused', async () => {
  // Collects the resolvers, so that a request stays unanswered until the test replies and the
  // state in between can be checked.
  const replies: ((answer: Answer) => void)[] = [];
  answerRequests(() => new Promise((resolve) => replies.push(resolve)));
  open({ id: 9, profile_completed: true });

  fireEvent.press(screen.getByText('Follow'));
  // Nothing has been answered yet: neither the toast nor the label waits for the backend.
  expect(said).toEqual(["You're now following Asha(Asha_Eats)"]);
  expect(screen.getByText('Following')).toBeOnTheScreen();
  await act(async () => {});

  // Refuses the follow, which was the first request sent.
  await act(async () => replies[0]!({ status: 422 }));
  expect(await screen.findByText('Follow')).toBeOnTheScreen();
  expect(said.at(-1)).toBe('Something went wrong.');
});

test.each([
  ['a guest', null, 'Auth'],
  ['somebody with an unfinished profile', { id: 9, profile_completed: false }, 'CompleteProfile'],
])('%s is led on instead', (_, viewer, route) => {
  const requests = answerRequests(() => ({ status: 200 }));
  open(viewer);
  fireEvent.press(screen.getByText('Follow'));
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
  expect(requests).toEqual([]);
});

test('authors see no button, and their name leads to the profile', () => {
  // A string against the post's number 7 must still count as the author.
  open({ id: '7' });
  expect(screen.queryByText('Follow')).toBeNull();
  // The username is stored as `Asha_Eats` and drawn in lower case.
  fireEvent.press(screen.getByText(/@asha_eats/));
  expect(openProfile).toHaveBeenCalledTimes(1);
});
