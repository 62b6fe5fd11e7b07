import { id, number, or, text, type Reader } from '@/core/net/records';

/** Rupees: a number or a text, and shown as they came. */
export const amount: Reader<number | string | undefined> = id;

/** "veg", "non-veg", any other word for egg. Empty for a dish that gets no mark, which the backend sends as null. */
export const dietMark: Reader<string> = (sent) => (sent === null ? '' : (text(sent) ?? 'egg'));

/** What every list of an order's dishes tells of them. */
export const dishFields = {
  /** Only reviews need it. */
  id: number,
  item_name: or(text, ''),
  quantity: or(number, 1),
  item_attribute: dietMark,
};
