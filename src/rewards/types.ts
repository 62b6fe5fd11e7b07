import {
  flag,
  id,
  listOf,
  needed,
  number,
  oneOf,
  or,
  personName,
  record,
  text,
  type Read,
} from '@/core/net/records';

/** One change of the balance. Date and time are shown as they come. */
export type TokenTransaction = Read<typeof readTransaction>;
const readTransaction = record({
  /** May name a friend. */
  message: or(personName, ''),
  created_date: or(text, ''),
  created_time: or(text, ''),
  no_of_tokens: or(number, 0),
  transaction_type: oneOf('earn', 'redeem', 'expire'),
});

export type TokenTransactionPage = Read<typeof readTransactionPage>;
export const readTransactionPage = record({
  transactions: listOf(readTransaction),
  total_tokens: number,
  rupee_value_of_redeemed_tokens: number,
  has_next_page: or(flag, false),
});

/** Somebody who joined with the person's code. */
export type ReferredFriend = Read<typeof readFriend>;
const readFriend = record({
  user_id: needed(id),
  name: or(personName, ''),
  following: or(flag, false),
  image_url: text,
});

const readCoupon = record({
  promo_code: needed(text),
  savings_title: or(text, ''),
  expiry_date: or(text, ''),
});

/** The person's code, what it promises, and what it has brought. */
export interface UserReferral extends Read<typeof readUserReferral> {}
export const readUserReferral = record({
  header: or(text, ''),
  tag: or(text, ''),
  referral_code: needed(text),
  /** Rupees off a friend's first order; the texts about friends mean tokens by it. */
  offer_savings: or(number, 0),
  offer_savings_title: or(text, ''),
  referral_program_data: or(record({ title: or(text, ''), list: or(listOf(text), []) }), {
    title: '',
    list: [],
  }),
  user_details: or(
    record({
      referred_friends: or(listOf(readFriend), []),
      available_coupons: or(listOf(readCoupon), []),
      /** The next one and the last in rupees. */
      available_coupons_savings: or(number, 0),
      rewards_redeemed: or(number, 0),
      total_saved: or(number, 0),
    }),
    {
      referred_friends: [],
      available_coupons: [],
      available_coupons_savings: 0,
      rewards_redeemed: 0,
      total_saved: 0,
    },
  ),
});
