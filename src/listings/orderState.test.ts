/*
 * Runs orderStateOf over a table of restaurants that each differ from an open one in a few fields.
 * A case gives its name, those fields, the expected state and, where it matters, the order type or
 * a chosen slot. Delivery without a slot is the default.
 */
import type { OrderingType } from '@/core/store/types';
import { strings } from '@/core/tables/strings';

import type { ListingMerchant } from './merchantTypes';
import { orderStateOf, type OrderState } from './orderState';

const open: ListingMerchant = {
  id: 1,
  name: 'Ghee Drizzle',
  open_now: true,
  on_demand: true,
  is_pre_order: false,
  pre_order_only: false,
  delivery_possible: true,
  serviceable_after_delivery_radius_limit: true,
  next_open_time: '',
};
/**
 * Either flag being false is enough to count as closed.
 */
const closed = { open_now: false, on_demand: false, next_open_time: 'Opens at 07:00 PM' };
const tooFar = strings.DOES_NOT_DELIVERY_TO_LOCATION;
const fewRiders = strings.CURRENTLY_NOT_SERVICEABLE;
const isClosed = strings.CLOSED_FOR_ORDERS;

type Case = [
  name: string,
  merchant: Partial<ListingMerchant>,
  expected: OrderState,
  how?: { orderType?: OrderingType; hasSlot?: boolean },
];

const opensAt = closed.next_open_time;
/**
 * Expected both when an open restaurant takes orders for later only and when a closed one is open
 * for the slot.
 */
const forLater = { canOrder: true, takesPreOrders: true };
const slot = { hasSlot: true };
/**
 * Pickup skips both checks of the delivery range.
 */
const pickup = { orderType: 'take_away' } as const;

// The order of the checks shows in the results: one that is too far and closed gets the note on
// distance and no opening time. A closed one with pre-orders is refused without a slot but still
// reports `takesPreOrders`, unless it takes nothing else.
test.each<Case>([
  ['open', {}, { canOrder: true }],
  ['closed', closed, { canOrder: false, note: isClosed, opensAt }],
  ['closed for today', { open_now: false }, { canOrder: false, note: isClosed }],
  [
    'too far, and closed',
    { ...closed, delivery_possible: false },
    { canOrder: false, note: tooFar },
  ],
  ['too far for riders, for pickup', { delivery_possible: false }, { canOrder: true }, pickup],
  [
    'beyond the reach of the riders',
    { serviceable_after_delivery_radius_limit: false },
    { canOrder: false, note: fewRiders },
  ],
  [
    'beyond their reach, for pickup',
    { serviceable_after_delivery_radius_limit: false },
    { canOrder: true },
    pickup,
  ],
  ['open, but takes no orders', { on_demand: false }, { canOrder: false, note: isClosed }],
  ['open, for later only', { on_demand: false, is_pre_order: true }, forLater],
  [
    'pre-orders only',
    { on_demand: false, is_pre_order: true, pre_order_only: true },
    { canOrder: true, note: strings.ONLY_PRE_ORDER },
  ],
  [
    'closed now, pre-orders, no slot chosen',
    { ...closed, is_pre_order: true },
    { canOrder: false, note: isClosed, opensAt, takesPreOrders: true },
  ],
  [
    'closed now, pre-orders only',
    { ...closed, is_pre_order: true, pre_order_only: true },
    { canOrder: false, note: isClosed, opensAt },
  ],
  ['closed now, open for the slot', { ...closed, is_pre_order: true }, forLater, slot],
  ['closed, takes no pre-orders', closed, { canOrder: false, note: isClosed, opensAt }, slot],
])('%s', (_, merchant, expected, { orderType = 'delivery', hasSlot } = {}) => {
  // toEqual ignores keys that are undefined, so a case without an opening time can leave out
  // `opensAt`.
  expect(orderStateOf({ ...open, ...merchant }, orderType, hasSlot)).toEqual(expected);
});
