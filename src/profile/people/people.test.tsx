/*
 * Runs the two screens of people inside a real navigator and store against a backend answered by
 * each test. A test sets answer first, then opens a screen, presses buttons by their accessible
 * names and looks at the buttons, the route, the store or the requests sent. Timers are fake, so
 * nothing that was started goes on until wait moves the clock. The store and the session are
 * shared by the tests and are set anew before each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { viewer } from '@/core/session/viewer';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import ProfileFollowersFollowingScreen from './ProfileFollowersFollowingScreen';
import UsersLikeScreen from './UsersLikeScreen';

/**
 * The follow mark is a number, 0 or 1, as in the replies; the id may be a number or a string.
 */
const person = (id: number | string, name: string, isFollowed = 0) => ({
  id,
  display_name: name,
  username: name.toLowerCase(),
  image_url: '',
  followed_by_user: isFollowed,
});
/**
 * The overrides are spread last, so a test can claim a total of 3042 while sending two people.
 */
const page = (users: object[], more: object = {}): Answer => ({
  status: 200,
  body: { users, total_results: users.length, has_next_page: false, suggested_users: [], ...more },
});
const ASHA = person(5, 'Asha');
/**
 * The id is the text '1' on purpose, whereas the store holds the number 1: the viewer must be
 * recognised in either form.
 */
const ME = person('1', 'Ravi');
const ANANYA = { id: 11, name: '', profile: { display_name: 'Ananya', share_message: 'Look' } };

let requests: SentRequest[];
/**
 * Looked up at each request, not when the backend is set up, so a test may assign it after
 * beforeEach has run.
 */
let answer: (request: SentRequest) => Answer | undefined;
beforeEach(() => {
  jest.useFakeTimers();
  endSession();
  // Starts at 3 followed, the number from which the tests count up and down. It comes after
  // endSession, so that each test begins signed in as user 1.
  store.dispatch(setUserProfile({ id: 1, name: 'Ravi', profile: { total_following: 3 } }));
  // A request that a test leaves undefined succeeds with an empty body, which is how follows get
  // through without being spelled out.
  requests = answerRequests((request) => answer(request) ?? { status: 200, body: {} });
});
afterEach(() => jest.useRealTimers());

/**
 * Even with 0 ms this lets timers that are due and pending promises finish, inside act so that the
 * renders are done too.
 */
const wait = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (name: string | RegExp, role = 'button') => {
  fireEvent.press(screen.getByRole(role, { name }));
  await wait();
};
/**
 * Paths only, in the order of sending; reads of lists are left out.
 */
const posts = () => requests.filter(({ method }) => method === 'post').map(({ path }) => path);

async function open(
  ...destination:
    | ['UsersLike', { slug: string }]
    | ['ProfileFollowersFollowing', { user_id: number; for_screen: 'followers' | 'contact_list' }]
) {
  // Screens given as null matter only as destinations whose names the tests check. The profile
  // data is added here for the follow screen, so that tests pass just the id and the side.
  renderScreen(
    {
      Home: null,
      Feed: null,
      ProfileFollowersFollowing: ProfileFollowersFollowingScreen,
      UsersLike: UsersLikeScreen,
      PublicProfile: null,
      OwnProfile: null,
      Auth: null,
    },
    ...(destination[0] === 'UsersLike'
      ? destination
      : ([destination[0], { ...destination[1], profileData: ANANYA }] as const)),
  );
  await wait();
}

test('who is followed in one list is followed in the other, once the backend has it', async () => {
  // Read by the backend at the time of each follow, so that the same button is first refused and
  // later accepted.
  let isRefused = true;
  answer = ({ path }) => {
    if (path.endsWith('/followers')) return page([ASHA, ME], { total_results: 3042 });
    if (path.endsWith('/following')) return page([ASHA]);
    return path.endsWith('/follow') && isRefused ? { status: 422 } : undefined;
  };
  await open('ProfileFollowersFollowing', { user_id: 11, for_screen: 'followers' });
  expect(screen.getByRole('tab', { name: '3,042 followers', selected: true })).toBeVisible();
  // One doesn't follow oneself, whatever form the id comes in.
  expect(screen.queryByRole('button', { name: 'Follow Ravi' })).toBeNull();

  await press('Follow Asha');
  // The reply was 422, so the button offers the follow again.
  expect(screen.getByRole('button', { name: 'Follow Asha' })).toBeVisible();
  isRefused = false;
  await press('Follow Asha');
  await press('1 following', 'tab');
  // The other list was never told: it shows the follow through the shared marks, though its own
  // reply says 0.
  expect(screen.getByRole('button', { name: 'Following Asha' })).toBeVisible();
  // 3 and one accepted follow make 4; the refused one isn't counted.
  expect(viewer()!.profile!.total_following).toBe(4);
  await press('Following Asha');
  expect(viewer()!.profile!.total_following).toBe(3);
  // The refused try was sent as well, hence two follows before the unfollow.
  expect(posts()).toEqual([
    'v1/feed/profiles/5/follow',
    'v1/feed/profiles/5/follow',
    'v1/feed/profiles/5/unfollow',
  ]);
});

test('without followers one may share one’s profile, and without anybody to follow see some', async () => {
  // The suggestion claims to be followed already, yet the button below must still offer to follow.
  answer = ({ path }) =>
    path.endsWith('/following') ? page([], { suggested_users: [person(5, 'Asha', 1)] }) : page([]);
  await open('ProfileFollowersFollowing', { user_id: 1, for_screen: 'followers' });
  expect(screen.getByRole('button', { name: 'Share' })).toBeVisible();
  await press('0 following', 'tab');
  // The reply has no say in it.
  await press('Follow Asha');
  expect(screen.getByRole('button', { name: 'Following Asha' })).toBeVisible();
  expect(screen.getByRole('tab', { name: '0 following' })).toBeVisible();
});

test('who has just come can finish once they follow somebody', async () => {
  answer = ({ path }) =>
    path.endsWith('/onboarding_followers') ? { status: 200, body: [ASHA] } : page([]);
  await open('ProfileFollowersFollowing', { user_id: 1, for_screen: 'contact_list' });
  // A function, so that each check finds the button as it is after the latest render.
  const finish = () => screen.getByRole('button', { name: 'FINISH' });
  expect(finish()).toBeDisabled();
  await press('Follow Asha');
  expect(finish()).toBeEnabled();
  await press('Following Asha');
  expect(finish()).toBeDisabled();
  await press('SKIP >');
  // Without a mode in the route the screen pops two, and that must end on Home.
  expect(navigationRef.getCurrentRoute()!.name).toBe('Home');
});

test('a page of likers that failed comes with the next try, and each opens a profile', async () => {
  // Used up by the first request for page 2: 1 is above 0, so it fails with 500; the next finds 0
  // and gets Kabir.
  let failures = 1;
  answer = ({ path, query }) => {
    if (path !== 'v1/feed/likes') return undefined;
    expect(query.get('slug')).toBe('7-dosa');
    if (query.get('page_no') === '1') return page([ASHA, ME], { has_next_page: true });
    return failures-- > 0 ? { status: 500 } : page([person(6, 'Kabir')]);
  };
  await open('UsersLike', { slug: '7-dosa' });
  // Gives the second page time to be asked for and to fail before the button for another try is
  // pressed.
  await wait(1000);
  await press('REFRESH');
  await wait(1000);
  expect(screen.getByRole('button', { name: 'Follow Kabir' })).toBeVisible();

  await press('Kabir');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'PublicProfile',
    params: { userData: 6 },
  });
  // Back to the same list, to open one's own row from it, which leads to another screen than
  // Kabir's.
  act(() => navigationRef.goBack());
  await press('Ravi');
  expect(navigationRef.getCurrentRoute()!.name).toBe('OwnProfile');
});

test('nobody is asked to fetch the likers of a deleted post again', async () => {
  // Each request gets a 404, so a further try could not bring the list back.
  answer = () => ({ status: 404 });
  await open('UsersLike', { slug: '7-dosa' });
  expect(screen.getByText('This post is gone.')).toBeVisible();
  await press('OK');
  await wait(1000);
  expect(navigationRef.getCurrentRoute()!.name).toBe('Home');
});

test('a guest signs in before they follow', async () => {
  // Signs the viewer of beforeEach out again; without a user profile the press has to lead to
  // Auth.
  store.dispatch(setUserProfile(null));
  answer = () => page([ASHA]);
  await open('UsersLike', { slug: '7-dosa' });
  await press('Follow Asha');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Auth',
    params: { isFromFeed: true },
  });
  // The press itself must not have sent a follow.
  expect(posts()).toEqual([]);
});
