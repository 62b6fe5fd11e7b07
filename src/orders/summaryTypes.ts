import {
  flag,
  listOf,
  needed,
  number,
  or,
  record,
  text,
  type Read,
  type Reader,
} from '@/core/net/records';

import { amount, dishFields } from './orderFields';

const isSet: Reader<boolean> = Boolean;

export type OrderLine = Read<typeof readOrderLine>;
const readOrderLine = record({
  ...dishFields,
  /** Names, joined by commas. */
  variation: or(text, ''),
  addons: or(text, ''),
  total_price: amount,
});

/** An order with its bill, running or over. */
export type OrderSummary = Read<typeof readOrderSummary>;
export const readOrderSummary = record({
  id: needed(number),
  /** "delivery"; any other word is a pickup. */
  visit_type: text,
  placed_time: or(text, ''),
  items_count: or(number, 0),
  item_details: or(listOf(readOrderLine), []),
  /** Without an id nothing more can be had from there. */
  restaurant_details: or(record({ id: number, name: or(text, ''), address: text }), { name: '' }),
  /** Missing for a pickup. */
  user_address: record({ name: text, description: text }),
  /** "Delivered" and "Cancelled" are over. */
  order_status: text,
  completed_time: text,
  order_review_possible: or(flag, false),
  /** "liked", "neutral", "disliked", "no_rating" */
  order_review_rating: text,
  download_invoice: isSet,
  amount_spent: amount,
  packaging_charges_name: or(text, ''),
  packaging_charges: amount,
  delivery_charges: amount,
  /** Whether there may be a discount to show. */
  discounts: isSet,
  discount_amount: amount,
  tax_details: record({
    total: amount,
    details: or(listOf(record({ name: or(text, ''), value: amount })), []),
  }),
  tax_breakdown: or(record({ item_taxes: amount, service_tax: amount, packaging_tax: amount }), {}),
  payment_method: or(text, ''),
  gross_amount: amount,
});
