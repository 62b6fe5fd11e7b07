/*
 * Shows what inviting friends has brought somebody, and announces new arrivals. Both routes read
 * the referrals of the signed-in person and look the friends up in the world by id. The first only
 * reports, while the second also marks what it has told, so asking it twice gives different
 * answers.
 */
import type { JoinedFriends } from '@/landing/types';
import type { UserReferral } from '@/rewards/types';

import { signedIn } from '../http/session';
import {
  COUPON_RUPEES,
  expiryOf,
  FIRST_ORDER_RUPEES,
  openCoupons,
  TOKENS_PER_FRIEND,
} from '../rules/people/referrals';
import { dateOf } from '../rules/social/postTimes';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

/**
 * Built once from the same amounts that the handlers count with, so the text and the sums agree.
 */
const STEPS = [
  'Share your code with friends who love food.',
  `They get ₹${FIRST_ORDER_RUPEES} off their first order.`,
  `You get ${TOKENS_PER_FRIEND} tokens and a ₹${COUPON_RUPEES} coupon for each friend who joins.`,
];

export const referrals: Feature = async (app, { sandbox }) => {
  app.get('/v1/app_referrals/user_referral', async (request): Promise<Sent<UserReferral>> => {
    const { world } = sandbox;
    const person = signedIn(request);
    const coupons = openCoupons(person);
    // Referrals without a saving drop out, but a saving of 0 stays. Savings of 50, null and 0 give
    // two redeemed rewards and a total of 50.
    const used = person.referrals.flatMap(({ saved }) => saved ?? []);
    return {
      header: 'Good food is better with friends',
      tag: '#Sharewithfriends!',
      referral_code: person.referralCode,
      offer_savings: FIRST_ORDER_RUPEES,
      offer_savings_title: `₹${FIRST_ORDER_RUPEES} off a friend’s first order`,
      referral_program_data: { title: 'How it works', list: STEPS },
      user_details: {
        referred_friends: person.referrals.map(({ friendId }) => {
          // Counts on each referral pointing to a person who is still in the world.
          const friend = world.personWithId(friendId)!;
          return {
            user_id: friend.id,
            name: friend.displayName,
            following: person.following.includes(friend.id),
            image_url: friend.imageUrl,
          };
        }),
        available_coupons: coupons.map((coupon) => ({
          promo_code: coupon.code,
          savings_title: `₹${COUPON_RUPEES} off`,
          expiry_date: dateOf(expiryOf(coupon)),
        })),
        available_coupons_savings: coupons.length * COUPON_RUPEES,
        rewards_redeemed: used.length,
        total_saved: used.reduce((sum, saved) => sum + saved, 0),
      },
    };
  });

  /** Each friend is news once. */
  app.get(
    '/v1/app_referrals/latest_friends_joined',
    async (request): Promise<Sent<JoinedFriends>> => {
      // The list must be made before the flags are set, or it would come out empty. It holds the
      // stored referrals themselves, so setting isTold marks them for good.
      const news = signedIn(request).referrals.filter(({ isTold }) => !isTold);
      for (const one of news) one.isTold = true;
      const friends = news.map(({ friendId }) => sandbox.world.personWithId(friendId)!);
      // This is only the figure for the message; no balance changes here.
      const tokens = news.length * TOKENS_PER_FRIEND;
      // One friend is called by name, three become "3 friends". Without news the message is empty,
      // and this text goes unused.
      const who = news.length === 1 ? friends[0]!.displayName : `${news.length} friends`;
      return {
        message: news.length > 0 ? `${who} joined with your code!` : '',
        total_tokens: tokens,
        friends: friends.map(({ id, displayName, imageUrl }) => ({
          user_id: id,
          name: displayName,
          image_url: imageUrl,
        })),
      };
    },
  );
};
