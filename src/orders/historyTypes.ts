import { flag, listOf, needed, number, or, record, text, type Read } from '@/core/net/records';

import { amount, dishFields } from './orderFields';

/** Names of filters. They go back as `order_status`. */
export const readOrderFilters = listOf(text);

/** An order in the list of all. */
export type OrderHistoryItem = Read<typeof readOrderHistoryItem>;
const readOrderHistoryItem = record({
  id: needed(number),
  merchant_id: needed(number),
  restaurant_details: or(record({ name: or(text, ''), outlet_address: text }), { name: '' }),
  /** "PROORDER", "Processing", "Delivered", "Cancelled"; others have no chip. */
  order_status: text,
  item_details: or(listOf(record(dishFields)), []),
  completed_time: text,
  gross_amount: amount,
  order_review_possible: or(flag, false),
  /** "liked", "neutral", "disliked", "no_rating" */
  order_review_rating: text,
});

export type OrderHistoryPage = Read<typeof readOrderHistoryPage>;
export const readOrderHistoryPage = record({
  orders: needed(listOf(readOrderHistoryItem)),
  total_pages: or(number, 0),
});
