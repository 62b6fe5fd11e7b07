/*
 * Generates random sequences of steps with fast-check and plays each in a new room, where devices,
 * network, backend and bank run on one mocked clock. `stepsOn` turns named steps into commands. A
 * command whose condition doesn't hold when its turn comes is skipped, so a sequence may be drawn
 * in any order. Each story passes through `enter`, its steps, `judge` and `leave`; `judge` throws
 * on a fault, which fails the property and makes fast-check look for a shorter story.
 */
import {
  assert,
  asyncModelRun,
  asyncProperty,
  boolean,
  commands,
  constantFrom,
  record,
  type AsyncCommand,
} from 'fast-check';

import type { BankEnd } from './backend';
import type { Device } from './device';
import { FATES, KINDS } from './network';
import { devices, openRoom, seen, type Name, type Room } from './room';

/**
 * What people do with a cart until it is paid, on one phone or in two tabs, and what becomes of requests and
 * payments: any of it, in any order. A failure prints the shortest story that was found, with each request.
 *
 *     RUNS=5000 SEED=7 SEEN=1 npx jest e2e/anyOrder/payments --selectProjects phone
 */
const RUNS = Number(process.env.RUNS ?? 300);
/**
 * The same seed and number of runs draw the same stories, so a failure returns on the next run.
 * Another seed tries other stories.
 */
const SEED = Number(process.env.SEED ?? 1);

/**
 * Model and real system are one and the same room: conditions read the live devices, and no second
 * copy of the state has to be kept in step.
 */
type Step = AsyncCommand<Room, Room>;

const step = (
  name: string,
  canBe: (room: Room) => boolean,
  happen: (room: Room) => unknown,
): Step => ({
  // fast-check prints a failing sequence with these names.
  toString: () => name,
  check: canBe,
  async run(room) {
    // Noted before anything happens, so that the requests it causes stand below it in the printed
    // story.
    room.note(`— ${name}`);
    await happen(room);
    // Nobody presses twice in less.
    await room.pass(400);
  },
});
const always = () => true;

/** Steps that can be taken on each device. Who goes to another tab needs a moment. */
const on =
  (names: readonly Name[]) =>
  (
    name: string,
    canBe: (device: Device) => boolean,
    happen: (device: Device, room: Room) => void | Promise<void>,
  ): Step[] =>
    names.map((of) =>
      step(
        `${of}: ${name}`,
        () => canBe(devices[of]),
        async (room) => {
          if (names.length > 1) await room.pass(2000);
          // The condition was checked before the 2 s in which an answer may have come or the page
          // changed, so it is asked again. If it no longer holds, the step only lets time pass.
          if (canBe(devices[of])) await happen(devices[of], room);
        },
      ),
    );

const isAt = (page: string) => (device: Device) => device.page() === page && !device.bank();
const inCart = (device: Device) => isAt('cart')(device) && !device.isCovered();
const hasFailed = (device: Device) => inCart(device) && device.error() !== null;
const canPayAtOnce = (device: Device) =>
  inCart(device) && !device.error() && !device.isWaiting() && device.hasDishes();
const isAtStep =
  (...steps: string[]) =>
  (device: Device) =>
    isAt('options')(device) && steps.includes(device.step()!);
/** On the page with all ways to pay, or before the button that leads there. */
const canChoose = (device: Device) => {
  // Without a failure `state` is undefined, and `hasFailed` keeps `canRetry` false.
  const { state } = device.error() ?? {};
  const canRetry = hasFailed(device) && state !== 'undecided' && state !== 'unsure';
  return isAtStep('ready')(device) || canPayAtOnce(device) || (canRetry && device.hasDishes());
};

/** The bank's page is there, or on its way. */
const meetsBank = (device: Device) =>
  device.bank() !== null || device.isCovered() || isAtStep('begun')(device);
/**
 * `meetsBank` also holds while the bank's page is still on its way, so it gets 2.5 s to open. If
 * it doesn't, the step does nothing.
 */
const atBank = (answer: (device: Device) => void) => async (device: Device, room: Room) => {
  if (!device.bank()) await room.pass(2500);
  if (device.bank()) answer(device);
};

/**
 * The name in the story, what becomes of the money, and the `isProven` that `decide` gets. Plain
 * approval and a failing page both end as 'paid' and differ only in the last.
 */
const BANK: [string, BankEnd, boolean][] = [
  ['approve', 'paid', true],
  ['approve; the money takes 20 s', { paidAfter: 20_000 }, true],
  ['approve; the money takes 2 min, and the page fails', { paidAfter: 120_000 }, false],
  ['approve; the money takes 3 h', { paidAfter: 3 * 3_600_000 }, true],
  ['approve; the page fails', 'paid', false],
  ['approve; nothing comes', 'never', true],
  ['decline', 'declined', false],
];

/**
 * In two tabs each device step exists twice, as in "phone: + dosa" and "tab: + dosa", so one story
 * can mix both.
 */
function stepsOn(names: readonly Name[]) {
  const each = on(names);
  const oneOf = (...steps: Step[]) => constantFrom(...steps);
  const coming = oneOf(
    ...each('open the app', isAt('closed'), (device) => device.open()),
    ...each('+ dosa', isAt('menu'), (device) => device.add('Dosa')),
    ...each(
      'VIEW CART',
      (device) => isAt('menu')(device) && device.hasDishes(),
      (device) => device.openCart(),
    ),
  );
  const paying = oneOf(
    ...each('PAY in one touch', canPayAtOnce, (device) => device.payInOneTouch()),
    ...each('pay by card', canChoose, (device) => device.payOnline(false)),
    ...each('pay by UPI', canChoose, (device) => device.payOnline(true)),
    ...each('pay in cash', canChoose, (device) => device.payInCash()),
  );
  const answering = oneOf(
    ...each('VERIFY PAYMENT', isAtStep('unverified'), (device) => device.verifyAgain()),
    ...each(
      'VERIFY over the cart',
      (device) => hasFailed(device) && device.error()!.state === 'undecided',
      (device) => device.checkAgain(),
    ),
    ...each('× on the failure', hasFailed, (device) => device.closeFailure()),
  );
  const leaving = oneOf(
    ...each(
      'back under the cover',
      (device) => device.isCovered() || isAtStep('begun', 'verifying')(device),
      (device) => device.goBack(),
    ),
    ...each('back to the cart', isAtStep('ready'), (device) => device.backToCart()),
    ...each(
      'to the menu',
      (device) => inCart(device) || isAt('confirmation')(device),
      (device) => device.openMenu(),
    ),
    ...each(
      '+ kulfi',
      (device) => inCart(device) && device.hasDishes(),
      (device) => device.add('Kulfi'),
    ),
    ...each(
      'another cart',
      (device) => isAt('menu')(device) && device.hasDishes(),
      (device) => device.beginAnotherCart(),
    ),
  );
  const interrupted = oneOf(
    ...each(
      'the app is closed',
      (device) => device.page() !== 'closed',
      (device) => device.close(),
    ),
    // Tabs share their sign-in, and begin anew without it.
    ...(names.length > 1
      ? []
      : each(
          'the sign-in runs out',
          (device) => device.page() !== 'closed' && !device.bank(),
          (device) => device.loseSignIn(),
        )),
    ...each(
      'no line for 10 s',
      (device) => device.isOnline(),
      (device) => device.loseLine(10_000),
    ),
  );
  const bank = oneOf(
    ...BANK.flatMap(([name, end, isProven]) =>
      each(
        `bank: ${name}`,
        meetsBank,
        atBank((device) => device.decide(end, isProven)),
      ),
    ),
    ...each(
      'bank: close',
      meetsBank,
      atBank((device) => device.closeBank()),
    ),
  );
  // These act on the room, since the page that asked may be gone. `approveRequest` takes the
  // oldest request off the queue, which is why `hasRequests` must hold first.
  const upiApp = oneOf(
    ...(
      [
        ['at once', 'paid'],
        ['the money takes 3 min', { paidAfter: 180_000 }],
      ] as const
    ).map(([name, end]) =>
      step(
        `UPI app: approve what is still open, ${name}`,
        (room) => room.hasRequests(),
        (room) => room.approveRequest(end),
      ),
    ),
  );
  // 660 s goes past the 600 s for which `findFaults` lets a press count: a cash order sent after
  // that is reported as unasked.
  const waiting = oneOf(
    ...[3, 15, 120, 660, 3 * 3600].map((seconds) =>
      step(`${seconds} s`, always, (room) => room.pass(seconds * 1000)),
    ),
  );
  // 4 kinds and 8 fates make 32 steps. Each only queues a fate, which the next request of that
  // kind uses up, perhaps many steps later.
  const trouble = oneOf(
    ...KINDS.flatMap((kind) =>
      FATES.map((fate) => step(`next ${kind}: ${fate}`, always, (room) => room.meet(kind, fate))),
    ),
  );
  // Groups are drawn evenly from 18 entries, so repeating one raises its share: paying has 4 in
  // 18, leaving 1 in 18. The size 'max' lets stories grow towards 150 commands, which the default
  // would keep much shorter.
  return commands(
    [
      ...[coming, coming, coming, paying, paying, paying, paying, answering, answering],
      ...[leaving, interrupted, bank, bank, bank, upiApp, upiApp, waiting, trouble],
    ],
    { maxCommands: 150, size: 'max' },
  );
}

test.each<[string, Name[]]>([
  ['on one phone', ['phone']],
  ['in two tabs', ['phone', 'tab']],
])(
  '%s nobody pays or orders twice, unasked, or for nothing, and everybody hears of their order',
  async (_, names) => {
    const rules = record({
      guards: boolean(),
      hearsFromBank: boolean(),
      isQuickWithCash: boolean(),
    });
    const story = asyncProperty(rules, stepsOn(names), async (how, steps) => {
      const room = openRoom(how, names);
      try {
        await room.enter();
        await asyncModelRun(() => ({ model: room, real: room }), steps);
        await room.judge();
      } finally {
        // Runs after a failure too, because the devices outlive the room. It closes them and keeps
        // the time reached; `judge` alone passes more than 25 hours, and the next story must not
        // begin before that.
        await room.leave();
      }
    });
    await assert(story, { numRuns: RUNS, seed: SEED });
    if (process.env.SEEN) process.stdout.write(JSON.stringify(seen, null, 2));
  },
  600_000,
);
