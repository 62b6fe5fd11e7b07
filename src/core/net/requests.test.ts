/*
 * Runs the request functions against a fake backend and checks what goes out, what comes back and
 * what becomes of the session. `answerRequests` takes the function that answers and returns the
 * list of requests that arrive, so a test calls it before it asks. Replies pass through `send`,
 * which may sign the user out, open a modal or announce tokens. Token, store and `navigationRef`
 * are shared between tests, so those that depend on them set them first.
 */
import { createNavigationContainerRef } from '@react-navigation/native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { setPrefData } from '@/core/session/storedRecords';
import { getToken, removeToken } from '@/core/session/tokenStorage';
import { sessionEnded } from '@/core/store/sessionEnded';
import { store } from '@/core/store/store';
import { holdWrites } from '@/platform/tokenStore/secureStoreInMemory';

import { needed, number, record, text } from './records';
import {
  deleteRequestCall,
  getRequestCall,
  requestCall,
  requestCallPatch,
  requestCallPut,
} from './requests';
import { answerRequests, type Answer } from './testBackend';

const ok: Answer = { status: 200, body: { id: 1 } };
/**
 * Lets promise steps that are already due run before the test goes on. It needs real timers.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => removeToken());

describe('what a request carries', () => {
  test('fixed headers, and lists in the query', async () => {
    // Each list entry becomes a `cuisines[]` pair of its own, and `sort` is left out because it is
    // null.
    const [request] = await sent(() =>
      getRequestCall('listings', { page_no: 2, cuisines: [4, 5], near: 'Café & Bar', sort: null }),
    );
    expect(request).toMatchObject({ method: 'get', path: 'v1/listings' });
    expect(request?.headers).toMatchObject({ langId: '1', Accept: 'application/json' });
    expect([...request!.query]).toEqual([
      ['page_no', '2'],
      ['cuisines[]', '4'],
      ['cuisines[]', '5'],
      ['near', 'Café & Bar'],
    ]);
  });

  test('the caller’s token only while none is stored', async () => {
    // `send` puts a stored token over the caller's header and leaves that header alone when there
    // is none.
    const ask = () =>
      getRequestCall('users/info', {}, 'v1/', { headers: { Authorization: 'not-yet-stored' } });
    const [asGuest] = await sent(ask);
    await setPrefData('userInfo', { id: 7, token: 'stored' });
    const [asUser] = await sent(ask);

    expect(asGuest?.headers.Authorization).toBe('not-yet-stored');
    expect(asUser?.headers.Authorization).toBe('stored');
  });

  test('the new token, in every request around a sign-in', async () => {
    const requests = answerRequests(() => ok);
    // The first request is asked before the sign-in, the other two while its write is held. None
    // may reach the backend until then, since `send` waits for `getToken` before it calls
    // `exchange`.
    const release = holdWrites();
    const replies = [getRequestCall('users/info')];
    void setPrefData('userInfo', { id: 7, token: 'brand-new' });
    replies.push(getRequestCall('user_address'), getRequestCall('feed/feeds/nudges'));
    await settle();
    expect(requests).toHaveLength(0);

    release();
    await Promise.all(replies);
    expect(requests.map(({ headers }) => headers.Authorization)).toEqual(
      Array(3).fill('brand-new'),
    );
  });
});

describe('results', () => {
  const refusal = { message: 'That name is taken', error_code: 4 };
  const trouble = 'Something went wrong. Please try again.';

  // Each row gives an answer and the two forms of its result: get, post and delete nest the error
  // in `message`, put and patch lay it out flat. `isRefused` is true for the 422, but false for
  // the 502, for a 200 that can't be read and when no reply came. `toEqual` takes an undefined
  // field as missing, so rows leave such fields out.
  test.each<[string, Answer, object, object]>([
    [
      'a reply',
      ok,
      { status: true, message: '', data: { id: 1 } },
      { status: true, message: '', data: { id: 1 }, statusCode: 200 },
    ],
    [
      'a refusal',
      { status: 422, body: refusal },
      {
        status: false,
        message: { message: refusal.message, data: refusal, status: 422 },
        data: null,
      },
      {
        status: false,
        message: refusal.message,
        data: refusal,
        statusCode: 422,
        isRefused: true,
      },
    ],
    [
      'a broken server',
      { status: 502, body: '<html>', type: 'text/html' },
      { status: false, message: { message: trouble, status: 502 }, data: null },
      { status: false, message: trouble, statusCode: 502, isRefused: false },
    ],
    [
      'a page in place of data',
      { status: 200, body: '<html>', type: 'text/html' },
      { status: false, message: { message: trouble, status: 200 }, data: null },
      { status: false, message: trouble, statusCode: 200, isRefused: false },
    ],
    [
      'half a reply',
      { status: 200, body: '{"orders": [{"id"', type: 'application/json; charset=utf-8' },
      { status: false, message: { message: trouble, status: 200 }, data: null },
      { status: false, message: trouble, statusCode: 200, isRefused: false },
    ],
    [
      'a bare acknowledgement',
      { status: 200, body: '', type: 'text/html' },
      { status: true, message: '', data: null },
      { status: true, message: '', data: null, statusCode: 200 },
    ],
    [
      'a time-out',
      'timeout',
      { status: false, message: { message: expect.stringContaining('too long') }, data: null },
      { status: false, message: expect.stringContaining('too long'), isRefused: false },
    ],
    [
      'no network',
      'offline',
      { status: false, message: { message: expect.stringContaining('connection') }, data: null },
      { status: false, message: expect.stringContaining('connection'), isRefused: false },
    ],
  ])('%s', async (_, answer, read, written) => {
    answerRequests(() => answer);
    expect(await getRequestCall('orders')).toEqual(read);
    expect(await requestCall('orders', {})).toEqual(read);
    expect(await deleteRequestCall('orders')).toEqual(read);
    expect(await requestCallPut('orders', {})).toEqual(written);
    expect(await requestCallPatch('orders', {})).toEqual(written);
  });

  test('a reader gives the reply its form, or makes it a failure', async () => {
    // '7' becomes 7, the null name is left out, and `price` is dropped since no field reads it. An
    // array is no record, so the second answer fails although its status is 200.
    const options = { read: record({ id: needed(number), name: text }) };
    answerRequests(() => ({ status: 200, body: { id: '7', name: null, price: 5 } }));
    expect(await getRequestCall('orders', {}, 'v1/', options)).toHaveProperty('data', { id: 7 });
    const failure = { message: trouble, status: 200 };
    answerRequests(() => ({ status: 200, body: [] }));
    expect(await getRequestCall('orders', {}, 'v1/', options)).toMatchObject({ message: failure });
    expect(await requestCallPut('orders', {}, 'v1/', options)).toMatchObject({ status: false });
  });

  test('a request that is called off', async () => {
    answerRequests(() => ok);
    const controller = new AbortController();
    const result = getRequestCall('orders', {}, 'v1/', { signal: controller.signal });
    // The abort follows in the same turn, while `send` still waits for the token, so no reply can
    // have come yet.
    controller.abort();
    expect(await result).toEqual({
      status: false,
      message: { message: 'The request was cancelled.' },
      data: null,
    });
  });
});

describe('failures and the session', () => {
  const opened: unknown[] = [];

  beforeAll(() => {
    // `navigate` has no effect until the navigation is ready, so this fake container says it is,
    // and keeps what is dispatched in `opened`. On the route 'Splash', `meetUnauthorized` would
    // return before its toast.
    const container = createNavigationContainerRef();
    Object.assign(container, {
      isReady: () => true,
      addListener: () => () => {},
      getCurrentRoute: () => ({ name: 'Home' }),
      dispatch: ({ payload }: { payload: unknown }) => opened.push(payload),
    });
    navigationRef.current = container as unknown as typeof navigationRef.current;
  });

  // The flag says whether the token survives, the last value which type the modal gets, with null
  // for no modal. Of these answers only a 401 ends the session, and not when its body names a
  // block.
  test.each<[string, Answer, boolean, string | null]>([
    ['a refused token', { status: 401, body: { status: 'signed_out' } }, false, null],
    ['a 401 without a body', { status: 401 }, false, null],
    ['a blocked account', { status: 401, body: { status: 'blacklist' } }, true, 'blocked'],
    ['an account that cools off', { status: 401, body: { status: 'cool_off' } }, true, 'cool_off'],
    ['a forbidden request', { status: 403 }, true, null],
    ['a time-out', 'timeout', true, null],
    ['no network', 'offline', true, null],
  ])('%s', async (_, answer, staysSignedIn, blocked) => {
    opened.length = 0;
    await setPrefData('userInfo', { id: 7, token: 'good' });
    answerRequests(() => answer);
    // Two requests fail at once: the first refusal signs out and the second finds that done, while
    // a blocked account opens the modal for each, hence `[modal, modal]`.
    const results = await Promise.all([getRequestCall('orders'), getRequestCall('listings')]);

    expect(results.map(({ status }) => status)).toEqual([false, false]);
    expect(await getToken()).toBe(staysSignedIn ? 'good' : null);
    const modal = { name: 'BlockedUserModal', params: { type: blocked } };
    expect(opened).toEqual(blocked ? [modal, modal] : []);
  });

  test('a 401 for a guest or for an older token signs nobody out', async () => {
    const pending: ((answer: Answer) => void)[] = [];
    answerRequests(() => new Promise((resolve) => pending.push(resolve)));
    const asGuest = getRequestCall('token_transactions/total');
    // The request must be on its way before the next token is stored, or it would carry that one.
    await settle();
    await setPrefData('userInfo', { id: 7, token: 'older' });
    const withOlder = getRequestCall('users/info');
    await settle();
    await setPrefData('userInfo', { id: 7, token: 'newer' });
    // Neither null nor 'older' equals the stored 'newer', so `meetUnauthorized` doesn't sign out.
    pending.forEach((answer) => answer({ status: 401 }));

    await Promise.all([asGuest, withOlder]);
    expect(await getToken()).toBe('newer');
  });
});

describe('tokens earned by a request', () => {
  // The pop-up itself opens later.
  beforeAll(() => jest.useFakeTimers());
  afterAll(() => jest.useRealTimers());

  // One reply serves all rows, so only method and path decide. `afterPost` looks at how the path
  // of a post request ends: 'feed/posts' matches, 'feed/posts/some-slug/like' does not.
  const reply = { tokens_earned: 5, post_type: 'simple_post', post_data: { type: 'question' } };

  test.each([
    ['a new post', () => requestCall('feed/posts', {}), true],
    ['a new comment', () => requestCall('feed/comments', {}), true],
    ['a like', () => requestCall('feed/posts/some-slug/like', {}), false],
    ['an edit', () => requestCallPut('feed/posts/some-slug', {}), false],
    ['a list of posts', () => getRequestCall('feed/posts'), false],
  ])('%s', async (_, ask, announced) => {
    // Rows that announce tokens leave the flag set in the shared store, which would spoil the next
    // one.
    store.dispatch(sessionEnded('logout'));
    answerRequests(() => ({ status: 200, body: reply }));
    expect(await ask()).toMatchObject({ status: true, data: reply });
    expect(store.getState().tokenReducer.isTokenEarnedModalVisible).toBe(announced);
  });

  test('a reply without a body harms nothing', async () => {
    // The checks in `afterPost` get null here, and an error thrown there is caught, so the result
    // stays a success.
    answerRequests(() => ({ status: 201 }));
    expect(await requestCall('feed/posts', {})).toMatchObject({ status: true, data: null });
  });
});

async function sent(ask: () => Promise<unknown>) {
  // Each call has its own list, so two calls in one test don't mix.
  const requests = answerRequests(() => ok);
  await ask();
  return requests;
}
