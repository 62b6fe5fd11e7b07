import { flag, id, listOf, number, or, record, text, type Read } from '@/core/net/records';

import { amount, dietMark } from './orderFields';

const readPoint = record({ lat: number, lon: number });

const readOrderedDish = record({
  name: or(text, ''),
  quantity: or(number, 1),
  price: amount,
  /** "veg", "non-veg", any other word for egg. */
  type: text,
  /** Empty for a dish without a mark. */
  item_attribute: dietMark,
});

const readStage = record({ name: or(text, ''), icon: text });

export type StageDetails = Read<typeof readStageDetails>;
const readStageDetails = record({
  order_state: text,
  /** What stands between stars is emphasised. */
  message: text,
  stages: or(listOf(readStage), []),
  /** The name of one of them, such as "ready_for_pickup" or "rider_picked_up". */
  current_stage: text,
  /** "in progress", "completed" */
  status: text,
  delayed: or(flag, false),
});

/** How far an order is at this moment. */
export type OrderTrackingStatus = Read<typeof readOrderTrackingStatus>;
export const readOrderTrackingStatus = record({
  /** The order is over: its summary says the rest. */
  redirect_to_summary_page: or(flag, false),
  item_details: or(record({ order_id: id, items: or(listOf(readOrderedDish), []) }), { items: [] }),
  overall_status: or(
    record({
      /** Cut at its comma into two lines. */
      current_overall_status: text,
      delay_message: text,
      order_overview: text,
    }),
    {},
  ),
  current_order_status: or(record({ stage_details: readStageDetails }), {}),
  map_data: record({
    show_map: or(flag, false),
    /** The rider is followed on a page of the delivery company. */
    show_tracker_url_popup: or(flag, false),
    tracker_url: text,
    /** The restaurant brings the food by itself. */
    self_delivery: or(flag, false),
    merchant_coordinates: readPoint,
    delivery_coordinates: readPoint,
    rider_coordinates: readPoint,
  }),
  merchant_details: record({
    id,
    chain_id: id,
    name: text,
    full_address: text,
    /** What stands between stars is emphasised. */
    message: text,
    /** A phone number. */
    outlet_contact: text,
  }),
  /** The rider, once there is one. */
  delivery_details: record({ name: text, icon: text, message: text, number: text }),
  /** Missing for an order that is picked up. */
  destination_details: record({
    address_name: text,
    full_address: text,
    /** What stands between stars is emphasised. */
    message: text,
  }),
  order_details: or(
    record({
      order_total: amount,
      /** "offline" for cash. */
      order_payment_gateway: text,
      /** "take_away", "delivery" */
      order_type: text,
    }),
    {},
  ),
});
