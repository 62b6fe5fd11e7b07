/*
 * Builds the tracking screen's answer from a placed order and a moment. Nothing is stored between
 * calls: progress is worked out once per call, and texts, map, rider and delay all derive from it,
 * so asking again later moves the order on. The order's course then decides who brings it and what
 * the map may show.
 */
import type { OrderTrackingStatus } from '@/orders/trackingTypes';

import type { IndiaTime } from '../../clock';
import { STAGES, STEP_TEXTS } from '../../data/orderTexts';
import { orderPicture } from '../../data/pictures';
import { findRestaurant } from '../../data/restaurants';
import type { PlacedOrder } from '../../records/orders';
import type { Sent } from '../../sent';
import { placeOnWay } from '../map/ways';
import { progressOf, type Progress } from './orderCourse';
import { linesOf, money } from './orders';

type Status = Sent<OrderTrackingStatus>;

const RIDERS = ['Imran Shaikh', 'Lakshmi Gowda', 'Ravi Kumar', 'Joseph D’Souza', 'Salma Begum'];

/**
 * The id alone decides, so an order keeps its rider from call to call. Id 7 takes index 2 of the
 * five names and a number ending in 10007; the added 10000 keeps that part at five digits.
 */
const riderOf = ({ id }: PlacedOrder) => ({
  name: RIDERS[id % RIDERS.length]!,
  number: `+91 98450 ${10000 + (id % 90000)}`,
});

/**
 * Cancelled and scheduled orders have to be caught first, since the last line looks only at the
 * order type. For an order of 40 minutes with a slot at 19:00, `ends` is 19:00, or 19:20 if its
 * course is late.
 */
function overviewOf({ orderType }: PlacedOrder, { step, ends }: Progress): string {
  if (step === 'cancelled') return `Cancelled at ${ends.time}`;
  if (step === 'scheduled') return `For ${ends.stamp}`;
  return orderType === 'delivery' ? `Arriving by ${ends.time}` : `Pick it up by ${ends.time}`;
}

/**
 * The rider's position is given only while the order is out, has an address and isn't brought or
 * tracked by others. `ridden` then sets the point on the way: halfway through the ride it is 0.5.
 */
function mapOf(order: PlacedOrder, { step, ridden }: Progress): Status['map_data'] {
  const { course, address } = order;
  const { lat, lon } = findRestaurant(order.restaurantId)!;
  const isOurs = course !== 'self_delivered' && course !== 'tracked_elsewhere';
  const isOut = step === 'riding' || step === 'arriving';
  return {
    show_map: true,
    show_tracker_url_popup: course === 'tracked_elsewhere' && isOut,
    tracker_url: course === 'tracked_elsewhere' ? '/pages/rider' : '',
    self_delivery: course === 'self_delivered' && address !== null,
    merchant_coordinates: { lat, lon },
    delivery_coordinates: address && { lat: address.lat, lon: address.lon },
    rider_coordinates:
      address && isOurs && isOut ? placeOnWay({ lat, lon }, address, ridden) : null,
  };
}

/** What the person sees who follows an order. */
export function trackingOf(order: PlacedOrder, now: IndiaTime): Status {
  const restaurant = findRestaurant(order.restaurantId)!;
  const progress = progressOf(order, now);
  const { address, orderType } = order;
  const { step, lateMinutes, isOver } = progress;
  // `stage` is an index into the STAGES of the order's type, so both tables must be changed
  // together.
  const [stage, status, header, title, message] = STEP_TEXTS[step];
  // This must match, letter by letter, the text that placeOrder stores when there was no payment
  // attempt; otherwise cash orders would show as online.
  const isCash = order.payment === 'Cash on delivery';
  // The rider appears from "packed" on, before the ride begins. An order tracked elsewhere has one
  // here as well, though not on the map.
  const hasRider =
    address !== null &&
    order.course !== 'self_delivered' &&
    ['packed', 'riding', 'arriving'].includes(step);
  return {
    redirect_to_summary_page: isOver,
    item_details: {
      order_id: order.id,
      items: linesOf(order).map(({ name, quantity, total, attribute }) => ({
        name,
        quantity,
        price: total,
        type: attribute,
        item_attribute: attribute,
      })),
    },
    overall_status: {
      current_overall_status: header,
      delay_message: lateMinutes > 0 ? `Running ${lateMinutes} min late` : null,
      order_overview: overviewOf(order, progress),
    },
    current_order_status: {
      stage_details: {
        order_state: title,
        message,
        stages: STAGES[orderType].map((name) => ({ name, icon: orderPicture(name) })),
        current_stage: STAGES[orderType][stage],
        status,
        delayed: lateMinutes > 0,
      },
    },
    map_data: mapOf(order, progress),
    merchant_details: {
      id: restaurant.id,
      chain_id: restaurant.chainId,
      name: restaurant.name,
      full_address: restaurant.address,
      message: orderType === 'take_away' ? `Say *#${order.id}* at the counter.` : null,
      outlet_contact: restaurant.phone,
    },
    delivery_details: hasRider
      ? {
          ...riderOf(order),
          icon: orderPicture('rider'),
          message: step === 'packed' ? 'Is at the restaurant' : 'Brings you your order',
        }
      : null,
    destination_details: address && {
      address_name: address.name,
      full_address: address.description,
      message: isOver ? null : `Arriving by *${progress.ends.time}*`,
    },
    order_details: {
      // Cash is asked for in whole rupees, as in the cart.
      order_total: isCash ? Math.ceil(order.bill.total) : money(order.bill.total),
      order_payment_gateway: isCash ? 'offline' : 'online',
      order_type: orderType,
    },
  };
}
