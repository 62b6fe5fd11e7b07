/*
 * Renders the screen among a few routes, with the app's own store and a backend whose answers each
 * test scripts, then checks what a save sends, what the store holds afterwards and where the
 * person ends up. Time is faked, so nothing that waits on a timer happens until a test moves the
 * clock: `open` moves it far enough for the form to appear, `pressSave` far enough for a save to
 * be answered. Signed-in state travels through the store, which is filled anew before each test,
 * so a test that needs another profile dispatches it before it renders.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { globalSession } from '@/core/session/globalSession';
import { getPrefData, SESSION_NAME } from '@/core/session/storedRecords';
import { setUserProfile } from '@/core/store/cartSlice';
import { putPosts } from '@/core/store/postSlice';
import { readFeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { toasts } from '@/core/util/toast';

import SocialOnboardingProfileScreen from './SocialOnboardingProfileScreen';

// What the dialogs of phones end in.
const alert: jest.SpyInstance = jest
  .spyOn(jest.requireActual('react-native').Alert, 'alert')
  .mockImplementation(() => undefined);

const priya = {
  id: 7,
  name: 'Priya',
  mobile: '9123456780',
  token: 'secret',
  image_url: 'https://pictures/priya.jpg',
  profile_completed: true,
  profile: { username: 'priya.plates', display_name: 'Priya', bio: 'Thalis.' },
};

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(setUserProfile(priya));
});
afterEach(() => jest.useRealTimers());

/**
 * The async variant also lets promises settle between timers, which a reply from the backend
 * needs; `act` has React apply the state that follows.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const type = (label: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(label), text));
const shown = () => store.getState().cartReducer.userProfile;
const route = () => navigationRef.getCurrentRoute()?.name;

/**
 * `save` is called for each PUT, so a test can change the answer between two saves. The returned
 * function filters the recorded requests when it is called, not when the screen opens, and
 * therefore sees later saves too.
 */
async function open(params: { activeTab?: number } | undefined, save: () => Answer) {
  const requests = answerRequests(({ method }) =>
    method === 'put' ? save() : { status: 200, body: {} },
  );
  const routes = { Home: null, Auth: null, SocialOnboardingProfile: SocialOnboardingProfileScreen };
  renderScreen(routes, 'SocialOnboardingProfile', params);
  // The screen holds its form back for 300 ms; before that there is no field to type into.
  await pass(400);
  return () => requests.filter(({ method }) => method === 'put').map(({ body }) => body);
}

async function pressSave() {
  fireEvent.press(screen.getByRole('button', { name: 'SAVE CHANGES' }));
  await pass(600);
}

test('a deleted photo is gone while the form stays; the next save leaves it', async () => {
  // No address and no picture come back.
  const sent = await open(undefined, () => ({ status: 200, body: { image_url: null } }));
  await type('Bio', 'Thalis and chaat.');
  fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  // The third argument of `Alert.alert` is the list of buttons, and the second button is the one
  // that goes through with the deletion.
  const [, , buttons] = alert.mock.calls[0]!;
  await act(async () => buttons[1].onPress());
  expect(sent()[0]).toMatchObject({ image_url: null, username: 'priya.plates' });
  // The reply names nothing but the photo, so the rest of the account must survive the merge, and
  // the null must end as an empty string.
  expect(shown()).toMatchObject({ name: 'Priya', image_url: '' });
  expect(screen.getByText('Add Photo')).toBeTruthy();
  expect(screen.getByLabelText('Bio').props.value).toBe('Thalis and chaat.');

  // One's own name stays one's own, though no new one may look like that.
  await type('Username', 'priya.plate');
  // The detour over another name makes the field change twice, so the check runs on the person's
  // own name as on any typed one.
  await type('Username', 'priya.plates');
  await pressSave();
  // After the deletion the photo state is null, which has no content to send, so `image_url` is
  // missing here rather than null. Compared whole, the body would also show a stray field.
  expect(sent()[1]).toEqual({
    username: 'priya.plates',
    display_name: 'Priya',
    mobile: priya.mobile,
    bio: 'Thalis and chaat.',
    instagram_handle: '',
  });
  expect(route()).toBe('Home');
});

test('a new name also stands over what the person wrote before', async () => {
  // Both authors are called Priya and differ in their id alone: post 7 belongs to the person who
  // saves, post 8 to somebody else. A rename that went by name would change both.
  const post = (id: number) =>
    readFeedPost({ id, slug: `${id}`, post_type: 'simple_post', user: { id, name: 'Priya' } })!;
  store.dispatch(putPosts({ 7: post(7), 8: post(8) }));
  const profile = { username: 'pia', display_name: 'Pia' };
  await open(undefined, () => ({ status: 200, body: { ...priya, profile } }));
  await type('Display name', 'Pia');
  await pressSave();
  const names = Object.values(store.getState().postReducer).map(({ user_data }) => user_data?.name);
  expect(names).toEqual(['Pia', 'Priya']);
});

test('the form waits for the profile, and deletes no bio that it hasn’t shown', async () => {
  const { profile, profile_completed: _, ...account } = priya;
  // Does nothing until the profile is asked for; from then on it is the resolver of that request,
  // so the test decides when the reply comes.
  let answerProfile = (_answer: Answer) => {};
  const openBefore = async () => {
    // The first run leaves a fetched profile in the store, so the second has to take it away
    // again.
    store.dispatch(setUserProfile(account));
    const requests = answerRequests(({ method, path }) => {
      if (method === 'put') return { status: 200, body: {} };
      if (path !== 'v1/feed/profiles/7') return { status: 200, body: true };
      return new Promise((resolve) => (answerProfile = resolve));
    });
    const routes = { Home: null, SocialOnboardingProfile: SocialOnboardingProfileScreen };
    renderScreen(routes, 'SocialOnboardingProfile');
    await pass(400);
    return () => requests.find(({ method }) => method === 'put')?.body;
  };

  await openBefore();
  expect(screen.queryByRole('button', { name: 'SAVE CHANGES' })).toBeNull();
  await act(async () => answerProfile({ status: 200, body: { profile } }));
  expect(screen.getByLabelText('Bio').props.value).toBe('Thalis.');
  screen.unmount();

  // It takes too long: the person may go on, and it comes after all.
  const sent = await openBefore();
  // By now the wait is given up and the form opens without a profile. Its fields are empty, which
  // is why both names are typed.
  await pass(8000);
  await type('Display name', 'Priya');
  await type('Username', 'priya_plates');
  await act(async () => answerProfile({ status: 200, body: { profile } }));
  expect(shown()).toMatchObject({ profile });
  await pressSave();
  // The late profile has reached the store, yet the body has no `bio`: the form goes by the
  // profile it began with, which was missing. Going by the store would send an empty bio and wipe
  // out "Thalis.".
  expect(sent()).toEqual({
    username: 'priya_plates',
    display_name: 'Priya',
    mobile: priya.mobile,
    instagram_handle: '',
  });
});

test('whose session has ended signs in again, and finds what they typed', async () => {
  await open(undefined, () => ({ status: 401 }));
  await type('Bio', 'Thalis and chaat.');
  // The screen keeps the user it started with, so the form outlives the emptied store and can
  // still be saved.
  await act(async () => store.dispatch(setUserProfile(null)));
  await pressSave();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Auth',
    params: { leadsBack: true },
  });
  act(() => navigationRef.goBack());
  expect(screen.getByLabelText('Bio').props.value).toBe('Thalis and chaat.');
});

test.each([
  [1, 'Bio', 'Thalis and chaat.'],
  [2, 'Billing Name', 'Priya Menon'],
])('tab %i says when no answer came to a save, and keeps the text', async (activeTab, ...typed) => {
  // The billing form refuses to send without a valid address, and then no request would be there
  // to fail.
  store.dispatch(setUserProfile({ ...priya, email: 'priya@example.com' }));
  const said: unknown[] = [];
  const stopListening = toasts.listen(({ message }) => said.push(message));
  const sent = await open({ activeTab }, () => 'offline');
  await type(...typed);
  await pressSave();
  expect(sent()).toHaveLength(1);
  expect(said).toEqual([expect.stringMatching(/^No connection/)]);
  expect(screen.getByLabelText(typed[0]).props.value).toBe(typed[1]);
  stopListening();
});

test('after a refusal the billing details are still there; once saved, the session knows them', async () => {
  let save: Answer = { status: 422, body: { message: 'Taken.' } };
  const sent = await open({ activeTab: 2 }, () => save);
  await type('Billing Name', 'Priya Menon');
  await pressSave();
  // No address has been typed yet, so the form's own check stops the save before it reaches the
  // backend.
  expect(sent()).toHaveLength(0);
  await type('Email address', 'priya@example.com');
  await pressSave();
  expect(route()).toBe('SocialOnboardingProfile');
  expect(screen.getByLabelText('Billing Name').props.value).toBe('Priya Menon');

  const details = { name: 'Priya Menon', email: 'priya@example.com' };
  save = { status: 200, body: details };
  await pressSave();
  // Index 1 is the second request that went out, after the refused one. The birthday was left
  // empty and travels as null.
  expect(sent()[1]).toEqual({ ...details, date_of_birth: null });
  expect(route()).toBe('Home');
  expect(globalSession.userObject).toMatchObject({ ...details, id: 7 });
  const stored = await new Promise((resolve) => {
    void getPrefData(SESSION_NAME.USER_INFO, (_code, record) => resolve(record));
  });
  expect(stored).toMatchObject({ ...details, profile_completed: true });
  // The profile in the store carries a token from the start, but the record on the device must
  // not.
  expect(stored).not.toHaveProperty('token');
});
