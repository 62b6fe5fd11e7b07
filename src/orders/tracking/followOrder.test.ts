/*
 * Tests followOrder with a clock, a connection and a server that are moved by hand, so no real
 * time passes. follow() builds this world and hands out its controls, and each request stays open
 * until the test settles it, in whatever order it likes. The outcome is read from two logs: the
 * seconds at which requests went out, and the statuses and endings that were reported.
 */
import { readOrderTrackingStatus, type OrderTrackingStatus } from '../trackingTypes';
import { followOrder } from './followOrder';

/**
 * Goes through the same reader as real answers in fetchOrderStatus, so followOrder meets the same
 * shape here.
 */
const status = (current_overall_status: string) =>
  readOrderTrackingStatus({ overall_status: { current_overall_status } })!;
/**
 * Without an order_id the ending is reported under the id that followOrder was started with, here
 * 7.
 */
const over = (order_id?: string) =>
  readOrderTrackingStatus({ redirect_to_summary_page: true, item_details: { order_id } })!;

/** An order that is followed in a world where time, connection and answers are the test's. */
function follow() {
  let now = 0;
  // Holds one timer. The start is kept because ticks are counted from there and not from zero.
  let timer: { ms: number; action: () => void; started: number } | undefined;
  // Null stands for a connection that nobody has reported on yet.
  let connected: boolean | null = null;
  let inFront = true;
  const listeners = new Set<() => void>();
  const answers: ((reply: OrderTrackingStatus | null) => Promise<void>)[] = [];
  const asked: number[] = [];
  const events: string[] = [];

  const order = followOrder(
    7,
    {
      isInFront: () => inFront,
      onStatus: ({ overall_status }) => events.push(overall_status!.current_overall_status!),
      onOver: (id) => events.push(`over ${id}`),
    },
    {
      every(ms, action) {
        timer = { ms, action, started: now };
        return () => (timer = undefined);
      },
      reachability: {
        current: () => connected,
        subscribe(listener) {
          listeners.add(listener);
          return () => listeners.delete(listener);
        },
      },
      fetchStatus: () => {
        asked.push(now / 1000);
        return new Promise((resolve) =>
          answers.push(async (reply) => {
            resolve(reply);
            // Lets the callbacks that wait for the reply run first. Without this pause the test
            // would look at the events too early.
            await new Promise(process.nextTick);
          }),
        );
      },
    },
  );

  return {
    order,
    events,
    answers,
    asked,
    pass(seconds: number) {
      // Moves in steps of one second, so no tick is jumped over: a timer of 10 seconds started at
      // 0 fires at 10 and 20 within pass(25).
      for (const end = now + seconds * 1000; now < end;) {
        now += 1000;
        if (timer && (now - timer.started) % timer.ms === 0) timer.action();
      }
    },
    look: (isLooking: boolean) => void (inFront = isLooking),
    connect(isConnected: boolean) {
      connected = isConnected;
      listeners.forEach((listener) => listener());
    },
    // True once the timer is cancelled and the last listener has unsubscribed.
    isAtRest: () => !timer && listeners.size === 0,
  };
}

test('asks once in ten seconds while somebody looks, and never while the order is covered', () => {
  const { asked, pass, look, order } = follow();
  pass(25);
  look(false);
  pass(30);
  // The ticks at 30, 40 and 50 fall into the time when the order is covered, and ask nothing.
  expect(asked).toEqual([10, 20]);

  // Asking in between doesn't move the timer.
  look(true);
  // The clock stands at 55. This request goes out at once, and the tick at 60 still comes.
  void order.ask();
  pass(10);
  expect(asked).toEqual([10, 20, 55, 60]);
});

test('a connection that returns asks, whether or not somebody looks', () => {
  const { asked, connect, look, pass } = follow();
  // From null to true counts as a return and asks at 0; the second call changes nothing and
  // doesn't ask. The clock only gets to 5, so no tick of the timer mixes in.
  connect(true);
  connect(true);
  pass(3);
  connect(false);
  look(false);
  pass(2);
  connect(true);
  expect(asked).toEqual([0, 5]);
});

test('an answer that comes late, twice, empty or not at all never turns the order back', async () => {
  const { order, answers, events } = follow();
  // Five requests are open together, and the index in answers is the order of asking. Number 0
  // comes after 1 and is dropped as older. The empty reply to 3 doesn't count as newer, so 2 still
  // gets through, and the blank status of 4 reports nothing.
  for (let count = 0; count < 5; count++) void order.ask();
  await answers[1]!(status('Picked up'));
  await answers[0]!(status('Cooking'));
  await answers[3]!(null);
  await answers[2]!(status('At the door'));
  await answers[4]!(status(''));
  expect(events).toEqual(['Picked up', 'At the door']);

  void order.ask();
  void order.ask();
  // The later request ends the order, so the earlier one, answered afterwards, can't bring it
  // back.
  await answers[6]!(over('A-7'));
  await answers[5]!(status('At the door'));
  expect(events.slice(2)).toEqual(['over A-7']);
});

test('an order that ends while it is covered waits for somebody to look', async () => {
  const { order, answers, events, look } = follow();
  void order.ask();
  look(false);
  await answers[0]!(over());
  expect(events).toEqual([]);

  look(true);
  void order.ask();
  // The ending that came unseen was not reported, so it takes a new answer while somebody looks,
  // and then it is reported once.
  await answers[1]!(over());
  expect(events).toEqual(['over 7']);
});

test('once stopped, nothing asks and no answer counts', async () => {
  const { order, answers, asked, events, connect, pass, isAtRest } = follow();
  void order.ask();
  order.stop();
  // This request was already out when the order was stopped. Its answer still arrives but reports
  // nothing, and asked keeps just that one entry.
  await answers[0]!(status('Cooking'));
  connect(true);
  pass(30);
  expect(events).toEqual([]);
  expect(asked).toEqual([0]);
  expect(isAtRest()).toBe(true);
});
