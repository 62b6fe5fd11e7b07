/*
 * Runs offerCard over carts that mix an applied, a nearly reached and a suggested offer, and
 * deliveryNudge over carts around a minimum of ₹299. The rows share their offers, so the same
 * suggestion stands alone in one row and loses to something stronger in another, which pins the
 * order of preference.
 */
import { imageRegistry } from '@/core/tables/images';

import type { CartInfo } from '../cartTypes';
import { deliveryNudge } from './deliveryNudge';
import { offerCard, type OfferCard } from './offerCard';

/**
 * The category decides the picture: this very text leads to the amount image, another one to the
 * percentage image.
 */
const save50 = { promotional_code: 'SAVE50', reward_category: 'Rupees Off', is_offer: true };
/**
 * Counts as applied because of is_offer, yet its type keeps it from being removable or won.
 */
const friend = { promotional_code: 'FRIEND', type: 'app_referral_offers', is_offer: true };
const near = { promotional_code: 'FLAT150', cart_page_message: 'Add *₹20* more' };
const suggested = { id: 7, promotional_code: 'TREAT', title: '20% off', percent_off: true };

test.each<[string, Partial<CartInfo>, Partial<OfferCard> | null]>([
  ['nothing at all', {}, null],
  ['a reward that is no offer', { reward_applied: { promotional_code: 'X' } }, null],
  [
    'an applied offer, whatever else there is',
    {
      reward_applied: save50,
      discount_amount: 75.5,
      offer_to_show_on_bottom_bumper: near,
      offer_suggestion: suggested,
    },
    {
      title: 'SAVE50 applied',
      description: '₹75.50 saved!',
      action: 'remove',
      isWon: true,
      image: imageRegistry.couponAmountApplied,
    },
  ],
  [
    'an offer that is nearly reached',
    { offer_to_show_on_bottom_bumper: near, offer_suggestion: suggested },
    { title: 'FLAT150', description: 'Add *₹20* more', isWon: false },
  ],
  [
    'a suggestion',
    { offer_suggestion: suggested },
    {
      title: 'TREAT',
      description: '20% off',
      action: 'apply',
      image: imageRegistry.couponPercentage,
    },
  ],
  [
    'what a friend earned, which stays, beside a suggestion',
    { reward_applied: friend, offer_suggestion: suggested },
    { title: 'FRIEND', action: 'apply', isWon: false, image: imageRegistry.referralIcon },
  ],
])('the offer box for %s', (_name, cart, card) => {
  const drawn = offerCard(cart);
  // Compares just the properties that a row names, so a row can leave out what it isn't about.
  if (card) expect(drawn).toMatchObject(card);
  else expect(drawn).toBeNull();
  // Checked apart, since a row without an action expects none: the nearly reached offer must give
  // undefined even though a suggestion is there.
  expect(drawn?.action).toBe(card?.action);
});

// Both amounts lose their fraction before the subtraction: 299 − 150 = 149 for a subtotal of
// 150.75. At exactly 299 nothing is missing, and without delivery_charges there is no message
// either.
test.each<[Partial<CartInfo>, string | undefined]>([
  [
    { delivery_charges: 25, sub_total: 150.75 },
    'Add items worth ₹149 more to unlock free delivery',
  ],
  [{ delivery_charges: 25, sub_total: 299 }, undefined],
  [{ delivery_charges: 0, free_delivery_applied: true }, "You've unlocked free delivery!"],
  [{ sub_total: 100 }, undefined],
])('free delivery from ₹299 for a cart of %j', (cart, message) => {
  const restaurant = { free_delivery_available: true, free_delivery_min_order_value: 299 };
  expect(deliveryNudge(cart, restaurant)?.message).toBe(message);
  // The outlet's switch comes before all else, so even a cart with free delivery applied gets
  // null.
  expect(deliveryNudge(cart, { ...restaurant, free_delivery_available: false })).toBeNull();
});
