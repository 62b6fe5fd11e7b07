/*
 * Runs wayToCart with plain objects in place of the store's cart state and compares the answer for
 * each row. The delivery rows share a sub-total of 150, so what differs is the restaurant, who
 * serves it and the slot.
 */
import { wayToCart } from './wayToCart';

const served = { is_serviceable: true };
/**
 * Delivery at 199 leaves a cart of 150 short by 49, the amount the first row looks for.
 */
const minimum_order_value = { delivery: 199, take_away: undefined };

test.each([
  [
    'a small delivery',
    { on_demand: true, minimum_order_value },
    served,
    false,
    { notice: expect.stringMatching(/199.* ₹49.00/) },
  ],
  ['no minimum', { on_demand: true }, served, false, 'open'],
  ['nobody delivers here', { on_demand: true, pre_order: true }, null, false, 'unavailable'],
  ['a slot was chosen', { pre_order: true }, null, true, 'open'],
  ['a slot for an outlet that is only there now', { on_demand: true }, null, true, 'unavailable'],
] as const)('%s', (_, activeRestaurant, serviceAble, hasSlot, way) => {
  const order = { cart: { sub_total: 150 }, activeRestaurant, serviceAble };
  expect(wayToCart(order, 'delivery', hasSlot)).toEqual(way);
});

test('each way of ordering has its own minimum', () => {
  const activeRestaurant = { on_demand: true, minimum_order_value };
  const order = { cart: { sub_total: 150 }, activeRestaurant, serviceAble: served };
  expect(wayToCart(order, 'take_away', false)).toBe('open');
});
