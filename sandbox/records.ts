import type { OrderingType, UserAddress } from '@/core/store/types';

import type { Sent } from './sent';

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
  tokens: { earned: number; redeemed: number };
  /** A friend whom they invited has ordered. */
  hasReferralReward: boolean;
  following: number[];
  addresses: SavedAddress[];
  wishlist: number[];
  beenTo: number[];
  unreadNotifications: number;
  pushToken: string;
}

export interface PlacedOrder {
  id: number;
  personId: number;
  restaurantId: number;
  orderType: OrderingType;
  /** Epoch milliseconds of the sandbox's clock. */
  placedAt: number;
  /** `dish`: its place among the kitchen's dishes. */
  lines: { dish: number; quantity: number }[];
  address: { name: string; description: string };
  payment: string;
  rating: number | null;
}
