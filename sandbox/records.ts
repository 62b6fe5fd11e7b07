import type { OrderingType, UserAddress } from '@/core/store/types';
import type { ListDish, MentionsData } from '@/core/text/mentions';
import type { NotificationType } from '@/notifications/types';
import type { CommunityDetail } from '@/restaurant/types';
import type { Verdict } from '@/ui/rating/ratings';

import type { Point } from './data/places';
import type { PostSeed } from './data/postSeed';
import type { Bill } from './rules/cart/bill';
import type { KitchenOffer } from './rules/cart/offers';
import type { OrderCourse } from './rules/orders/orderCourse';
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

interface OrderedLine {
  /** The dish's number in the menu. */
  dish: number;
  /** Numbers of the chosen options. */
  options: readonly number[];
  quantity: number;
  /** Rupees for all of them, before any offer. */
  total: number;
  isGift: boolean;
}

/** What was ordered and paid, whatever the restaurant changes afterwards. */
export interface PlacedOrder {
  id: number;
  /** The cart that it was. */
  cartId: number;
  personId: number;
  restaurantId: number;
  orderType: OrderingType;
  /** Epoch milliseconds of the sandbox's clock. */
  placedAt: number;
  /** The same for the slot of an order for later. */
  slot: number | null;
  lines: OrderedLine[];
  bill: Omit<Bill, 'saving'>;
  /** What took something off. */
  offer: KitchenOffer | null;
  instructions: string;
  /** Where the food goes; null when it is picked up. */
  address: (Point & { name: string; description: string }) | null;
  payment: string;
  course: OrderCourse;
  /** How long it takes from the kitchen's yes to the door, when nothing comes in between. */
  minutes: number;
  review: OrderReview | null;
}

interface OrderReview {
  id: number;
  rating: string;
  comment: string;
  media: SentMedia[];
  /** Numbers of the dishes that were liked. */
  liked: number[];
}

/** A file of a review or post, as the app names it after it was uploaded. */
export interface SentMedia {
  media_name: string;
  media_type: string;
  media_url: string;
}

/** A photo or video as posts and comments show it. */
export interface PostMedia extends SentMedia {
  mime: string | null;
  /** Of an uploaded video nobody has made one. */
  thumbnail_url: string | null;
}

/** A simple post, question or list. */
export interface Post extends Omit<PostSeed, 'hoursOld' | 'list'> {
  /** Epoch milliseconds of the sandbox's clock. */
  at: number;
  /** People with an account who like it. `likes` counts the neighbours. */
  likedBy: number[];
  /** Of a question, in the order in which they were named. */
  recommendations: Recommendation[];
  isPublic: boolean;
  isPinned: boolean;
  /** The moderators took it down. */
  isRejected: boolean;
  /** Null unless it is one. `restaurants` has what it gathers. */
  list: ListDetails | null;
}

/** What a list says about its restaurants, by their numbers. */
export interface ListDetails {
  description: string;
  /** They stay when the app saves the list without them. */
  notes: Map<number, ListNote>;
  /** They don't: the app sends back what it got. */
  dishes: Map<number, Sent<ListDish>[]>;
  /** Tags that the app sent along, by key; lost as easily. */
  tags: Sent<MentionsData>['Tag'];
}

/** One that isn't in the menu. */
export interface CustomDish {
  id: number;
  name: string;
}

export interface ListNote {
  id: number;
  body: string;
}

/** A restaurant that answers to a question name. */
export interface Recommendation {
  id: number;
  /** Of the place to eat. */
  restaurantId: number;
  /** Of neighbours. */
  votes: number;
  /** People with an account. */
  votedBy: number[];
}

/** Under a post, or an answer to a question, or a reply to either. */
export interface Comment {
  id: number;
  post: Post;
  /** What it replies to. */
  parent: Comment | null;
  author: number;
  /** Marked up as posts are. */
  body: string;
  /** Epoch milliseconds. */
  at: number;
  media: PostMedia[];
  /** Of neighbours. */
  likes: number;
  likedBy: number[];
  /** Oldest first. */
  replies: Comment[];
}

/** What people have added to the page of a place to eat. */
export interface Additions {
  /** The first of each kind is the one that shows. */
  details: Sent<CommunityDetail>[];
  /** The latest first. */
  media: { author: number; at: number; file: PostMedia }[];
}
