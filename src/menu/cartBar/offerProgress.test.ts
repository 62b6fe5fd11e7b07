/*
 * Checks which words the cart bar shows for the next offer, when an applied offer counts as news,
 * and what it is said to have brought. The table cases run followCart from noProgress and hand the
 * result to missingText, so they cover the choice of the offer and its wording together. The
 * celebration tests feed each result back in as the state before the next cart, since followCart
 * itself remembers nothing. gainText is tested alone, because it needs nothing but a cart.
 */
import type { CartInfo } from '@/cart/cartTypes';

import type { AutoAppliedOffer } from '../menuTypes';
import type { MenuOffers } from './nextOffer';
import { followCart, noProgress } from './offerProgress';
import { gainText, missingText } from './offerTexts';

/**
 * Spread into the offers below, so that a case spells out only its threshold and the dishes that
 * it asks for.
 */
const rupees = { reward_category_name: 'Rupees Off', value: 50, promotional_code: 'FIFTY' };
const percent = { reward_category_name: 'Percentage Off', value: 10, promotional_code: 'TEN' };
const delivery = { reward_category_name: 'Free Delivery' };
const desserts = { pos_category_id: 'd', pos_category_name: 'Desserts' };
const pizzas = {
  pos_category_id: 'p',
  purchase_pos_category_id: 'p',
  purchase_pos_category_name: 'Pizzas',
};

/**
 * Both dish ids lead to a category used above: kulfi to d (desserts) and margherita to p (pizzas).
 * A cart line carries just its pos_item_id, so this table is what ties it to a category. Leaving
 * out mov gives a menu without a gift threshold.
 */
const menu = (offers: AutoAppliedOffer[], mov?: number): MenuOffers => ({
  auto_applied_offers: offers,
  free_items: { mov, items: [] },
  items: { kulfi: { pos_category_id: 'd' }, margherita: { pos_category_id: 'p' } } as never,
});

/**
 * item_count is 1 even without dishes, because followCart returns early for a count of 0 and would
 * never look at the offers. The extra fields are spread last, so they can replace a default, as
 * item_count: 0 does further down.
 */
const cart = (sub_total: number, more: object = {}, ...dishes: string[]) =>
  ({
    item_count: 1,
    sub_total,
    cart_items: dishes.map((pos_item_id) => ({ item_id: 7, quantity: 1, pos_item_id })),
    ...more,
  }) as Partial<CartInfo>;

// No cart in this table has reward_applied, so followCart goes past its news branches and returns
// what missingForNextOffer finds. At 300.1, for example, the offer from 200 is reached and the one
// from 400 lacks 99.90. The order of the offers in the menu does not decide: the first case lists
// 400 before 200 and still expects the one from 200.
test.each<[string, MenuOffers, Partial<CartInfo>, string | null]>([
  [
    'the cheapest offer that is not reached',
    menu([
      { ...percent, minimum_order_value: 400 },
      { ...rupees, minimum_order_value: 200 },
    ]),
    cart(150),
    'Add items worth ₹50.00 more & get ₹50 OFF with code FIFTY',
  ],
  [
    'the next one after it',
    menu([
      { ...percent, minimum_order_value: 400 },
      { ...rupees, minimum_order_value: 200 },
    ]),
    cart(300.1),
    'Add items worth ₹99.90 more & get 10% OFF with code TEN',
  ],
  [
    'free delivery',
    menu([{ ...delivery, minimum_order_value: 199 }]),
    cart(198.4),
    'Add items worth ₹0.60 more to unlock *free delivery.*',
  ],
  ['nothing that is reached', menu([{ ...delivery, minimum_order_value: 199 }]), cart(199), null],
  [
    'a gift before any offer',
    menu([{ ...rupees, minimum_order_value: 200 }], 500),
    cart(150),
    'Add items worth ₹350.00 more to unlock *Free gift*',
  ],
  ['no gift that lacks less than a rupee', menu([], 199), cart(198.4), null],
  [
    'a category, whatever the cart is worth',
    menu([{ ...rupees, minimum_order_value: 200, offer_item_details: desserts }]),
    cart(900, {}, 'margherita'),
    'Add item from *Desserts* category to get ₹50 OFF',
  ],
  [
    'a dish that a category brings',
    menu([{ ...rupees, free_item: { name: 'Kulfi' }, offer_item_details: desserts }]),
    cart(900),
    'Add item from *Desserts* category to get *Kulfi* free',
  ],
  [
    'what is missing once the category is there',
    menu([{ ...rupees, minimum_order_value: 200, offer_item_details: desserts }]),
    cart(150, {}, 'kulfi'),
    'Add items worth ₹50.00 more & get ₹50 OFF with code FIFTY',
  ],
  [
    'the second of a pair',
    menu([
      {
        reward_category_name: 'BOGO',
        minimum_order_value: 500,
        offer_item_details: { ...pizzas, purchase_qty: 1 },
      },
    ]),
    cart(600, {}, 'margherita'),
    'Add another item from Pizzas to get it for free',
  ],
  [
    'how to get a pair that can not be counted',
    menu([
      {
        reward_category_name: 'BOGO',
        promotional_code: 'PAIR',
        minimum_order_value: 500,
        offer_item_details: pizzas,
      },
    ]),
    cart(300, {}, 'margherita'),
    'Apply *PAIR* on cart to get an item for free',
  ],
  [
    'no deal of the day without its dish, nor what follows it',
    menu([
      {
        ...percent,
        reward_category_name: 'Deal of the Day',
        minimum_order_value: 100,
        offer_item_details: { pos_item_id: 'kulfi' },
      },
      { ...rupees, minimum_order_value: 200 },
    ]),
    cart(50, {}, 'margherita'),
    null,
  ],
])('the bar tells of %s', (_, offers, present, text) => {
  // A null passes through the && untouched, so a case that expects no words compares null with
  // null and missingText is not called.
  const { missing } = followCart(noProgress, offers, present);
  expect(missing && missingText(missing)).toBe(text);
});

// The reward stays the same throughout while the subtotal moves. The news therefore comes from
// isTold and the thresholds, not from a change of reward.
test('an offer is celebrated once, for as long as the cart has it', () => {
  const reward = { reward_applied: { reward_category: 'Rupees Off' } };
  const offers = menu([
    { ...rupees, minimum_order_value: 200 },
    { ...percent, minimum_order_value: 400 },
  ]);
  // Each step holds a cart, the amount still missing and the news. The first offer takes the whole
  // step at 250, so its amount is undefined; the next step, at 300, tells of the 100.00 missing
  // for 400. At 450 nothing is left to reach. The cart of 150 without a reward sets isTold back to
  // false, and the emptied cart keeps its 50.00, which is why the last step celebrates again.
  const steps: [Partial<CartInfo>, string | undefined, string | undefined][] = [
    [cart(150), '50.00', undefined],
    [cart(250, reward), undefined, 'firstOffer'],
    [cart(300, reward), '100.00', undefined],
    [cart(250, reward), '150.00', undefined],
    [cart(300, reward), '100.00', undefined],
    [cart(450, reward), undefined, 'lastOffer'],
    [cart(150), '50.00', undefined],
    [cart(0, { item_count: 0 }), '50.00', undefined],
    [cart(250, reward), undefined, 'firstOffer'],
  ];
  // Carried from step to step, so a step can't be moved or removed without changing what the later
  // ones expect.
  let progress = noProgress;
  for (const [present, amount, news] of steps) {
    progress = followCart(progress, offers, present);
    expect([progress.missing?.amount, progress.news]).toEqual([amount, news]);
  }
});

// With no auto-applied offers, the second call misses the shortcut for a menu with exactly one. It
// has to get null from missingForNextOffer: 'allReached' would add the news 'lastOffer'.
test('with gifts, too, a press after the first one celebrates nothing', () => {
  const claimed = cart(600, { reward_applied: { reward_category: 'Free Item' } });
  const first = followCart(noProgress, menu([], 500), claimed);
  const second = followCart(first, menu([], 500), claimed);
  expect([first, second]).toEqual([
    { missing: null, isTold: true, news: 'firstOffer' },
    { missing: null, isTold: true },
  ]);
});

// The 50 rupees are 250.3 less 200.3. The delivery case leaves out the discounted price, and that
// absence is what selects its words.
test.each<[string, object, string]>([
  ['Free Item', { cart_items: [{ name: 'Kulfi', status: 'autoadded' }] }, 'One Kulfi is now free.'],
  ['Free Delivery', {}, 'Great! Your delivery fee is on us now.'],
  ['Rupees Off', { discounted_price_for_consumer: 200.3 }, "Great! You've saved ₹50"],
])('what %s brings', (reward_category, more, text) => {
  expect(gainText({ reward_applied: { reward_category }, sub_total: 250.3, ...more })).toBe(text);
});
