import { flag, id, needed, number, or, record, text, type Read } from '@/core/net/records';

/** A coupon, as the menu and the list of coupons carry it. */
export type Offer = Read<typeof readOffer>;
export const readOffer = record({
  id: needed(id),
  promotional_code: or(text, ''),
  title: or(text, ''),
  /** Rupees that it would take off this cart. */
  savings: or(number, 0),
  minimum_order_value: number,
  maximum_discount: number,
  /** False when it can't be had on this cart. */
  is_enabled: or(flag, false),
  is_favourite_offer: flag,
  /** "Rupees Off"; any other word stands for a percentage. */
  category: text,
  /** "app_referral_offers" for what a friend's order earned: it is applied by its code. */
  type: text,
});
