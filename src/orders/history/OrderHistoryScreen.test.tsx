/*
 * Renders the order history against a test backend that holds list and order requests until the
 * test answers them, so late, failed and overlapping answers can be played in a chosen order.
 * `open` starts the screen and returns the held requests, named like "Cancelled 1" for status and
 * page, or "71 order_summary" for order and action. The tests press buttons, answer by place or by
 * name, then read the order names or the current route. They share one store, so the profile is
 * set again before each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { settle } from '@/core/net/settle';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { eventBus } from '@/core/util/eventBus';

import OrderHistoryScreen from './OrderHistoryScreen';

const alert = jest
  .spyOn(jest.requireActual('react-native').Alert, 'alert')
  .mockImplementation(() => undefined);

// The guest test leaves another state behind if it stops halfway, hence a signed-in person before
// every test.
beforeEach(() => void store.dispatch(setUserProfile({ id: 7 })));

/** One order for each page, named after what was asked for. */
const pageOf = (status: string, page: string): Answer => ({
  status: 200,
  body: {
    total_pages: 3,
    orders: [
      {
        id: `${status.length}${page}`,
        merchant_id: 5,
        restaurant_details: { name: `Order of "${status}", page ${page}` },
        order_status: 'Delivered',
        order_review_possible: true,
        order_review_rating: null,
      },
    ],
  },
});

/** The history with two chips. Orders, and what is pressed at one, wait until the test answers the request. */
async function open() {
  // In the order of asking: the first list request is at 0, and whatever was asked last is at -1.
  const waiting: { asked: string; answer: (answer?: Answer) => Promise<void> }[] = [];
  const hold = (asked: string, usual: Answer) =>
    new Promise<Answer>((resolve) =>
      waiting.push({
        asked,
        // Without an argument the usual answer is sent. The wait lets the screen take it in before
        // the test looks.
        answer: async (answer = usual) => {
          resolve(answer);
          await settle(20);
        },
      }),
    );
  answerRequests(({ path, query }) => {
    // Answered at once and never held, so the places in `waiting` aren't shifted by it.
    if (path.endsWith('order_history_filters')) return { status: 200, body: ['All', 'Cancelled'] };
    // The third and fourth parts of the path are the order and the action, as 71 and
    // order_summary. A list request has no fourth part and goes on to the query.
    const [, , id, action] = path.split('/');
    if (action) return hold(`${id} ${action}`, { status: 200, body: { id: Number(id) } });
    // With no status chosen the name begins with a space: " 1" is page one of all orders.
    const [status, page] = [query.get('order_status')!, query.get('page_no')!];
    return hold(`${status} ${page}`, pageOf(status, page));
  });
  renderScreen(
    { Home: null, Auth: null, OrderDetailsProfile: null, OrderHistory: OrderHistoryScreen },
    'OrderHistory',
  );
  // The first list request has to be in `waiting` before a test reaches for `waiting[0]`.
  await settle(20);
  return waiting;
}

const shown = () => screen.queryAllByText(/^Order of/).map(({ props }) => props.children);
const choose = async (name: string) => {
  fireEvent.press(screen.getByRole('radio', { name }));
  await settle(20);
};

test('the orders shown are those of the chosen status, whatever comes late or fails', async () => {
  const waiting = await open();
  expect(screen.getByRole('radio', { name: 'All' })).toBeChecked();
  await choose('Cancelled');
  expect(waiting.map(({ asked }) => asked)).toEqual([' 1', 'Cancelled 1']);

  // The answer for all orders comes after the choice of "Cancelled", so nothing of it may be
  // shown.
  await waiting[0]!.answer();
  expect(shown()).toEqual([]);
  await waiting[1]!.answer({ status: 500 });
  fireEvent.press(screen.getByRole('button', { name: 'REFRESH' }));
  await settle(600);
  // REFRESH adds a new request at the end; the failed one at 1 is used up.
  expect(waiting.at(-1)!.asked).toBe('Cancelled 1');
  await waiting.at(-1)!.answer();
  expect(shown()).toContain('Order of "Cancelled", page 1');
  expect(shown().join()).not.toContain('""');

  // Choosing the same status leaves the query as it was. Later pages may still be asked for, so
  // just page one is ruled out.
  const asked = waiting.length;
  await choose('Cancelled');
  expect(waiting.slice(asked).map((one) => one.asked)).not.toContain('Cancelled 1');
});

test('a guest is offered the sign-in, and then sees their orders', async () => {
  store.dispatch(setUserProfile(null));
  const waiting = await open();
  // A failed list together with no viewer is what makes the screen offer the sign-in.
  await waiting[0]!.answer({ status: 401 });
  fireEvent.press(screen.getByRole('button', { name: 'SIGN UP OR LOG IN' }));
  await settle(600);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Auth',
    params: { leadsBack: true },
  });

  act(() => navigationRef.goBack());
  act(() => void store.dispatch(setUserProfile({ id: 7 })));
  await settle(20);
  // The new viewer changes the query, so the orders are asked for again and the last request is
  // theirs.
  await waiting.at(-1)!.answer();
  expect(shown()).toContain('Order of "", page 1');
});

test('a review that was sent brings the orders anew', async () => {
  const waiting = await open();
  await waiting[0]!.answer();
  act(() => eventBus.emit('orderReviewSubmitted', 1));
  await settle(20);
  expect(waiting.at(-1)!.asked).toBe(' 1');
});

test('an order that cannot be repeated says so, and can be tried again', async () => {
  const waiting = await open();
  await waiting[0]!.answer();
  fireEvent.press(screen.getByRole('button', { name: 'ORDER AGAIN' }));
  await settle(20);
  // The last request is the repeat. Its failure has to end in one alert, with the person still on
  // the history.
  await waiting.at(-1)!.answer({ status: 500 });
  expect(alert).toHaveBeenCalledTimes(1);
  expect(navigationRef.getCurrentRoute()?.name).toBe('OrderHistory');
  expect(screen.getByRole('button', { name: 'ORDER AGAIN' })).toBeEnabled();
});

test('of two orders whose details are asked for the second opens; only one is repeated at a time', async () => {
  const waiting = await open();
  const orders = [71, 72].map((id) => ({ id, merchant_id: 5, order_status: 'Delivered' }));
  await waiting[0]!.answer({ status: 200, body: { total_pages: 1, orders } });

  fireEvent.press(screen.getAllByRole('button', { name: 'ORDER AGAIN' })[0]!);
  // The cards share one `isRepeating`, so a press at the first disables the second too.
  for (const again of screen.getAllByRole('button', { name: 'ORDER AGAIN' })) {
    expect(again).toBeDisabled();
  }

  const details = screen.getAllByText('VIEW DETAILS');
  details.forEach((link) => fireEvent.press(link));
  await settle(20);
  // Found by name, because the unanswered repeat is also among the held requests.
  const answer = (request: string) => waiting.find(({ asked }) => asked === request)!.answer();
  await answer('71 order_summary');
  expect(navigationRef.getCurrentRoute()?.name).toBe('OrderHistory');
  await answer('72 order_summary');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'OrderDetailsProfile',
    params: { item: { id: 72 } },
  });
});
