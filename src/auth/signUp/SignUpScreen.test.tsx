/*
 * Runs the sign-up screen against a scripted backend and checks what is sent, what is shown and
 * where navigation ends. openScreen installs the answers and renders the screen, fillIn brings the
 * form to the point where it can be submitted, and pressContinue submits it. Three of the tests
 * lose a reply on the way, to show that the next press repeats only what is still needed. Time is
 * faked, so the clock must be advanced before a delayed result can be expected.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { signOut } from '@/core/session/signOut';
import { getToken } from '@/core/session/tokenStorage';
import { store } from '@/core/store/store';

import SignUpScreen from './SignUpScreen';

const account = { id: 7, name: 'Asha Rao', email: 'asha@example.com', mobile: '9123456780' };

// The store and the stored token outlive a test, and the last test expects no token until its own
// sign-in succeeds, so every test starts signed out.
beforeEach(async () => {
  jest.useFakeTimers();
  await signOut('logout');
});
afterEach(() => jest.useRealTimers());

/**
 * The asynchronous form also lets promises settle between timers, and act applies the state
 * updates that follow.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const type = (label: string | RegExp, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(label), text));
const continueButton = () => screen.getByRole('button', { name: 'CONTINUE' });

async function pressContinue() {
  fireEvent.press(continueButton());
  await pass(600);
}

/** The screen as a new user finds it, above the code's screen. `answers` go by the end of the path. */
async function openScreen(answers: Record<string, (request: SentRequest) => Answer>) {
  // Answers are picked by the last part of the path, so users/info is answered by the key info.
  // Paths without a key get status 200, with true for the username check, meaning free, and an
  // empty object otherwise.
  const requests = answerRequests((request) => {
    const end = request.path.split('/').at(-1)!;
    if (answers[end]) return answers[end](request);
    return { status: 200, body: end === 'username_availability' ? true : {} };
  });
  renderScreen({ Verify: null, Details: SignUpScreen, TokenIntro: null }, 'Details', {
    token: 'new-token',
    userData: { id: 7 },
  });
  await pass(0);
  // Filters anew at each call, so requests sent after openScreen has returned are found too.
  return (end: string) => requests.filter(({ path }) => path.endsWith(end));
}

async function fillIn() {
  await type('Full name', account.name);
  await type('Email address', account.email);
  await type('Username', 'asha_rao');
  // The username check has to answer first; after that the button waits for the age box alone.
  await pass(300);
  expect(continueButton()).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox'));
  expect(continueButton()).toBeEnabled();
}

test('a refusal shows under the referral code, in the backend’s words, until that is mended', async () => {
  const refusal = 'This referral code has expired.';
  const sent = await openScreen({
    complete_profile: () => ({ status: 422, body: { error_message: refusal } }),
  });
  await fillIn();
  await type(/referral code/, 'DOSA10');
  await pressContinue();
  expect(sent('complete_profile')[0]).toMatchObject({
    body: {
      name: account.name,
      username: 'asha_rao',
      email: account.email,
      referral_code: 'DOSA10',
    },
    headers: { Authorization: 'new-token' },
  });
  expect(screen.getByText(refusal)).toBeTruthy();
  // The refused form cannot be sent again unchanged. A new name opens the button but leaves the
  // message, which belongs to the code and goes when the code is emptied.
  expect(continueButton()).toBeDisabled();

  await type('Full name', 'Asha M Rao');
  expect(screen.getByText(refusal)).toBeTruthy();
  expect(continueButton()).toBeEnabled();
  await type(/referral code/, '');
  expect(screen.queryByText(refusal)).toBeNull();
});

test('a form whose reply was lost signs in at the next press, though its username now counts as taken', async () => {
  let isStored = false;
  const sent = await openScreen({
    complete_profile: () => {
      // Set before the reply is dropped: the backend has the form, but the app has not heard so.
      isStored = true;
      return 'offline';
    },
    info: () => ({ status: 200, body: isStored ? account : { id: 7 } }),
    username_availability: () => ({ status: 200, body: !isStored }),
  });
  await fillIn();
  await pressContinue();
  fireEvent(screen.getByLabelText('Username'), 'blur');
  await pass(300);
  await pressContinue();
  expect(sent('complete_profile')).toHaveLength(1);
  expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: 'TokenIntro' }]);
});

test('what was changed after a lost reply is sent, although the first form has arrived', async () => {
  // One answer for each submission, taken from the front: the first is lost, the second accepted.
  const answers: Answer[] = ['offline', { status: 200, body: {} }];
  const sent = await openScreen({
    complete_profile: () => answers.shift()!,
    info: () => ({ status: 200, body: account }),
  });
  await fillIn();
  await pressContinue();
  await type('Full name', 'Asha M Rao');
  await pressContinue();
  // info returns the old name throughout, so finding a stored account is not enough to skip
  // sending: the form now differs from it.
  expect(sent('complete_profile')).toMatchObject([
    { body: { name: account.name } },
    { body: { name: 'Asha M Rao' } },
  ]);
});

test('when only signing in failed, the next try repeats only that', async () => {
  let isOffline = true;
  const sent = await openScreen({
    complete_profile: () => ({ status: 200, body: { tokens_earned: 50 } }),
    info: () => (isOffline ? 'offline' : { status: 200, body: account }),
    // From now on the user's own name counts as taken.
    username_availability: () => ({
      status: 200,
      body: store.getState().tokenReducer.onBoardingTokensEarned === 0,
    }),
  });
  await fillIn();
  await pressContinue();
  // The profile was accepted but the account could not be read, so the user stays on the form and
  // no token is stored yet.
  expect(navigationRef.getCurrentRoute()?.name).toBe('Details');
  expect(await getToken()).toBeNull();

  isOffline = false;
  fireEvent(screen.getByLabelText('Username'), 'blur');
  await pass(300);
  await pressContinue();
  // Both presses together send one profile but read the account twice: once in vain, once with
  // success.
  expect(sent('complete_profile')).toHaveLength(1);
  expect(sent('users/info')).toHaveLength(2);
  expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: 'TokenIntro' }]);
  // The account came without a token: the one from the code's screen signs in.
  expect(await getToken()).toBe('new-token');
  expect(sent('feed/profiles/7')[0]?.headers).toMatchObject({ Authorization: 'new-token' });
});
