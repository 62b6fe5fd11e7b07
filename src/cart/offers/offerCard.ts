/*
 * Turns the offer fields of a cart into one box to draw. An applied offer goes before a nearly
 * reached one, and that before a suggestion; title, text, action and picture are each picked along
 * this order. A referral reward is the exception: it counts as applied but can't be removed, so
 * its box may carry the action of a suggestion.
 */
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { rupees } from '@/core/text/rupees';

import type { CartInfo } from '../cartTypes';

export interface OfferCard {
  image: number;
  title: string;
  /** The offer is on the cart. */
  isWon: boolean;
  /** Parts between asterisks are bold. */
  description: string;
  /**
   * Undefined draws a box without an action, as for a nearly reached offer with nothing removable
   * on the cart.
   */
  action: 'remove' | 'apply' | undefined;
}

const RUPEES = 'Rupees Off';

/** What a friend's order earned. It stays on the cart. */
const isReferral = ({ reward_applied: reward }: Partial<CartInfo>) =>
  reward?.type === 'app_referral_offers';

function imageOf(cart: Partial<CartInfo>): number {
  const { reward_applied: reward, offer_suggestion: suggested } = cart;
  const { offer_to_show_on_bottom_bumper: near } = cart;
  // Goes first, so that a referral keeps its own icon whatever category it has.
  if (isReferral(cart)) return imageRegistry.referralIcon;
  if (reward?.reward_category) {
    return reward.reward_category === RUPEES
      ? imageRegistry.couponAmountApplied
      : imageRegistry.couponPercentageApplied;
  }
  // Asks for the code just as offerCard does, so picture and title speak of the same offer.
  const isPercentage = near?.promotional_code
    ? near.reward_category !== RUPEES
    : suggested?.percent_off;
  return isPercentage ? imageRegistry.couponPercentage : imageRegistry.couponAmount;
}

/** The offer that a cart has, nearly has or could have, in this order; null for none. */
export function offerCard(cart: Partial<CartInfo>): OfferCard | null {
  const { reward_applied: reward, offer_suggestion: suggested, discount_amount: saved = 0 } = cart;
  // An offer without a code has no title to show and counts as absent, which lets a suggestion
  // through.
  const near = cart.offer_to_show_on_bottom_bumper?.promotional_code
    ? cart.offer_to_show_on_bottom_bumper
    : undefined;
  // A cart can have a reward that is neither kind of offer; alone, it gives no box.
  const applied = reward?.is_offer || reward?.is_favourite_offer ? reward : undefined;
  if (!applied && !near && !suggested) return null;

  const code = (applied ?? near ?? suggested)?.promotional_code ?? '';
  const canRemove = applied && !isReferral(cart);
  let action: OfferCard['action'];
  // SAVE50 beside a suggestion gives 'remove'; FRIEND beside the same suggestion falls through to
  // 'apply'.
  if (canRemove) action = 'remove';
  else if (suggested && !near) action = 'apply';
  // Shown unless an applied offer has saved something: with 75.5 saved the text is "₹75.50 saved!"
  // instead.
  const hint = near ? near.cart_page_message : suggested?.title;
  return {
    image: imageOf(cart),
    title: canRemove ? `${code} ${strings.lblApplied}` : code,
    isWon: Boolean(reward && !isReferral(cart)),
    description: applied && saved > 0 ? `${rupees(saved)} ${strings.lblSaved}` : (hint ?? ''),
    action,
  };
}
