/*
 * Runs the post page against a fake backend and the app's store. `open` resets the session, stores
 * a viewer and a post, renders the page, waits for its comments and returns the log of requests.
 * The tests then press buttons and look at the post's record, the current route, the log or the
 * tracked events.
 */
import { useIsFocused } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { isFollowed } from '@/core/marks/marks';
import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { readFeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { expectPosts, postOf } from '@/feed/postRecords';
import { mixpanel } from '@/platform/services/mixpanel';

import type { HorizontalFeedParams } from '../types';
import PostDetails from './PostDetails';

/**
 * The author of the post and, when passed as `viewer`, the author looking at her own post.
 */
const ASHA = { id: 7, name: 'Asha', username: 'asha' };
const comment = { id: 1, body: 'Can confirm.', user_data: { id: 8, name: 'Ravi' } };

interface Opened {
  /** Among the posts that one swipes through. */
  position?: number;
  /**
   * Null is a guest. Left out, it is person 9, who has a finished profile and isn't the author.
   */
  viewer?: object | null;
  /**
   * Spread over the default post, so a test names just the fields that matter to it.
   */
  post?: object;
  params?: Partial<HorizontalFeedParams>;
  comments?: object[];
  answer?: (request: SentRequest) => Answer;
}

/** Opens a post of Asha's; `answer` speaks for everything but its comments. */
async function open({
  position = 0,
  viewer = { id: 9, profile_completed: true },
  post = {},
  params = {},
  comments = [comment],
  answer = () => ({ status: 200, body: {} }),
}: Opened = {}) {
  // Comes before the viewer and the post are stored, so that it ends what an earlier test left and
  // not what this one sets up.
  endSession();
  store.dispatch(setUserProfile(viewer as never));
  // The record has to exist before the page is rendered: `PostDetails` draws nothing for a slug
  // without one.
  expectPosts()([
    readFeedPost({
      id: 4,
      slug: 'dosa',
      post_type: 'simple_post',
      body: 'Crisp!',
      user_data: ASHA,
      total_likes: 3,
      ...post,
    })!,
  ]);
  const requests = answerRequests((request) =>
    request.method === 'get' && request.path.endsWith('/comments')
      ? { status: 200, body: { comments, has_next_page: false } }
      : answer(request),
  );
  const Page = () => (
    <PostDetails
      slug="dosa"
      params={{ type: 'simple_post', slug: 'dosa', ...params }}
      position={position}
      isVisible={useIsFocused()}
      turnPage={() => {}}
    />
  );
  // The screens besides `Feed` are mere destinations, there so that the current route can be
  // checked by name.
  renderScreen({
    Feed: Page,
    Auth: null,
    CompleteProfile: null,
    CreatePost: null,
  });
  // Presses should come after loading, so this waits for the first comment or, with none, for the
  // empty state's text.
  await screen.findByText(comments.length > 0 ? 'Can confirm.' : 'It looks lonely out here!');
  return requests;
}

const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  // Lets the promises and state updates that the press has started settle before the test goes on.
  await act(async () => {});
};

test('a like shows at once, and what is refused is undone', async () => {
  // One answer for each request in turn: the like is accepted, the unlike refused, and whatever
  // follows is offline.
  const answers: Answer[] = [{ status: 200 }, { status: 422, body: { message: 'No' } }];
  const requests = await open({ answer: () => answers.shift() ?? 'offline' });
  await press('Like');
  // The 3 likes from `open` and this one make 4.
  await waitFor(() => expect(postOf('dosa')).toMatchObject({ liked_by_user: 1, total_likes: 4 }));
  await press('Like');
  // An empty queue shows that the unlike was sent. Without this wait the next check could pass on
  // the state left by the first like.
  await waitFor(() => expect(answers).toEqual([]));
  await waitFor(() => expect(postOf('dosa')).toMatchObject({ liked_by_user: 1, total_likes: 4 }));
  // The first request is the load of the comments and is left out.
  expect(requests.slice(1).map(({ path }) => path)).toEqual([
    'v1/feed/posts/dosa/like',
    'v1/feed/posts/dosa/unlike',
    // Something may have changed elsewhere.
    'v1/feed/posts/dosa',
  ]);
});

test('a like asks to follow the author, once and if the post wants it', async () => {
  await open({ post: { show_profile_follow_nudge: true } });
  expect(screen.queryByLabelText('Follow for more')).toBeNull();
  await press('Like');
  expect(await screen.findByLabelText('Follow for more')).toBeOnTheScreen();
  await press('Follow Asha');
  expect(screen.queryByLabelText('Follow for more')).toBeNull();
  expect(isFollowed(7)).toBe(true);
  // The record itself now says that the nudge is done, which keeps a later like from asking again.
  expect(postOf('dosa')).toMatchObject({ show_profile_follow_nudge: false });
});

test.each([
  ['guests', null, 'Auth'],
  ['people with an unfinished profile', { id: 9, profile_completed: false }, 'CompleteProfile'],
])('%s are led on when they like', async (_, viewer, route) => {
  const requests = await open({ viewer });
  await press('Like');
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
  // Loading the page may send its GETs, but the like must be stopped before it sends anything.
  expect(requests.filter(({ method }) => method !== 'get')).toEqual([]);
});

test('only its author may edit and delete a post', async () => {
  await open();
  expect(screen.queryByRole('button', { name: 'Delete post' })).toBeNull();
  screen.unmount();

  // The viewer's id is a string here while the post's author has the number 7: the two must still
  // match.
  await open({ viewer: { id: '7' } });
  expect(screen.getByRole('button', { name: 'Delete post' })).toBeOnTheScreen();
  await press('Edit post');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'CreatePost',
    params: { isEditPost: true, slug: 'dosa' },
  });
});

test('a post is offered for sharing once, also when its count is out of date', async () => {
  const bubble = /^Share this post with friends/;
  // The record claims one comment while the loaded list is empty, so the missing bubble shows that
  // the list decides and not the count.
  await open({ viewer: ASHA, post: { total_comments: 1 }, comments: [] });
  expect(screen.queryByText(bubble)).toBeNull();
  screen.unmount();
  await open({ viewer: ASHA });
  expect(await screen.findByText(bubble)).toBeOnTheScreen();
});

// Position 0 is the post that was pressed in the results, so it reports its `cardPosition` of 3; a
// neighbour reports an empty string.
test.each([
  [0, 3],
  [1, ''],
])(
  'number %i of the posts behind a search result reports the place "%s"',
  async (position, place) => {
    // The event is sent while the page opens, so the spy has to be in place first.
    const track = jest.spyOn(mixpanel, 'track');
    await open({ position, params: { isFromFeedSearch: true, cardPosition: 3 } });
    const found = track.mock.calls.filter(([event]) => event === 'Search Option Clicked');
    // Matching against an array of one also demands that the event was sent exactly once.
    expect(found.map(([, sent]) => sent)).toMatchObject([{ Post_card_position: place }]);
    track.mockRestore();
  },
);
