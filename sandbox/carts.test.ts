/*
 * Takes carts through the sandbox's API and checks the prices, offers, slots, addresses and
 * ownership that come back. Restaurants are picked from the sandbox's own data by what they can
 * do, then `openCounter` opens a sandbox with shorthands for one of them. These shorthands share
 * the id of the current cart, so the steps of a test build on each other and their order matters.
 * Replies go through the app's own `readCart` and `readMenu`, which ties the sandbox to what the
 * app understands.
 */
import { readCart, type CartInfo } from '@/cart/cartTypes';
import { readMenu, type RestaurantMenu } from '@/menu/menuTypes';

import { IndiaTime } from './clock';
import { restaurants, type Restaurant } from './data/restaurants';
import type { RewardCategory } from './records/carts';
import { dishesOf } from './rules/cart/dishes';
import { offersFor } from './rules/cart/offers';
import { isOpen } from './rules/cart/opening';
import { openSandbox } from './testing';

/**
 * Restaurants are judged open or closed at this moment, so the picks only hold while the sandbox's
 * clock agrees with it. The slot at 12:00 PM below counts as passed because it lies half an hour
 * earlier.
 */
const NOON = new IndiaTime(Date.parse('2027-03-05T12:30:00+05:30'));
/**
 * The tests need this account to have tokens to redeem, an earlier order and an invitation code of
 * its own.
 */
const PRIYA = '9876543210';

/** A restaurant that takes orders for now, brought or fetched. */
const findPlace = (suits: (restaurant: Restaurant) => boolean): Restaurant =>
  restaurants.find(
    (one) => one.takesNow && one.modes.length === 2 && isOpen(one, NOON) && suits(one),
  )!;

/**
 * The data needs an open restaurant for each category asked for. Without one this gives undefined
 * despite its type, as `findPlace` only asserts that it found something.
 */
const placeWith = (category: RewardCategory) =>
  findPlace((one) => offersFor(one, null, 'delivery').some((offer) => offer.category === category));

/**
 * Without a mobile number nobody signs in, and the requests go out as a guest's.
 */
async function openCounter({ id }: Restaurant, mobile?: string) {
  const sandbox = await openSandbox();
  const token = mobile && (await sandbox.signIn(mobile));
  const menu: RestaurantMenu = readMenu(
    await sandbox.get(`/v1/listings/menu?merchant_id=${id}&ordering_type=delivery`, token),
  )!;
  // Null until a reply brings a cart. From then on each `ask` names that cart, unless its body
  // says otherwise.
  let cartId: number | null = null;
  const ask = async (path: string, body: object = {}, method: 'POST' | 'PUT' = 'POST') => {
    // The body comes last, so a test can replace the restaurant or the cart that is filled in
    // here.
    const named = { merchant_id: id, cart_id: cartId, ...body };
    const reply = await sandbox.call<{ message: string }>(method, `/v1/${path}`, named, token);
    const cart = readCart(reply.body);
    // A refusal without a cart leaves the known id alone, so a test can go on with the same cart
    // after a 422. In that case `cart` is null behind the cast, and only status and message are of
    // use.
    if (cart) cartId = cart.cart_id;
    return { status: reply.status, message: reply.body.message, cart: cart as CartInfo };
  };
  // Dishes that can be added by their id alone, with no size or extra to choose first.
  const plain = Object.values(menu.items).filter(
    (dish) =>
      dish.is_item_available &&
      !dish.is_out_of_stock &&
      !dish.variations.length &&
      !dish.addons.length,
  );
  return {
    ...sandbox,
    menu,
    plain,
    ask,
    add: (dish: { id: number }, more: object = {}) =>
      ask('carts/add', { id: dish.id, quantity: 1, ordering_type: 'delivery', ...more }),
    // The id is read when this is called, so something has to be added before: until then the path
    // would end in "null".
    change: (body: object) => ask(`carts/${cartId}`, body, 'PUT'),
  };
}

/**
 * Works the total out from the rows a customer sees; a missing row counts as 0. With a subtotal of
 * 300, 50 off, 20 in tokens, 30 for delivery, 10 for packaging and 15 in taxes it gives 285.
 */
const rows = (cart: CartInfo) =>
  cart.sub_total -
  (cart.discount_amount ?? 0) -
  (cart.token_amount ?? 0) +
  (cart.delivery_charges ?? 0) +
  (cart.packaging_charges ?? 0) +
  Object.values(cart.tax_breakdown ?? {}).reduce((sum, tax) => sum + tax, 0);

const CATEGORIES: readonly RewardCategory[] = [
  'Rupees Off',
  'Percentage Off',
  'Free Delivery',
  'Free Item',
  'Free Item from Category',
  'BOGO',
  'BOGO - Buy 1, Get 1',
  'Deal of the Day',
];

test.each(CATEGORIES)('the rows of a bill add up to its total: %s', async (category) => {
  const place = placeWith(category);
  const offer = offersFor(place, null, 'delivery').find((one) => one.category === category)!;
  const { add, ask, menu, plain } = await openCounter(place, PRIYA);
  // An offer may name a dish, a part of the menu or neither. A missing one turns into the text
  // "undefined", which matches no dish, and the list then stays empty.
  const dishes = Object.values(menu.items).filter(
    ({ pos_item_id: dish, pos_category_id: part }) =>
      dish === String(offer.dish?.posId) || part === String(offer.part?.posId),
  );
  // What the offer is about comes first, so that the very first dish added already qualifies;
  // plain dishes fill up the rest.
  const wanted = [
    ...dishes.filter((dish) => dish.is_item_available && !dish.is_out_of_stock),
    ...plain,
  ];
  // Tokens are asked for only with this first dish. That they are still on the bill at the end
  // shows that the cart remembers the wish.
  let { cart } = await add(wanted[0]!, { redeem_tokens: true });
  // Goes on until the offer's minimum, or 100 if that is more, is reached and at least three
  // dishes were added: one before the loop, then those at 1 and 2.
  for (let next = 1; cart.sub_total < Math.max(offer.minimum, 100) || next < 3; next++) {
    ({ cart } = await add(wanted[next]!));
  }
  const gift = menu.free_items?.items[0];
  // A gift is claimed by adding it along with its offer's id; other offers are applied by id
  // alone.
  ({ cart } = gift
    ? await add(gift, { offer_id: menu.free_items!.free_item_offer_id })
    : await ask('carts/apply_offer', { offer_id: offer.id }));

  expect(cart.reward_applied?.reward_category).toBe(category);
  expect(cart.sub_total).toBe(cart.cart_items!.reduce((sum, line) => sum + line.subtotal, 0));
  // Taxes can have fractions that don't add up exactly in floating point, so a difference below
  // 0.005 is let through.
  expect(cart.gross_amount).toBeCloseTo(rows(cart), 2);
  expect(cart.token_amount).toBeGreaterThan(0);
  // Free delivery is told by a flag; the other categories have to show up as a discount.
  if (category === 'Free Delivery') expect(cart).toMatchObject({ free_delivery_applied: true });
  else expect(cart.discount_amount).toBeGreaterThan(0);
});

test('a gift comes free above its minimum, and leaves with its offer', async () => {
  const { add, ask, menu, plain } = await openCounter(placeWith('Free Item'));
  const { mov, free_item_offer_id: offer, items } = menu.free_items!;
  const claim = () => add(items[0]!, { offer_id: offer });
  await add(plain[0]!);
  // Holds only while the first plain dish costs less than the gift's minimum.
  expect((await claim()).status).toBe(422);
  let spent = 0;
  // `spent` follows the subtotal of the latest reply and ends as the price of the paid dishes
  // alone, to be compared once the gift is gone.
  for (let next = 1; spent < mov!; next++) spent = (await add(plain[next]!)).cart.sub_total;

  const gifts = ({ cart_items: lines = [] }: CartInfo) =>
    lines.filter(({ status }) => status === 'autoadded');
  const { cart } = await claim();
  expect(gifts(cart)).toMatchObject([{ item_id: items[0]!.id, discounted_price: 0 }]);
  expect(cart.reward_applied?.reward_category).toBe('Free Item');

  const without = (await ask('carts/remove_offer', { remove_tokens: false })).cart;
  expect(gifts(without)).toEqual([]);
  expect(without.sub_total).toBe(spent);
  expect(without.reward_applied).toBeUndefined();
});

test('the second of a pair joins by itself and goes with the first', async () => {
  const place = placeWith('BOGO - Buy 1, Get 1');
  // Only an offer tied to one dish will do, as the test adds that dish by its id.
  const { dish, minimum } = offersFor(place, null, 'delivery').find(({ dish }) => dish)!;
  const { add, ask } = await openCounter(place);
  let { cart } = await add(dish!);
  while (cart.sub_total < minimum) ({ cart } = await add(dish!));
  // Relies on the order of the lines: the paid dish first, its free twin second.
  const [paid, free] = cart.cart_items!;
  expect(free).toMatchObject({ item_id: dish!.id, status: 'autoadded', discounted_price: 0 });
  // Takes out the full quantity of the paid line. The free one isn't named, so an empty cart
  // proves that it left along with it.
  const gone = { cart_item_id: paid!.id, quantity: paid!.quantity };
  expect((await ask('carts/remove', gone)).cart).toMatchObject({ cart_items: [], item_count: 0 });
});

test('tokens and offers are taken off one without the other', async () => {
  const { add, ask, plain } = await openCounter(placeWith('Free Delivery'), PRIYA);
  let { cart } = await add(plain[0]!, { redeem_tokens: true });
  // 300 has to be enough for the free delivery. No offer is applied by the test up to here, so the
  // reward seen next is one the cart took up by itself.
  for (let next = 1; cart.sub_total < 300; next++) ({ cart } = await add(plain[next]!));
  const has = ({ token_amount: tokens = 0, reward_applied: reward }: CartInfo) => [
    tokens > 0,
    reward !== undefined,
  ];
  expect(has(cart)).toEqual([true, true]);
  expect(has((await ask('carts/remove_offer', { remove_tokens: true })).cart)).toEqual([
    false,
    true,
  ]);
  expect(has((await ask('carts/apply_offer', { redeem_tokens: true })).cart)).toEqual([true, true]);
  // Without `remove_tokens` the offer goes and the tokens stay.
  expect(has((await ask('carts/remove_offer')).cart)).toEqual([true, false]);
  const empty = await ask('carts/apply_offer', { offer_code: null });
  expect([empty.status, empty.message]).toEqual([422, 'Please enter a coupon code.']);
});

test('sizes carry the price, and what has to be chosen is asked for', async () => {
  const { add, menu } = await openCounter(findPlace(({ kitchen }) => kitchen.key === 'pizza'));
  const pizza = Object.values(menu.items).find(({ variations: [size] }) => size?.name === 'Size')!;
  // The choices are nested: a size has its own crusts, and a crust its own groups of extras, so
  // each is looked up inside the one before.
  const large = pizza.variations[0]!.items[2]!;
  const crust = large.variations![0]!.items[2]!;
  const [dip, toppings] = crust.addons!.map(({ items }) => items[0]!);
  const choose = (...options: (typeof large)[]) =>
    add(pizza, {
      selected_customization: options.map(({ type, item_id }) => ({ type, item_id })),
    });

  expect((await choose(large, crust, toppings!)).message).toMatch('Your free dip');
  const { cart } = await choose(large, crust, dip!, toppings!);
  // Size, crust and topping make the price; the dip adds nothing, nor does a price of the pizza
  // itself. At 400, 60 and 50 the line costs 510, and 1020 once the same choice is added again.
  const price = large.display_price + crust.display_price + toppings!.display_price;
  expect(cart.cart_items).toMatchObject([
    { item_price: price, variations: [{ name: large.name }, { name: crust.name }] },
  ]);
  expect((await choose(large, crust, dip!, toppings!)).cart.cart_items).toMatchObject([
    { quantity: 2, subtotal: price * 2 },
  ]);
  // Without any choices the same pizza doesn't join the line above but gets one of its own.
  expect((await add(pizza)).cart.cart_items).toHaveLength(2);
});

// Each wish is one the cart can't fulfil, with the words that say why. The days are written both
// with and without a year.
test.each<[string, object, RegExp]>([
  ['an address too far away', { address_id: 61 }, /does not deliver to this location/],
  [
    'a slot in the night',
    { pre_order_date: 'March 06 (Saturday)', pre_order_time: '04:00 AM' },
    /is closed at that time/,
  ],
  [
    'a slot that has passed',
    { pre_order_date: 'March 05, 2027 (Friday)', pre_order_time: '12:00 PM' },
    /has passed/,
  ],
])('the whole cart comes back with a no to %s', async (_case, wish, message) => {
  const place = findPlace(({ id, takesPreOrder }) => id > 2000 && takesPreOrder);
  const { add, change, plain } = await openCounter(place, PRIYA);
  await add(plain[0]!);
  const { status, cart } = await change(wish);
  // The refusal is in the cart, not in the status: the change is answered with 200, and the dishes
  // stay.
  expect([status, cart.is_serviceable]).toEqual([200, false]);
  expect(cart.message).toMatch(message);
  expect(cart.cart_items).toHaveLength(1);
  // Fetched in person, the way doesn't matter.
  if ('address_id' in wish) {
    const fetched = await change({ ordering_type: 'take_away', order_type: 'take_away' });
    expect(fetched.cart).toMatchObject({ is_serviceable: true, order_type: 'take_away' });
    expect(fetched.cart.delivery_charges).toBeUndefined();
  }
});

test('a cart keeps the address it is told, and a place costs the same once it is saved', async () => {
  const place = findPlace(() => true);
  const { add, ask, change, get, plain, call, signIn } = await openCounter(place, PRIYA);
  // `openCounter` keeps its token to itself, so the calls made without `ask` need another one for
  // the same account.
  const token = await signIn(PRIYA);
  const { cart } = await add(plain[0]!);
  // 0.025 degrees of latitude are about 2.8 km, far enough to cost more than the delivery charged
  // before.
  const at = { lat: place.lat + 0.025, lon: place.lon };
  const wish = `merchant_id=${place.id}&order_type=delivery&lat=${at.lat}&lon=${at.lon}`;
  // Called for what it leaves behind: the next `carts/info` names no place, yet charges for this
  // one.
  await get(`/v1/listings/check_serviceability?${wish}`, token);
  const { actual_delivery_charges: fee } = (await ask('carts/info')).cart;
  expect(fee).toBeGreaterThan(cart.actual_delivery_charges!);

  const home = { ...at, house: '4', pincode: '560038', address_type: 'Home' };
  const saved = await call<{ address: { id: number } }>('POST', '/v1/user_address', home, token);
  const { id } = saved.body.address;
  const named = { merchant_id: place.id, cart_id: cart.cart_id };
  const pay = async () => (await call('POST', '/v2/payments', named, token)).status;
  // Naming the address while reading the cart doesn't attach it, so payment is still refused. Only
  // the change further down makes it stay.
  await ask('carts/info', { address_id: id });
  expect(await pay()).toBe(422);
  expect((await change({ address_id: 9999 })).status).toBe(404);
  expect((await change({ address_id: id })).cart.actual_delivery_charges).toBe(fee);
  expect(await pay()).toBe(200);
});

test('a closed restaurant still says where it could bring an order for later', async () => {
  // The place asked about is the restaurant's own, so distance can't be the reason for a no.
  const { id, lat, lon } = restaurants.find((one) => one.takesNow && !isOpen(one, NOON))!;
  const { get } = await openSandbox();
  const ask = (isForCart: boolean) =>
    get(
      `/v1/listings/check_serviceability?merchant_id=${id}&order_type=delivery&setup_location=${isForCart}&lat=${lat}&lon=${lon}`,
    );
  expect(await ask(false)).toMatchObject({ is_serviceable: false });
  expect(await ask(true)).toMatchObject({ is_serviceable: true });
});

test('a dish to be ordered a day ahead opens a cart, and stays there for tomorrow only', async () => {
  const isAhead = (dish: { isAhead: boolean }) => dish.isAhead;
  const place = findPlace((one) => one.takesPreOrder && dishesOf(one).some(isAhead));
  const { add, change } = await openCounter(place);
  // No slot is named yet. The cart has to take the dish all the same, or there would be nothing to
  // choose a slot for.
  const { cart } = await add(dishesOf(place).find(isAhead)!);
  expect(cart.item_count).toBe(1);
  const slot = { pre_order_date: 'March 06 (Saturday)', pre_order_time: '12:00 PM' };
  expect((await change(slot)).cart.item_count).toBe(1);
  // A day of -1 gives up the slot. The order is then for now, which this dish can't be, so the
  // cart drops it.
  const now = await change({ pre_order_date: -1, pre_order_time: '' });
  expect(now.cart).toMatchObject({ item_count: 0, autoremoved_items: true });
});

test('prices and stocks change under an open cart', async () => {
  const place = findPlace(() => true);
  const { add, ask, call, plain } = await openCounter(place);
  const [kept, gone] = plain;
  await add(kept!);
  await add(gone!);
  const news = { merchant_id: place.id, price_change: 10, sold_out: [gone!.name] };
  await call('POST', '/sandbox/kitchen', news);
  const { cart } = await ask('carts/info');
  expect(cart).toMatchObject({ autoremoved_items: true, message: [gone!.name] });
  // The change is in percent: a dish of 200 costs 220 after it, rounded to a whole number.
  expect(cart.sub_total).toBe(Math.round(kept!.display_item_price! * 1.1));
  // The news is told once; asking again finds nothing new.
  expect((await ask('carts/info')).cart).toMatchObject({ autoremoved_items: false, message: '' });
});

test('a cart belongs to one restaurant, and to who first uses it signed in', async () => {
  const [place, other] = [findPlace(() => true), findPlace(({ id }) => id > 1100)];
  const { add, call, get, plain, signIn } = await openCounter(place);
  const { cart } = await add(plain[0]!);
  // Sends the restaurant and the token itself, since `ask` would always use those the counter was
  // opened with.
  const info = async (merchant: number, token?: string) => {
    const body = { merchant_id: merchant, cart_id: cart.cart_id };
    return (await call('POST', '/v1/carts/info', body, token)).status;
  };
  expect([await info(place.id), await info(other.id)]).toEqual([200, 404]);
  const [priya, farhan] = [await signIn(PRIYA), await signIn('9000000003')];
  // This call makes the cart hers, so it has to come before the two refusals: until then a guest
  // could still read it.
  expect(await info(place.id, priya)).toBe(200);
  expect([await info(place.id, farhan), await info(place.id)]).toEqual([404, 404]);
  expect(await get('/v1/orders/listing_page_active_orders', priya)).toContainEqual(
    expect.objectContaining({
      redirect_url: expect.objectContaining({ page: 'view_cart', id: cart.cart_id }),
    }),
  );

  // The clock goes on: orders shall arrive.
  expect((await call('POST', '/sandbox/reset', {})).body).toMatchObject({ frozen: false });
  // `add` still sends the id from before the reset. The cart is gone, so a new one opens, and its
  // higher number shows that ids aren't given out twice.
  const next = await add(plain[0]!);
  expect(next.cart.cart_id).toBeGreaterThan(cart.cart_id);
});

test('an old order fills the cart again, without what has run out', async () => {
  const { signIn, get, call } = await openSandbox();
  const token = await signIn(PRIYA);
  const orders = await get<{ redirect_url: { id: number; merchant_id: number } }[]>(
    '/v1/orders/listing_page_active_orders',
    token,
  );
  const { id, merchant_id: merchant } = orders[0]!.redirect_url;
  const { order_items: had } = await get<{ order_items: { name: string }[] }>(
    `/v1/orders/previous_order?merchant_id=${merchant}`,
    token,
  );
  // The first dish has to run out before the order is repeated, so that there is something to
  // leave out.
  await call('POST', '/sandbox/kitchen', { merchant_id: merchant, sold_out: [had[0]!.name] });
  const { body } = await call(
    'POST',
    `/v1/orders/${id}/repeat`,
    { ordering_type: 'take_away' },
    token,
  );
  const cart = readCart(body)!;
  expect(cart).toMatchObject({ merchant_id: merchant, ordering_type: 'take_away' });
  expect(cart.message).toContain(had[0]!.name);
  // Other dishes may have run out as well. Those named in the message are taken off the expected
  // list, and the rest must keep their order.
  expect(cart.cart_items!.map(({ name }) => name)).toEqual(
    had.slice(1).flatMap(({ name }) => (cart.message!.includes(name) ? [] : [name])),
  );
});

test('the code of an invitation counts until the first order, also for who names it only in the cart', async () => {
  // Each use opens a sandbox of its own, so the first can't use up the code for the second.
  const useCode = async (mobile: string) => {
    const { plain, ask, add } = await openCounter(
      findPlace(({ spend }) => spend >= 500),
      mobile,
    );
    // Nine of one dish make the bill large enough for the full 250 to come off.
    await add(plain[0]!, { quantity: 9 });
    return ask('carts/apply_offer', { offer_code: 'Priya100' });
  };
  expect((await useCode('9123456780')).cart).toMatchObject({ discount_amount: 250 });
  // She has ordered, and it is her own.
  expect((await useCode(PRIYA)).status).toBe(422);
});
