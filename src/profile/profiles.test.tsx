/*
 * Opens one's own profile or that of somebody else on a faked backend and checks what shows after
 * tabs, likes, follows, edits and late replies. `answer` serves a default world of two people, one
 * post and one reply, and a test overrides just the requests it cares about. Many tests hold a
 * reply back as an unresolved promise, act in between, and then let it arrive. Timers are fake, so
 * time moves through `pass`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { showSavedProfile } from '@/auth/session';
import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { setRestaurantAddedInBeenToList } from '@/core/store/homeSlice';
import { readFeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { eventBus } from '@/core/util/eventBus';
import { toasts } from '@/core/util/toast';
import { countFollowing } from '@/feed/follow/countFollowing';
import { toggleFollow } from '@/feed/follow/toggleFollow';
import { expectPosts } from '@/feed/postRecords';

import { fetchOwnProfile } from './fetchOwnProfile';
import OwnProfileScreen from './OwnProfileScreen';
import PublicProfileScreen from './PublicProfileScreen';

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const openTab = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));

/**
 * The person signed in. Her id, 51, is what the faked backend tells the two profiles apart by.
 */
const priya = { id: 51, name: 'Priya', profile_completed: true };
const profileOf = (id: number, name: string) => ({
  id,
  name,
  is_following: false,
  profile_completed: true,
  profile: { display_name: name, username: 'a.rao', total_follows: 10, total_following: 2 },
});
const post = { id: 7, slug: 'idli-7', post_type: 'question', body: 'Idli at six?', total_likes: 3 };
/**
 * A reply to a comment, standing under the same post as above. Its own id is 9 and the post's slug
 * is idli-7, so the body of a like tells which of the two was meant.
 */
const reply = {
  id: 9,
  body: 'Bring cash',
  total_likes: 4,
  commentable_type: 'Feed::Comment',
  post_info: { ...post, user_data: { id: 12, name: 'Kabir' } },
};

/** Answers what `special` leaves open as the backend would. */
function answer(
  special: (request: SentRequest) => Answer | Promise<Answer> | undefined = () => undefined,
) {
  return answerRequests((request) => {
    const { path } = request;
    // The endings are tried in order, and whatever matches none gets Ananya's profile. Likes and
    // follows therefore succeed with status 200 unless a test says otherwise.
    const body = path.endsWith('/posts')
      ? { posts: [post], has_next_page: false }
      : path.endsWith('/comments')
        ? { comments: [reply], has_next_page: false }
        : path.endsWith('/51')
          ? profileOf(51, 'Priya')
          : profileOf(11, 'Ananya');
    // Undefined from `special` falls back to the default reply. It is asked for each request, so
    // variables it reads can change during a test.
    return special(request) ?? { status: 200, body };
  });
}

async function open(whose: 'own' | 'other') {
  store.dispatch(setUserProfile(priya));
  if (whose === 'own') renderScreen({ OwnProfile: OwnProfileScreen, SideBar: null });
  else
    renderScreen({ Home: null, PublicProfile: PublicProfileScreen }, 'PublicProfile', {
      userData: 11,
    });
  // Two steps rather than one: what the first renders can start requests and timers of its own,
  // which the second then lets run.
  await pass(1000);
  await pass(1000);
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // The screen is still mounted and hears of the sign-out, hence the act. The timers turn real
  // after that.
  act(() => endSession());
  jest.useRealTimers();
});

test('a page that comes late for one tab never lands in another', async () => {
  // Does nothing until posts are asked for; the request then puts its own resolve here.
  let deliver = (_: Answer) => {};
  answer(({ path }) =>
    path.endsWith('/posts') ? new Promise((resolve) => (deliver = resolve)) : undefined,
  );
  await open('other');
  openTab('Comments');
  await pass(100);
  expect(screen.getByText('Bring cash')).toBeVisible();
  // The posts arrive while the comments are open. They must neither show nor push the comments
  // away.
  deliver({ status: 200, body: { posts: [{ ...post, body: 'Too late' }], has_next_page: true } });
  await pass(1000);
  expect(screen.queryByText('Too late')).toBeNull();
  expect(screen.getByText('Bring cash')).toBeVisible();
});

test('what lands while one’s own profile is open joins the tab of its kind', async () => {
  answer();
  await open('own');
  const land = (slug: string, post_type: string) =>
    act(() => {
      // The record has to be in place before the event, which carries nothing but the slug.
      expectPosts()([readFeedPost({ id: 8, slug, post_type, body: `New ${slug}` })!]);
      eventBus.emit('postCreated', slug);
    });
  land('vada', 'question');
  land('dosa', 'simple_post');
  await pass(100);
  // The question joins the open tab, while the simple post belongs to another.
  expect(screen.getByText('New vada')).toBeVisible();
  expect(screen.queryByText('New dosa')).toBeNull();
});

test('a follow shows and counts at once, is told once it is there, and a refusal takes it back', async () => {
  const replies: ((answer: Answer) => void)[] = [];
  // Without a slash before it, the ending also fits a path that ends in 'unfollow'. Replies queue
  // up, and shift() answers the oldest.
  answer(({ path }) =>
    path.endsWith('follow') ? new Promise((resolve) => replies.push(resolve)) : undefined,
  );
  const told: (string | null)[] = [];
  const stop = toasts.listen(({ message }) => told.push(message));
  await open('other');
  press('FOLLOW');
  await pass(0);
  // 10 followers were sent and 11 show while the request is still open. No toast has come yet, as
  // that waits for the reply.
  expect(screen.getByRole('button', { name: '11 followers' })).toBeVisible();
  expect(told).toEqual([]);
  replies.shift()!({ status: 200 });
  await pass(0);
  // splice(0) also empties the array, so the last check of the test sees just the toast of the
  // refusal.
  expect(told.splice(0)).toEqual(["You're now following Ananya(a.rao)"]);

  press('FOLLOWING');
  await pass(0);
  expect(screen.getByRole('button', { name: '10 followers' })).toBeVisible();
  // The refused unfollow had brought the count to 10; it goes back to 11, and the button to
  // FOLLOWING.
  replies.shift()!({ status: 422 });
  await pass(0);
  expect(screen.getByRole('button', { name: 'FOLLOWING' })).toBeVisible();
  expect(screen.getByRole('button', { name: '11 followers' })).toBeVisible();
  expect(told).toEqual(['Something went wrong.']);
  stop();
});

test.each([
  ['a list of people, which counts it, too', true],
  ['their profile', false],
])('one’s own profile, on its way, counts a follow once from %s', async (_, isCounted) => {
  // The count as the backend keeps it. A profile's body is built when the request comes in, so one
  // asked for before the follow says 2 and one asked for after it says 3, whenever they are
  // delivered.
  let following = 2;
  const profiles: (() => void)[] = [];
  // The first load is answered at once; profiles asked for after this turns true wait in
  // `profiles`.
  let isLate = false;
  answer(({ path }) => {
    if (path.endsWith('/follow')) following += 1;
    if (!path.endsWith('/51')) return undefined;
    const { profile, ...who } = profileOf(51, 'Priya');
    const body = { ...who, profile: { ...profile, total_following: following } };
    const reply = { status: 200, body };
    return isLate ? new Promise((resolve) => profiles.push(() => resolve(reply))) : reply;
  });
  await open('own');
  isLate = true;
  void fetchOwnProfile();
  await pass(0);
  await act(async () => {
    // A list of people adds the follow to the count itself, as the first case does here. The
    // second case leaves that out, and both must end at 3.
    if ((await toggleFollow(11)) && isCounted) countFollowing(1);
  });
  await pass(0);
  // Delivered from the newest to the oldest, so an answer that still says 2 would come last. After
  // each the screen must say 3: neither 2 from the old answer nor 4 from counting twice.
  while (profiles.length > 0) {
    // The latest answer comes first.
    profiles.pop()!();
    await pass(0);
    expect(screen.getByRole('button', { name: '3 following' })).toBeVisible();
  }
});

test('one’s own profile that was opened from a list of people leads back there', async () => {
  answer();
  store.dispatch(setUserProfile(priya));
  renderScreen({ UsersLike: null, OwnProfile: OwnProfileScreen }, 'OwnProfile');
  await pass(0);
  press('Go back');
  expect(navigationRef.getCurrentRoute()!.name).toBe('UsersLike');
});

test('one’s own profile as others see it shows what has just been edited', async () => {
  answer();
  store.dispatch(setUserProfile(priya));
  // The id comes as the string '51' while the store holds the number 51. It must still be known as
  // one's own profile, which has no button to follow.
  renderScreen({ Home: null, PublicProfile: PublicProfileScreen }, 'PublicProfile', {
    userData: '51',
  });
  await pass(1000);
  expect(screen.queryByRole('button', { name: 'FOLLOW' })).toBeNull();
  act(() => void showSavedProfile({ id: 51, profile: { display_name: 'Priya Nair' } }));
  expect(screen.getByRole('header', { name: 'Priya Nair' })).toBeVisible();
});

test('a visit that is told while a profile is open may be one more in common', async () => {
  // Read at each request, so raising it below changes what the next fetch of the profile brings.
  let common = 1;
  answer(({ path }) => {
    const { profile, ...who } = profileOf(11, 'Ananya');
    const body = { ...who, profile: { ...profile, been_to: { count: 5, common } } };
    return path.endsWith('/11') ? { status: 200, body } : undefined;
  });
  await open('other');
  expect(screen.getByText(/1 common/)).toBeVisible();
  common = 2;
  const visit = { restaurant_id: 71001, rating: 'liked', comment: '' } as const;
  act(() => void store.dispatch(setRestaurantAddedInBeenToList([{ ...visit, media_data: [] }])));
  // Leaves time for the profile to be fetched again after the visit; the new number can come from
  // nowhere else.
  await pass(1100);
  expect(screen.getByText(/2 common/)).toBeVisible();
});

test('who is gone is told from a request that failed', async () => {
  // A 500 may pass, so the screen offers REFRESH; a 404 is what makes it say that the profile is
  // gone.
  let status = 500;
  answer(({ path }) => (path.endsWith('/11') ? { status, body: {} } : undefined));
  await open('other');
  expect(screen.queryByText('This profile is gone.')).toBeNull();
  status = 404;
  press('REFRESH');
  await pass(1000);
  expect(screen.getByText('This profile is gone.')).toBeVisible();
});

test.each([
  ['own', 'feed/posts/idli-7/like', { entity: 'Comment', entity_id: 9 }],
  ['other', 'feed/questions/idli-7/like', { entity: 'Post', entity_id: 'idli-7' }],
] as const)(
  'likes on the %s profile show at once and go their way',
  async (whose, path, target) => {
    const requests = answer();
    // Looks at the latest post request, as the like of the post goes out before that of the
    // comment.
    const sent = () => requests.filter(({ method }) => method === 'post').at(-1);
    await open(whose);
    press('Like');
    await pass(100);
    expect(sent()?.path).toBe(`v1/${path}`);
    openTab('Comments');
    await pass(100);
    press('4 likes');
    // Checked before time moves on, so the step from 4 to 5 doesn't wait for a reply.
    expect(screen.getByRole('button', { name: '5 likes' })).toBeVisible();
    await pass(100);
    // Both profiles use the path of comment 9, but the body differs: one's own names the reply
    // (Comment, 9), the other the post (Post, idli-7).
    expect(sent()).toMatchObject({
      path: 'v1/feed/comments/9/like',
      body: { slug: 'idli-7', ...target },
    });
  },
);

test('a comment that was deleted meanwhile is gone on the return, also after the first page', async () => {
  // Page 1 holds the reply and page 2 another comment.
  const pages = [[reply], [{ ...reply, id: 10, body: 'Or a card' }]];
  answer(({ path, query }) => {
    const page = Number(query.get('page_no'));
    // Worked out from what is left: with two pages the first has a next one, and after the pop()
    // below it is the last.
    const body = { comments: pages[page - 1], has_next_page: page < pages.length };
    return path.endsWith('/comments') ? { status: 200, body } : undefined;
  });
  await open('own');
  openTab('Comments');
  await pass(1000);
  expect(screen.getByText('Or a card')).toBeVisible();
  act(() => navigationRef.navigate('SideBar'));
  // The second page vanishes while the profile is covered. Renewing no more than the first page on
  // the return would leave 'Or a card' standing.
  pages.pop();
  await act(async () => navigationRef.goBack());
  await pass(1000);
  expect(screen.getByText('Bring cash')).toBeVisible();
  expect(screen.queryByText('Or a card')).toBeNull();
});

test('a profile that arrives after the sign-out stays out of the store', async () => {
  answer();
  store.dispatch(setUserProfile(priya));
  // Asked while signed in and awaited after the session has ended, so the answer belongs to
  // somebody who has left: the call gives null and the store stays empty.
  const asked = fetchOwnProfile();
  endSession();
  expect(await asked).toBeNull();
  expect(store.getState().cartReducer.userProfile).toBeNull();
});
