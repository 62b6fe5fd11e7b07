/*
 * Tests the form for a first social profile through its two screens, against a backend that
 * answers from within the test. The store is real and is set back to an incomplete account before
 * each test. Time is faked, so delayed checks and toasts move on only when a test lets time pass.
 * The helpers fill in the form, press the button and collect the bodies of the save requests.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import CompleteProfileScreen from './CompleteProfileScreen';
import OnboardProfile from './OnboardProfile';

const farhan = {
  id: 7,
  email: 'farhan@example.com',
  mobile: '9123456780',
  profile_completed: false,
  profile: { bio: 'Biryani.' },
};
/**
 * Also serves as the answer to a successful save. Its profile has no bio, which shows later that
 * the stored profile is replaced whole.
 */
const completed = { profile_completed: true, profile: { username: 'farhan_q' } };

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(setUserProfile(farhan));
});
afterEach(() => jest.useRealTimers());

/**
 * The async variant lets promises settle between timers, so that answers reach the screen as well.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const type = (label: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(label), text));
const finish = () => screen.getByRole('button', { name: 'FINISH' });
const shown = () => store.getState().cartReducer.userProfile;

function answer(answers: {
  free?: (name: string) => Answer | Promise<Answer>;
  save?: () => Answer;
}) {
  // Saves are told by their method and come first. A username counts as free unless the test says
  // otherwise, and other requests get an empty object.
  const requests = answerRequests(({ method, path, query }) => {
    if (method === 'put') return answers.save?.() ?? { status: 200, body: completed };
    if (!path.endsWith('username_availability')) return { status: 200, body: {} };
    return answers.free?.(query.get('username')!) ?? { status: 200, body: true };
  });
  // A function, because requests grows while the test runs: the list is read at the time of the
  // call.
  return () => requests.filter(({ method }) => method === 'put').map(({ body }) => body);
}

/**
 * Leaves the form ready to be sent: both names typed and the consents ticked. The capitals in the
 * default username show that the field keeps them while the request carries 'farhan_q'.
 */
async function fillIn(username = 'Farhan_Q') {
  await type('Display name', 'Farhan');
  await type('Username', username);
  for (const box of screen.getAllByRole('checkbox')) fireEvent.press(box);
  await pass(10);
}

async function pressFinish() {
  fireEvent.press(finish());
  await pass(600);
}

test('only the username in the field decides, and only once it is known to be free', async () => {
  // Keeps each check open under its username, so that the test chooses when it is answered.
  const replies = new Map<string, (reply: Answer) => void>();
  answer({ free: (name) => new Promise((resolve) => replies.set(name, resolve)) });
  const reply = (name: string, isFree: boolean) =>
    act(async () => replies.get(name)!({ status: 200, body: isFree }));
  renderScreen({ OnboardProfile });
  await fillIn('farhan');
  expect(finish()).toBeDisabled();
  await type('Username', 'farhan_q');
  await pass(10);
  // A late answer for a name that is no longer in the field: it must neither show the tick nor
  // enable the button.
  await reply('farhan', true);
  expect(screen.queryByLabelText('This username is free')).toBeNull();
  expect(finish()).toBeDisabled();
  await reply('farhan_q', true);
  expect(screen.getByLabelText('This username is free')).toBeTruthy();
  expect(finish()).toBeEnabled();
  // Takes back one of the consents that fillIn gave; the free username alone isn't enough.
  fireEvent.press(screen.getAllByRole('checkbox')[1]!);
  expect(finish()).toBeDisabled();
});

test('a failed save keeps all that was typed; the next one completes the profile', async () => {
  // Read anew at each save, so a new value changes the next answer.
  let save: Answer = 'offline';
  const sent = answer({ save: () => save });
  renderScreen({ OnboardProfile });
  await fillIn();
  await pressFinish();
  expect(shown()).toEqual(farhan);
  expect(screen.getByLabelText('Username').props.value).toBe('Farhan_Q');

  // The backend may want more than this form knows of: then the feed stays shut.
  save = { status: 200, body: { profile_completed: false } };
  await pressFinish();
  expect(shown()).toEqual(farhan);

  save = { status: 200, body: completed };
  await pressFinish();
  expect(sent()).toHaveLength(3);
  // The third request, after the offline one and the incomplete one. The bio comes from the stored
  // profile, though this form has no field for it.
  expect(sent()[2]).toEqual({
    username: 'farhan_q',
    display_name: 'Farhan',
    email: farhan.email,
    mobile: farhan.mobile,
    bio: 'Biryani.',
    instagram_handle: '',
  });
  expect(shown()).toEqual({ ...farhan, ...completed });
});

test('the own profile shows itself after the save, everyone else is taken back', async () => {
  answer({});
  renderScreen({ Feed: null, CompleteProfile: CompleteProfileScreen }, 'CompleteProfile');
  await fillIn();
  await pressFinish();
  expect(shown()).toMatchObject(completed);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Feed');

  // The second round shows the same component under the other route name; a step back would end at
  // Feed here, too.
  screen.unmount();
  renderScreen({ Feed: null, OwnProfile: CompleteProfileScreen }, 'OwnProfile');
  await fillIn();
  await pressFinish();
  expect(navigationRef.getCurrentRoute()?.name).toBe('OwnProfile');
});
