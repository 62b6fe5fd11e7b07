/*
 * Drives the whole notification list through presses, against a small backend that remembers what
 * has been read. The tests compare what the screen shows, the unread count in the store and the
 * requests that were sent. Between them they cover double presses, failed marking with a second
 * try, paging, and reading everything at once.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { settle } from '@/core/net/settle';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { toasts } from '@/core/util/toast';

import NotificationScreen from './NotificationScreen';

const HISTORY = 'v1/notification_histories';
const unread = () => store.getState().cartReducer.unreadNotificationCount;
/**
 * Returns to the list and lets the move and its requests settle, since a row opens nothing while
 * the list isn't focused.
 */
const back = async () => {
  act(() => navigationRef.goBack());
  await settle(400);
};

/** A backend that knows two notifications a page, of which those on the first are unread. */
async function openList(answers: Record<string, () => Answer | undefined> = {}) {
  // Notifications 3 and 4, the second page, start out as read. The count below is 4 less the size
  // of this set: 2 at first, 1 once one more is read.
  const read = new Set([3, 4]);
  const requests = answerRequests(({ method, path, query, body }) => {
    // A test's own answer goes first; undefined falls through to the usual one, so a test can fail
    // a single request and later let it pass.
    const answer = answers[`${method} ${path}`]?.();
    if (answer) return answer;
    const { id } = (body ?? {}) as { id?: number };
    if (path.endsWith('unread_count')) return { status: 200, body: 4 - read.size };
    if (method === 'patch') {
      // A body without an id means the bulk update, which reads the two that were still unread.
      (id ? [id] : [1, 2]).forEach((one) => read.add(one));
      return { status: 200, body: { id } };
    }
    // Page 1 gives 1 and 2, page 2 gives 3 and 4. Only the first page says that more follow.
    const first = Number(query.get('page_no')) * 2 - 1;
    const notifications = [first, first + 1].map((one) => ({
      id: one,
      title: `News ${one}`,
      created_at: '2027-01-02T09:05:00+05:30',
      is_read: read.has(one) ? 1 : 0,
      notification_data: {
        notification_type: 'posts_like',
        slug: `post-${one}`,
        notifiable_id: one,
      },
    }));
    return { status: 200, body: { notifications, has_next_page: first === 1 } };
  });
  store.dispatch(setUserProfile({ id: 7, name: 'Asha' }));
  renderScreen({ Feed: null, NotificationScreen, HorizontalFeed: null }, 'NotificationScreen');
  await screen.findByText('News 1');
  const marks = () => requests.filter(({ method }) => method === 'patch');
  return { requests, marks };
}

test('two presses read a notification once and open it once, and the badges agree', async () => {
  const { marks } = await openList();
  expect(unread()).toBe(2);
  // Both presses come before anything settles, so the second meets the guard of the first.
  fireEvent.press(screen.getByText('News 1'));
  fireEvent.press(screen.getByText('News 1'));
  await settle(400);
  expect(navigationRef.getRootState()!.routes.map(({ name }) => name)).toEqual([
    'Feed',
    'NotificationScreen',
    'HorizontalFeed',
  ]);
  expect(navigationRef.getCurrentRoute()!.params).toMatchObject({
    type: 'simple_post',
    slug: 'post-1',
  });
  expect(unread()).toBe(1);

  // The row is marked as read by now, so this press opens it again but sends no second request.
  await back();
  fireEvent.press(screen.getByText('News 1'));
  await settle(400);
  expect(marks()).toHaveLength(1);
});

test('one that could not be marked as read still counts, and can be read later', async () => {
  let fails = true;
  const { marks } = await openList({
    [`patch ${HISTORY}`]: () => (fails ? { status: 500 } : undefined),
  });
  fireEvent.press(screen.getByText('News 2'));
  await settle(400);
  expect(unread()).toBe(2);
  await back();
  fails = false;
  fireEvent.press(screen.getByText('News 2'));
  await settle(400);
  // The failed try has to release the notification, or this second request would never be sent.
  expect(marks()).toHaveLength(2);
  expect(unread()).toBe(1);
});

test('more comes when asked for; all are read at once, or the person hears why not', async () => {
  let fails = true;
  const { requests } = await openList({
    [`patch ${HISTORY}/bulk_update_notifications`]: () => (fails ? 'offline' : undefined),
  });
  fireEvent.press(screen.getByText('Load more'));
  await screen.findByText('News 4');

  const told: unknown[] = [];
  const stop = toasts.listen((toast) => told.push(toast.type));
  fireEvent.press(screen.getByText('MARK ALL AS READ'));
  await settle(400);
  expect(told).toEqual(['error']);
  // A failed bulk update leaves the count as it was.
  expect(unread()).toBe(2);
  stop();

  fails = false;
  fireEvent.press(screen.getByText('MARK ALL AS READ'));
  await settle(400);
  expect(unread()).toBe(0);
  expect(screen.queryByText('News 4')).toBeNull();
  // Requests without a page number drop out. The last '1' is the reload after the successful bulk
  // update, which also explains why News 4 is gone; the failed one caused no reload.
  const pages = requests.flatMap(({ query }) => query.get('page_no') ?? []);
  expect(pages).toEqual(['1', '2', '1']);
});
