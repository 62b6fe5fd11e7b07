import {
  assert,
  asyncModelRun,
  asyncProperty,
  boolean,
  commands,
  constantFrom,
  record,
  subarray,
  type AsyncCommand,
} from 'fast-check';

import { FATES, KINDS } from './network';
import { openRoom, type Room } from './room';

/**
 * What people do with a menu and its cart, what their other phone does meanwhile, and what becomes of
 * requests: any of it, in any order. A failure prints the shortest story that was found, with each request.
 *
 *     RUNS=5000 SEED=7 npx jest e2e/anyOrder/cart --selectProjects phone
 */
const RUNS = Number(process.env.RUNS ?? 300);
const SEED = Number(process.env.SEED ?? 1);

type Step = AsyncCommand<Room, Room>;

const step = (
  name: string,
  canBe: (room: Room) => boolean,
  happen: (room: Room) => unknown,
): Step => ({
  toString: () => name,
  check: canBe,
  async run(room) {
    room.note(`— ${name}`);
    await happen(room);
    // Nobody presses twice in less.
    await room.pass(100);
  },
});

const oneOf = (...steps: Step[]) => constantFrom(...steps);
const always = () => true;
const inAnyMenu = (room: Room) => room.page() === 'RestaurantsDetails' && room.hasMenu();
const inMenu = (room: Room) => inAnyMenu(room) && !room.isElsewhere();
const inCart = (room: Room) => room.page() === 'CartScreen';

const opening = oneOf(
  step(
    'open the menu',
    (room) => room.page() === 'Home',
    (room) => room.openMenu(),
  ),
  step(
    'open the cart on FOOD',
    (room) => room.page() === 'Home' && room.hasCartThere(),
    (room) => room.openCartOfHome(),
  ),
  step(
    'open another restaurant',
    (room) => room.page() === 'Home',
    (room) => room.openOtherMenu(),
  ),
);
const waiting = oneOf(
  ...[500, 1500, 3000].map((ms) => step(`${ms / 1000} s`, always, (room) => room.pass(ms))),
);
const dishes = oneOf(
  ...[0, 1].flatMap((dish) => [
    step(
      `+ dish ${dish}`,
      (room) => inMenu(room) || inCart(room),
      (room) => room.add(dish),
    ),
    step(
      `− dish ${dish}`,
      (room) => (inMenu(room) || inCart(room)) && room.shownOf(dish) > 0,
      (room) => room.takeAway(dish),
    ),
  ]),
);
const modes = oneOf(
  step(
    'DELIVERY',
    (room) => inAnyMenu(room) && room.mode() !== 'delivery',
    (room) => room.chooseMode('delivery'),
  ),
  step(
    'PICKUP',
    (room) => inAnyMenu(room) && room.mode() !== 'take_away',
    (room) => room.chooseMode('take_away'),
  ),
);
const slots = oneOf(
  // The clock offers slots, or takes off the one there is.
  ...['07:30 PM', '08:00 PM'].map((time) =>
    step(
      `slot ${time}`,
      (room) => inMenu(room) && !room.hasSlot(),
      (room) => room.chooseSlot(time),
    ),
  ),
  step(
    'no slot',
    (room) => inMenu(room) && room.hasSlot(),
    (room) => room.chooseSlot(null),
  ),
);
const pages = oneOf(
  step(
    'VIEW CART',
    (room) => inMenu(room) && room.hasDishes(),
    (room) => room.openCart(),
  ),
  step('back to the menu', inCart, (room) => room.closeCart()),
  step('back to FOOD', inAnyMenu, (room) => room.goHome()),
);
const details = oneOf(
  step('note “hot”', inCart, (room) => room.writeNote('hot')),
  step('note “no onions”', inCart, (room) => room.writeNote('no onions')),
  step('deliver to Home', inCart, (room) => room.deliverTo(0)),
  step('deliver to Work', inCart, (room) => room.deliverTo(1)),
  step('tokens on or off', inCart, (room) => room.switchTokens()),
  step('coupon on', inCart, (room) => room.applyCoupon()),
  step('coupon off', inCart, (room) => room.removeCoupon()),
  step('PAY', inCart, (room) => void room.pay()),
);
const otherPhone = oneOf(
  step('other phone: + dish 1', always, (room) => room.other.add()),
  step('other phone: the other mode', always, (room) => room.other.switchMode()),
  step('other phone: another note', always, (room) => room.other.writeNote('no ice')),
  step('other phone orders the cart', always, (room) => room.other.order()),
);
const trouble = oneOf(
  ...KINDS.flatMap((kind) =>
    FATES.filter((fate) => fate !== 'refused' || kind === 'dish' || kind === 'change').map((fate) =>
      step(`next ${kind}: ${fate}`, always, (room) => room.meet(kind, fate)),
    ),
  ),
);

test('whatever happens in whatever order: the cart is as it was wished, or the person was told', async () => {
  const room = await openRoom();
  const settings = record({
    slow: subarray([...KINDS], { maxLength: 3 }),
    hasCart: boolean(),
  });
  const steps = commands(
    [
      ...[opening, waiting, waiting, dishes, dishes, modes, slots, pages, details, otherPhone],
      ...[trouble, trouble],
    ],
    { maxCommands: 20, size: 'max' },
  );
  const story = asyncProperty(settings, steps, async (setting, steps) => {
    await room.enter(setting);
    await asyncModelRun(() => ({ model: room, real: room }), steps);
    await room.expectAgreement();
  });
  await assert(story, { numRuns: RUNS, seed: SEED });
}, 600_000);
