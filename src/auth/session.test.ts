/*
 * Checks how a session comes by the social profile: when it is asked for, how the reply is merged
 * into the account in the store, and what a failure or a change in the meantime does to it. The
 * tests share one store and set the user in it themselves before they rely on it. Replies are
 * handled in promises that a test can't always await, so a turn of `setImmediate` lets them
 * finish.
 */
import { isFlagOn, loadFlags, setFlagUser } from '@/core/analytics/flagClient';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { setUserNudgeStatus } from '@/core/store/feedSlice';
import { store } from '@/core/store/store';
import { config } from '@/platform/config';
import { keyValueStore } from '@/platform/keyValueStore';

import {
  fetchMissingProfile,
  getProfileData,
  isAccountComplete,
  showSavedProfile,
  startSession,
} from './session';
import { mayTakePart } from './socialGate';

const asha = { id: 7, name: 'Asha', email: 'asha@example.com' };
const before = { ...asha, profile: { username: 'asha', bio: 'Dosa first.' } };
const nudges = { count: 4, dot: false, new_user: false };

/**
 * Gives the store and the badge a known start, fetches once and returns both. Paths other than the
 * profile's are answered with the nudges, so `profile` alone decides how a case ends.
 */
async function merge(profile: Answer) {
  store.dispatch(setUserProfile(before));
  store.dispatch(setUserNudgeStatus(null));
  answerRequests(({ path }) =>
    path === 'v1/feed/profiles/7' ? profile : { status: 200, body: nudges },
  );
  await getProfileData(before);
  await new Promise(setImmediate);
  const { cartReducer, feedReducer } = store.getState();
  return { user: cartReducer.userProfile, badge: feedReducer.userNudgeStatus };
}

test('the social profile replaces fields of the account whole', async () => {
  const reply = { profile_completed: true, profile: { username: 'asha.eats' } };
  // The old bio is gone: `profile` is taken over as one value and not merged field by field, while
  // name and address, which the reply doesn't mention, stay.
  expect(await merge({ status: 200, body: reply })).toEqual({
    user: { ...asha, ...reply },
    badge: nudges,
  });
  // For a next start without a connection.
  expect(JSON.parse((await keyValueStore.get('userInfo'))!)).toMatchObject(reply);
});

test.each<Answer>([{ status: 500 }, 'offline'])(
  'without a profile (%j) the store and the badge stay as they are',
  async (failure) => {
    expect(await merge(failure)).toEqual({ user: before, badge: null });
  },
);

test('who signs in may take part at once; a profile that didn’t come is asked for until it is there', async () => {
  store.dispatch(setUserProfile(null));
  let answer: Answer = 'offline';
  const requests = answerRequests(() => answer);
  // Not awaited, so the next line looks while the profile is still on its way; the line after the
  // pause looks once the request has failed.
  void startSession(asha);
  expect(mayTakePart({ navigate: jest.fn() } as never)).toBe(true);
  await new Promise(setImmediate);
  expect(mayTakePart({ navigate: jest.fn() } as never)).toBe(true);
  // Empties the very array that requests are recorded in, so that the counts below leave out the
  // one from signing in.
  requests.length = 0;
  // Two calls in a row must lead to one request, as the second finds the first still under way.
  // The count runs on from call to call: 1 after the failure, 2 after the reply, and 2 from then
  // on.
  const openTab = async () => {
    fetchMissingProfile();
    fetchMissingProfile();
    await new Promise(setImmediate);
    return requests.filter(({ path }) => path === 'v1/feed/profiles/7').length;
  };

  expect(await openTab()).toBe(1);
  answer = { status: 200, body: { profile_completed: false } };
  expect(await openTab()).toBe(2);
  // A reply without a `profile` is an answer too: `profile_completed`, even when false, ends the
  // asking.
  expect(store.getState().cartReducer.userProfile).toEqual({ ...asha, profile_completed: false });
  expect(await openTab()).toBe(2);

  store.dispatch(setUserProfile(null));
  // With nobody signed in there is no profile to ask for.
  expect(await openTab()).toBe(2);
});

test('a profile that was asked for before a change doesn’t undo it', async () => {
  // Holds the resolvers in the order of the requests, so the test can let a change happen before
  // the first reply.
  const replies: ((answer: Answer) => void)[] = [];
  answerRequests(({ path }) =>
    path === 'v1/feed/profiles/7'
      ? new Promise((resolve) => replies.push(resolve))
      : { status: 200, body: nudges },
  );
  // The first pause lets the request arrive, without which there is no resolver to take; the
  // second lets its reply be handled.
  const reply = async (bio: string) => {
    await new Promise(setImmediate);
    replies.shift()!({ status: 200, body: { profile: { bio } } });
    await new Promise(setImmediate);
  };
  store.dispatch(setUserProfile(before));
  const fetched = getProfileData(before);
  await new Promise(setImmediate);
  showSavedProfile({ id: 7, name: 'Asha Rao', profile: { bio: 'Idli, too.' } });
  // This reply was asked for before the change and is dropped. The next call finds a resolver only
  // because the profile is then requested a second time.
  await reply('Dosa first.');
  await reply('Idli, too.');
  await fetched;
  expect(store.getState().cartReducer.userProfile).toEqual({
    ...asha,
    name: 'Asha Rao',
    profile: { bio: 'Idli, too.' },
  });
});

// Three characters are the shortest name that counts, and an empty address is as good as none.
test.each([
  [{ name: 'Ash' }, true],
  [{ name: 'As' }, false],
  [{ name: undefined }, false],
  [{ email: '' }, false],
])('an account with %j is complete: %s', (fields, complete) => {
  expect(isAccountComplete({ ...asha, ...fields })).toBe(complete);
});

test('flags follow whoever signs in, be it by signing up', async () => {
  jest.useFakeTimers();
  jest.replaceProperty(config, 'GROWTH_HOST', 'https://flags');
  // The flag is off by default and on for users whose `loggedIn` is true, so its value tells
  // whether the flags know of the sign-in.
  const rules = [{ condition: { loggedIn: true }, force: true }];
  const features = { upsells_on_menu: { defaultValue: false, rules } };
  const reply = { ok: true, text: async () => JSON.stringify({ features }) } as Response;
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(reply);
  answerRequests(() => 'offline');
  await loadFlags();
  setFlagUser(null);
  expect(isFlagOn('upsells_on_menu')).toBe(false);
  // Every request to the backend fails here, so the flags must learn of the user from signing in
  // itself and not from a fetched profile.
  await startSession(asha);
  expect(isFlagOn('upsells_on_menu')).toBe(true);
  jest.useRealTimers();
});
