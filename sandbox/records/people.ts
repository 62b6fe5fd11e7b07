import type { UserAddress } from '@/core/store/types';
import type { NotificationType } from '@/notifications/types';
import type { Verdict } from '@/ui/rating/ratings';

import type { PostMedia } from '../data/postSeed';
import type { Sent } from '../sent';

export type SavedAddress = Omit<Sent<UserAddress>, 'delivery_time'>;

/** Somebody with an account, or a member of the community whom the app only shows. */
export interface Person {
  id: number;
  mobile: string;
  name: string;
  email: string;
  /** ISO date. */
  dateOfBirth: string | null;
  username: string;
  displayName: string;
  bio: string;
  instagram: string;
  imageUrl: string;
  referralCode: string;
  blocked: 'blacklist' | 'cool_off' | null;
  /** Every change of their balance, in the order in which they came. */
  tokens: TokenEntry[];
  /** The code they joined with takes something off their first order. Empty without one. */
  welcomeCode: string;
  /** Who joined with theirs. */
  referrals: Referral[];
  following: number[];
  /** Those of them whose places their map shows. */
  pinned: number[];
  /** From their address book; null until they share it. */
  contacts: SharedContact[] | null;
  addresses: SavedAddress[];
  /** Numbers of places to eat, the last saved at the end. */
  wishlist: number[];
  beenTo: Visit[];
  /** What the payment gateway keeps for them. */
  savedMethods: SavedMethod[];
  pushToken: string;
  /** Their profile is gone. What they said and liked stays. */
  isRemoved: boolean;
}

export interface SharedContact {
  name: string;
  phone_number: string;
}

export interface TokenEntry {
  /** Epoch milliseconds. */
  at: number;
  type: 'earn' | 'redeem' | 'expire';
  tokens: number;
  /** What it was for. */
  message: string;
}

/** A friend who came through an invitation, and the coupon that it brought. */
export interface Referral {
  friendId: number;
  /** Of the coupon. */
  code: string;
  /** Epoch milliseconds. */
  at: number;
  /** Rupees that the coupon took off; null until it is used. */
  saved: number | null;
  /** The app has brought the news. */
  isTold: boolean;
}

/** Something that somebody is told about. */
export interface News {
  id: number;
  /** Who is told. */
  personId: number;
  /** Epoch milliseconds. */
  at: number;
  type: NotificationType;
  /** Who did it; null when nobody in particular did. */
  by: number | null;
  /** Of the post or person. */
  aboutId: number | null;
  /** Of the post. */
  slug: string | null;
  title: string;
  body: string;
  isRead: boolean;
}

/** A place where somebody has eaten, and how it was. */
export interface Visit {
  /** Its number among the places to eat. */
  eateryId: number;
  /** Epoch milliseconds. */
  at: number;
  rating: Verdict;
  note: string;
  media: PostMedia[];
  /** Up to 10, once the comparative game has found it. */
  score: number | null;
}

/** A card or a UPI id that somebody has paid with. */
export interface SavedMethod {
  id: string;
  /** Epoch milliseconds. */
  lastUsed: number;
  upi?: string;
  card?: { network: string; last4: string; issuer: string | null };
}

/** Where the rank of a place lies among those that somebody liked before. Each answer halves the rest. */
export interface Comparison {
  visit: Visit;
  /** The favourite first. */
  others: Visit[];
  from: number;
  to: number;
}
