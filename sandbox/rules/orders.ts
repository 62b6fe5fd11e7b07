import { IndiaTime } from '../clock';
import { dishesOf } from './dishes';
import { findRestaurant } from '../data/restaurants';
import type { PlacedOrder } from '../records';
import type { OrderSummary } from '../types/orders';

const MINUTE = 60_000;

/** How an order goes on by itself: minutes after it was placed, status, what the strip on Home says. */
const STEPS = [
  [0, 'Placed', 'Waiting for the restaurant to confirm'],
  [3, 'Accepted', 'Your food is being prepared'],
  [15, 'Out for delivery', 'Your order is on its way'],
  [40, 'Delivered', 'Delivered. How was it?'],
] as const;

export function stepOf(order: PlacedOrder, now: IndiaTime) {
  const age = (now.epoch - order.placedAt) / MINUTE;
  const [, status, message] = STEPS.findLast(([from]) => age >= from) ?? STEPS[0];
  const finished = status === 'Delivered';
  return {
    status,
    message,
    finished,
    completedAt: finished ? order.placedAt + STEPS[3][0] * MINUTE : null,
  };
}

export function linesOf(order: PlacedOrder) {
  const dishes = dishesOf(findRestaurant(order.restaurantId)!);
  return order.lines.map(({ dish, quantity }) => {
    const { posId, name, price, attribute, picture } = dishes[dish]!;
    return { id: posId, name, attribute, quantity, total: price * quantity, image: picture };
  });
}

export function summaryOf(order: PlacedOrder, now: IndiaTime): OrderSummary {
  const restaurant = findRestaurant(order.restaurantId)!;
  const { status, finished, completedAt } = stepOf(order, now);
  const lines = linesOf(order);
  const subtotal = lines.reduce((sum, { total }) => sum + total, 0);
  const packaging = 15;
  const delivery = order.orderType === 'delivery' ? 35 : 0;
  const tax = Math.round(subtotal * 5) / 100;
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
      variation: '',
      addons: '',
      total_price: line.total,
    })),
    restaurant_details: { id: restaurant.id, name: restaurant.name, address: restaurant.address },
    ...(order.orderType === 'delivery' && { user_address: order.address }),
    order_review_possible: finished && order.rating === null,
    order_review_rating: order.rating,
    download_invoice: finished,
    amount_spent: subtotal,
    packaging_charges_name: 'Packaging charges',
    packaging_charges: packaging,
    delivery_charges: delivery,
    discounts: false,
    discount_amount: 0,
    tax_details: { total: tax, details: [{ name: 'GST on food (5%)', value: tax }] },
    tax_breakdown: { item_taxes: tax, service_tax: 0, packaging_tax: 0 },
    payment_method: order.payment,
    gross_amount: Math.round((subtotal + packaging + delivery + tax) * 100) / 100,
  };
}
