/*
 * Puts the state of the offers into words: what to add for the next one, and what the applied one
 * has brought. Both functions depend on their argument alone. The order of their branches matters,
 * because the later ones take for granted that the earlier kinds have returned.
 */
import type { CartInfo } from '@/cart/cartTypes';
import { isAutoAdded } from '@/cart/dishCounts';

import type { MissingForOffer } from './nextOffer';

/** What to add for the next offer. Parts between asterisks are bold. */
export function missingText(missing: MissingForOffer): string {
  const { amount } = missing;
  if (missing.kind === 'gift') return `Add items worth ₹${amount} more to unlock *Free gift*`;

  const { offer, dishes } = missing;
  const { reward_category_name: kind, promotional_code: code = '', value = 0 } = offer;
  const { free_item: free, offer_item_details: asked } = offer;
  if (kind === 'BOGO') {
    // A count that is absent, 0 or negative can't be put as "add so many more", so the person is
    // told to use the code instead.
    if (!dishes || dishes < 0) return `Apply *${code}* on cart to get an item for free`;
    const gift = free?.name ? `*${free.name}*` : '';
    const more = dishes === 1 ? 'another' : `${dishes} more`;
    return `Add ${more} item from ${asked?.purchase_pos_category_name ?? ''}${gift} to get it for free`;
  }
  // Every kind but 'Rupees Off' is worded as a percentage: a value of 10 gives "10% OFF".
  const discount = kind === 'Rupees Off' ? `₹${value} OFF` : `${value}% OFF`;
  // Without an amount it is a dish from a category that is missing, not money.
  if (amount === undefined) {
    const prize = free ? `*${free.name}* free` : discount;
    return `Add item from *${asked?.pos_category_name ?? ''}* category to get ${prize}`;
  }
  if (kind === 'Free Delivery') return `Add items worth ₹${amount} more to unlock *free delivery.*`;
  const prize = free ? `*${free.name}* free` : `${discount} with code ${code}`;
  return `Add items worth ₹${amount} more & get ${prize}`;
}

/**
 * Kinds for which gainText first looks for a dish to name.
 */
const FREE_DISH = ['Free Item', 'Free Item from Category', 'BOGO', 'BOGO - Buy 1, Get 1'];

/** What the offer of the cart has brought. */
export function gainText(cart: Partial<CartInfo>): string {
  const {
    reward_applied: reward,
    discounted_price_for_consumer: price,
    sub_total: full = 0,
  } = cart;
  const hasFreeDish = FREE_DISH.includes(reward?.reward_category ?? '');
  // Without an auto-added line that has a name, the text falls back to the delivery or the amount
  // saved.
  const free = hasFreeDish && cart.cart_items?.find(isAutoAdded)?.name;
  if (free) return `One ${free} is now free.`;
  if (price === undefined) return 'Great! Your delivery fee is on us now.';
  // Whole rupees of what is exact to the paisa.
  return `Great! You've saved ₹${Math.trunc(Math.round((full - price) * 100) / 100)}`;
}
