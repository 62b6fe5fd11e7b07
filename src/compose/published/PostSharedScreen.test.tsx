/*
 * Runs the page against a faked backend, once with an answer and once offline, where only the
 * local post records can supply the post. `open` renders the page and lets the request settle
 * before anything is checked.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { readFeedPost } from '@/core/store/socialTypes';
import { expectPosts } from '@/feed/postRecords';

import PostSharedScreen from './PostSharedScreen';

const SLUG = '7-best dosa';
/**
 * Counts of 1 and 2 cover both the singular and the plural, and the capitals in the username show
 * that it is put in lower case.
 */
const sent = {
  id: 7,
  slug: SLUG,
  post_type: 'simple_post',
  body: 'Best dosa at <!Restaurant-3>',
  mentions_data: {
    Restaurant: {
      3: { id: 3, name: 'Podi & Brass', mentioned_count: 1, is_saved: 0 },
      4: { id: 4, name: 'Dosa Corner', mentioned_count: 2, is_saved: 0 },
    },
  },
  user_data: { id: 7, name: 'Priya', username: 'Priya.Plates', image_url: '' },
};

beforeEach(() => {
  // Drops posts that an earlier test has left in the records, which would otherwise show up in the
  // offline case.
  endSession();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * Advances the fake clock inside `act`, so that pending promises and the state they set are done
 * before the checks.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const route = () => navigationRef.getCurrentRoute()?.name;

async function open() {
  renderScreen({ Feed: null, CreatePost: null, PostSharedScreen }, 'PostSharedScreen', {
    slug: SLUG,
  });
  await settle();
}

test('the post shows with the restaurants that it names, and can be edited', async () => {
  answerRequests(() => ({ status: 200, body: sent }));
  await open();
  expect(screen.getByText('@priya.plates')).toBeTruthy();
  expect(screen.getByText('1 mention')).toBeTruthy();
  expect(screen.getByText('2 mentions')).toBeTruthy();

  fireEvent.press(screen.getByRole('button', { name: 'Edit post' }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'CreatePost',
    params: { isEditPost: true, slug: SLUG },
  });
});

test('without an answer only a post that the composer has brought along is shown', async () => {
  answerRequests(() => 'offline');
  await open();
  expect(route()).toBe('Feed');
  screen.unmount();

  // Does what `publishPost` does after sending: puts the post in the records, so the page needs no
  // answer.
  expectPosts()([readFeedPost(sent)!]);
  await open();
  expect(screen.getByText('1 mention')).toBeTruthy();
  expect(route()).toBe('PostSharedScreen');

  // It goes with the session.
  act(() => endSession());
  // The post vanishes after loading has ended, which sends the page back.
  expect(route()).toBe('Feed');
});
