import type { ListingMerchant } from '../merchantTypes';

/** The offer on a restaurant's card: none while nothing can be ordered there. */
export const offerOf = (merchant: ListingMerchant): string | undefined =>
  merchant.on_demand || merchant.is_pre_order ? merchant.offer_display_title : undefined;

const NUMBER = /\d[\d.,]*/;
const RUPEES = /₹|^rs/i;

/**
 * What the tag of an offer says: an amount and the word under it, such as "₹100" and "OFF". A title
 * that doesn't begin with an amount stays as it is.
 */
export function offerLines(title?: string | null): { amount?: string; words?: string } {
  const whole = (title ?? '').trim();
  const [first = '', second] = whole.split(/\s+/);
  const number = NUMBER.exec(first)?.[0];
  if (!number) return { words: whole };
  const amount = RUPEES.test(first) ? `₹${number}` : `${number}%`;
  return { amount, words: second?.toUpperCase() };
}
