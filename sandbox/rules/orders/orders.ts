/*
 * Turns a cart into the draft of an order, and a placed order into what the app shows of it, in
 * full or as a short history entry. The draft keeps ids and amounts, while names, pictures and
 * restaurant details are looked up again whenever an order is shown. How far an order is isn't
 * stored: it is worked out for the given moment, and status, completion time and the right to
 * review follow from that.
 */
import type { OrderHistoryItem } from '@/orders/historyTypes';
import type { OrderSummary } from '@/orders/summaryTypes';

import { IndiaTime } from '../../clock';
import { findRestaurant } from '../../data/restaurants';
import type { OpenCart } from '../../records/carts';
import type { PlacedOrder, OrderDraft } from '../../records/orders';
import type { Person } from '../../records/people';
import type { Sent } from '../../sent';
import type { World } from '../../world';
import { settleCart } from '../cart/cartInfo';
import { choicesOf } from '../cart/choices';
import { findDishOf } from '../cart/dishes';
import { progressOf, statusOf, type Progress } from './orderCourse';

/** What a cart becomes when it is paid at this moment. */
export function orderOf(cart: OpenCart, world: World, person: Person): OrderDraft {
  // Each settled line must carry the id of a line in the cart, because its options are fetched by
  // that id below.
  const { restaurant, lines, place, reward, bill } = settleCart(cart, world, person);
  const { saving: _, ...amounts } = bill;
  // A delivery without a place gets no address either, and tracking then shows no rider and no
  // destination.
  const isDelivered = cart.orderType === 'delivery' && place !== null;
  // `placedAt` is provisional here: placeOrder sets it anew, which may be later when a bank takes
  // its time.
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
    address: isDelivered
      ? {
          name: place.address_name ?? '',
          description: [place.house, place.building_name, place.delivery_area]
            .filter(Boolean)
            .join(', '),
          lat: place.lat,
          lon: place.lon,
        }
      : null,
    review: null,
  };
}

/** What has reached somebody. */
export const deliveredTo = ({ orders, clock }: World, person: Person | null): PlacedOrder[] =>
  orders.filter(
    (order) => order.personId === person?.id && progressOf(order, clock.now).step === 'over',
  );

/**
 * Joins the stored lines with the menu. An order holds only the ids of its dishes and options, so
 * taking one of them out of the data makes this throw for older orders.
 */
export function linesOf(order: PlacedOrder) {
  const restaurant = findRestaurant(order.restaurantId)!;
  return order.lines.map(({ dish: posId, options, quantity, total }) => {
    const dish = findDishOf(restaurant, posId)!;
    const { byId } = choicesOf(dish);
    // Gives an empty text when none of the options is of these kinds. Options of kinds that aren't
    // asked for below appear nowhere.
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

/** So long somebody may still say how it was. What they said stays to be seen. */
const REVIEW_DAYS = 30;

/**
 * A cancelled order can't be reviewed, as its step never becomes "over". Without a review the
 * right ends at exactly 30 days after the order's end; an existing review keeps it open.
 */
function reviewOf({ review }: PlacedOrder, progress: Progress, now: IndiaTime) {
  const isFresh = now.epoch - progress.ends.epoch < REVIEW_DAYS * 86_400_000;
  return {
    order_review_possible: progress.step === 'over' && (review !== null || isFresh),
    order_review_rating: review?.rating ?? null,
  };
}

export function summaryOf(order: PlacedOrder, now: IndiaTime): Sent<OrderSummary> {
  const restaurant = findRestaurant(order.restaurantId)!;
  const progress = progressOf(order, now);
  const { bill, address } = order;
  const lines = linesOf(order);
  // A tax of zero gets no row. The values stay plain numbers until they are summed, since money()
  // may return text, which `+` would join instead of adding.
  const taxes = [
    { name: 'GST on food (5%)', value: bill.taxes.item_taxes },
    { name: 'GST on packaging (5%)', value: bill.taxes.packaging_tax },
    { name: 'GST on delivery (18%)', value: bill.taxes.delivery_taxes },
  ].filter(({ value }) => value > 0);
  const discount = bill.discount + bill.tokens; // the bill has one row for both
  // A cancelled order ends early: with 40 minutes and no slot, `ends` lies 12 minutes after it was
  // placed. A take-away that is over counts as "Delivered", too.
  const endedAs = progress.step === 'cancelled' ? 'Cancelled' : 'Delivered';
  return {
    id: order.id,
    visit_type: order.orderType,
    placed_time: new IndiaTime(order.placedAt).stamp,
    completed_time: progress.isOver ? `${endedAs} on ${progress.ends.stamp}` : '',
    order_status: statusOf(progress),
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
    user_address: address && { name: address.name, description: address.description },
    ...reviewOf(order, progress, now),
    download_invoice: progress.step === 'over',
    amount_spent: bill.subTotal,
    packaging_charges_name: 'Packaging charges',
    packaging_charges: bill.packaging,
    delivery_charges: bill.delivery,
    discounts: discount > 0,
    discount_amount: money(discount),
    tax_details: {
      total: money(taxes.reduce((sum, { value }) => sum + value, 0)),
      details: taxes.map((tax) => ({ ...tax, value: money(tax.value) })),
    },
    // The same taxes under other names: the bill would list each twice.
    tax_breakdown: { item_taxes: null, service_tax: null, packaging_tax: null },
    payment_method: order.payment,
    gross_amount: money(bill.total),
  };
}

/** The app shows amounts as they come: 417.9 would be no price. */
export const money = (amount: number): number | string =>
  Number.isInteger(amount) ? amount : amount.toFixed(2);

/**
 * Built from the same progress, total and review as summaryOf, so both agree for the same moment.
 * Here `completed_time` is the bare stamp, without a word for how the order ended.
 */
export function historyEntryOf(order: PlacedOrder, now: IndiaTime): Sent<OrderHistoryItem> {
  const restaurant = findRestaurant(order.restaurantId)!;
  const progress = progressOf(order, now);
  return {
    id: order.id,
    merchant_id: restaurant.id,
    restaurant_details: { name: restaurant.name, outlet_address: restaurant.address },
    order_status: statusOf(progress),
    item_details: linesOf(order).map(({ id, name, quantity, attribute }) => ({
      id,
      item_name: name,
      quantity,
      item_attribute: attribute,
    })),
    completed_time: progress.isOver ? progress.ends.stamp : '',
    gross_amount: money(order.bill.total),
    ...reviewOf(order, progress, now),
  };
}
