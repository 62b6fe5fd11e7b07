/*
 * Turns a cart into an order, works out how far an order has come, and shapes it for display.
 * orderOf fixes the amounts at the moment of paying; linesOf and summaryOf later take those
 * amounts from the order but look names and pictures up again in the restaurant's data. No status
 * is stored: stepOf derives it from the given time at each call, so nothing has to run in between
 * to move an order on.
 */
import { IndiaTime } from '../clock';
import type { OpenCart } from './cart';
import { settleCart } from './cartInfo';
import { choicesOf } from './choices';
import { findDishOf } from './dishes';
import { findRestaurant } from '../data/restaurants';
import type { Person, PlacedOrder } from '../records';
import type { OrderSummary } from '../types/orders';
import type { World } from '../world';

const MINUTE = 60_000;

/** How an order goes on by itself: minutes after it was placed, status, what the strip on Home says. */
const STEPS = [
  [0, 'Placed', 'Waiting for the restaurant to confirm'],
  [3, 'Accepted', 'Your food is being prepared'],
  [15, 'Out for delivery', 'Your order is on its way'],
  [40, 'Delivered', 'Delivered. How was it?'],
] as const;

/** When the kitchen begins: for a later slot so that the food is there in time. */
export const begins = ({ placedAt, slot }: PlacedOrder): number =>
  Math.max(placedAt, (slot ?? 0) - STEPS[3][0] * MINUTE);

export function stepOf(order: PlacedOrder, now: IndiaTime) {
  // For an order placed at 12:00 for a slot at 13:00, the kitchen begins at 12:20. At 12:30 the
  // age is 10 minutes, which means Accepted, and at 13:00 it is Delivered.
  const age = (now.epoch - begins(order)) / MINUTE;
  // The last step whose minute has come wins, so STEPS must stay in ascending order. Before the
  // kitchen begins the age is negative and no step fits; such an order counts as Placed.
  const [, status, message] = STEPS.findLast(([from]) => age >= from) ?? STEPS[0];
  const finished = status === 'Delivered';
  return {
    status,
    message,
    finished,
    completedAt: finished ? begins(order) + STEPS[3][0] * MINUTE : null,
  };
}

/**
 * All that settling the cart can tell; the id and the payment are still open.
 */
export type OrderDraft = Omit<PlacedOrder, 'id' | 'payment'>;

/** What a cart becomes when it is paid at this moment. */
export function orderOf(cart: OpenCart, world: World, person: Person): OrderDraft {
  const { restaurant, lines, place, reward, bill } = settleCart(cart, world, person);
  // Takes saving out, so that it isn't kept in the order's bill.
  const { saving: _, ...amounts } = bill;
  // Without a place this stays empty, and name and description below become empty strings. Empty
  // parts are filtered out there, so no stray commas appear.
  const parts = place && [place.house, place.building_name, place.delivery_area];
  // Prices and gifts come from the settled lines, the chosen options from the cart line with the
  // same id, so each settled line must have its match in the cart. The total is per line: 2 dishes
  // at 150 are stored as 300.
  return {
    cartId: cart.id,
    personId: person.id,
    restaurantId: restaurant.id,
    orderType: cart.orderType,
    placedAt: world.clock.now.epoch,
    slot: cart.slot,
    lines: lines.map(({ id, dish, quantity, price, gift }) => ({
      dish: dish.posId,
      options: cart.lines.find((line) => line.id === id)!.options,
      quantity,
      total: price * quantity,
      isGift: gift !== null,
    })),
    bill: amounts,
    offer: reward,
    instructions: cart.instructions,
    address: {
      name: place?.address_name ?? '',
      description: parts?.filter(Boolean).join(', ') ?? '',
    },
    rating: null,
  };
}

/**
 * Dishes and options are stored by id only, so those of old orders must remain in the data: a
 * missing one makes this throw.
 */
export function linesOf(order: PlacedOrder) {
  const restaurant = findRestaurant(order.restaurantId)!;
  return order.lines.map(({ dish: posId, options, quantity, total }) => {
    const dish = findDishOf(restaurant, posId)!;
    const { byId } = choicesOf(dish);
    // Names the chosen options of the given kinds, in the order in which they were stored, or
    // gives an empty string if there are none.
    const chosen = (...kinds: string[]) =>
      options
        .map((id) => byId.get(id)!)
        .filter(({ kind }) => kinds.includes(kind))
        .map(({ name }) => name)
        .join(', ');
    return {
      id: posId,
      name: dish.name,
      attribute: dish.attribute,
      image: dish.picture,
      quantity,
      total,
      variation: chosen('variations'),
      addons: chosen('addons', 'combos'),
    };
  });
}

export function summaryOf(order: PlacedOrder, now: IndiaTime): OrderSummary {
  const restaurant = findRestaurant(order.restaurantId)!;
  // completedAt is null until the order is delivered, which leaves completed_time empty.
  const { status, finished, completedAt } = stepOf(order, now);
  const { bill } = order;
  const lines = linesOf(order);
  // Taxes of zero are left out of this list, while tax_breakdown below still carries them all.
  const taxes = [
    { name: 'GST on food (5%)', value: bill.taxes.item_taxes },
    { name: 'GST on packaging (5%)', value: bill.taxes.packaging_tax },
    { name: 'GST on delivery (18%)', value: bill.taxes.delivery_taxes },
  ].filter(({ value }) => value > 0);
  // The tax total is rounded to paise because sums of fractions drift: 0.1 + 0.2 would come out as
  // 0.30000000000000004. The address is added for deliveries only; for other order types the key
  // is absent rather than empty.
  return {
    id: order.id,
    visit_type: order.orderType,
    placed_time: new IndiaTime(order.placedAt).stamp,
    completed_time: completedAt ? new IndiaTime(completedAt).stamp : '',
    order_status: status,
    items_count: lines.reduce((sum, { quantity }) => sum + quantity, 0),
    item_details: lines.map((line) => ({
      id: line.id,
      item_name: line.name,
      quantity: line.quantity,
      item_attribute: line.attribute,
      variation: line.variation,
      addons: line.addons,
      total_price: line.total,
    })),
    restaurant_details: { id: restaurant.id, name: restaurant.name, address: restaurant.address },
    ...(order.orderType === 'delivery' && { user_address: order.address }),
    order_review_possible: finished && order.rating === null,
    order_review_rating: order.rating,
    download_invoice: finished,
    amount_spent: bill.subTotal,
    packaging_charges_name: 'Packaging charges',
    packaging_charges: bill.packaging,
    delivery_charges: bill.delivery,
    discounts: bill.discount > 0,
    discount_amount: bill.discount,
    tax_details: {
      total: Math.round(taxes.reduce((sum, { value }) => sum + value, 0) * 100) / 100,
      details: taxes,
    },
    tax_breakdown: bill.taxes,
    payment_method: order.payment,
    gross_amount: bill.total,
  };
}
