import type { OrderingType } from '@/core/store/types';

import type { Point } from '../data/places';
import type { SentMedia } from '../data/postSeed';
import type { KitchenOffer } from './carts';
import type { SavedMethod } from './people';

/** What becomes of an order: "self_delivered" by the restaurant, "tracked_elsewhere" on another company's page. */
export const ORDER_COURSES = [
  'on_time',
  'late',
  'self_delivered',
  'tracked_elsewhere',
  'cancelled',
] as const;
export type OrderCourse = (typeof ORDER_COURSES)[number];

/** What tests can turn about the way of orders. */
export interface Dispatch {
  /** Of the next order only, in place of what would come. */
  course: OrderCourse | null;
  /** A brisk kitchen and a fast rider: who tries the app sees the whole way. */
  minutes: number;
  /** How many orders have left so far. */
  sent: number;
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

/** What somebody pays for a cart, in rupees. */
export interface Bill {
  subTotal: number;
  /** By an offer. */
  discount: number;
  /** What tokens took off. */
  tokens: number;
  isDelivered: boolean;
  /** An offer pays for the delivery. */
  isFree: boolean;
  /** What the way would cost without it. */
  fee: number;
  delivery: number;
  packaging: number;
  taxes: Record<'item_taxes' | 'service_tax' | 'packaging_tax' | 'delivery_taxes', number>;
  total: number;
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
  /** When an order for later is wanted, in epoch milliseconds. */
  slot: number | null;
  lines: OrderedLine[];
  bill: Bill;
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

/**
 * How the bank ends a payment: "late" says yes after a while, "silent" never says anything.
 */
export const BANK_ENDS = ['paid', 'declined', 'late', 'silent'] as const;
export type BankEnd = (typeof BANK_ENDS)[number];

export interface Attempt {
  id: string;
  /** Proves that the bank has said yes. */
  signature: string;
  /** The app has got the proof: from then on it has to show it. */
  isProofOut: boolean;
  end: BankEnd;
  /** Epoch milliseconds. */
  at: number;
  /** How it stands on the bill: "UPI", "Card ending in 1111". */
  method: string;
  /** What the gateway is to keep for the next time, or what it has kept and now used again. */
  saved: Omit<SavedMethod, 'lastUsed'> | null;
}

/** What a cart becomes when it is paid. */
export type OrderDraft = Omit<PlacedOrder, 'id' | 'payment' | 'course' | 'minutes'>;

/** Money that the gateway shall take for a cart. */
export interface PaymentOrder {
  id: string;
  isCash: boolean;
  /** What is bought, at the prices of that moment: later changes of the cart are not part of it. */
  draft: OrderDraft;
  /** What came of the last try. */
  attempt: Attempt | null;
}

export interface Downtime {
  method: 'card' | 'netbanking' | 'wallet' | 'upi';
  instrument: Record<string, string>;
}

/** What tests can turn at the bank. */
export class Bank {
  /** The end of the next payment, whatever it is made with. */
  next: BankEnd | null = null;
  /** Names of the UPI apps that the browser pretends to have. */
  upiApps: string[] = [];
  downtime: Downtime[] = [
    { method: 'wallet', instrument: { wallet: 'freecharge' } },
    { method: 'netbanking', instrument: { bank: 'YESB' } },
  ];
}

export interface Instrument extends Pick<Attempt, 'method' | 'saved'> {
  /** Names it to the person. */
  title: string;
  end: BankEnd;
}

/** Somebody at the bank's page. Of a card it knows the last digits only. */
export interface Checkout {
  payment: PaymentOrder;
  instrument: Instrument;
}
