import {
  anyRecord,
  flag,
  id,
  listOf,
  needed,
  number,
  or,
  record,
  text,
  type Read,
  type Reader,
} from '@/core/net/records';

/** What the payment flow shares through the store; extended as the records of `types.ts` are. */

/** A way to pay that the gateway keeps for the person. */
export type SavedPaymentMethod = Read<typeof readSavedMethod>;
const readSavedMethod = record({
  id: needed(text),
  /** "card" or "upi" */
  method: text,
  last_used: text,
  upi: text,
  card: record({ network: text, last4: text, issuer: text }),
});
const savedMethods = listOf(readSavedMethod);

/** What the gateway is started with, and how the person has paid before. */
export type PaymentGatewayKey = Read<typeof readGatewayKey>;
export const readGatewayKey = record({
  key: needed(text),
  customer_id: or(text, ''),
  /** Cash is offered only when this is true. */
  offline_payment_available: flag,
  tokens: record({
    saved_cards: savedMethods,
    saved_gpay_vpa: savedMethods,
    saved_vpa: savedMethods,
  }),
});

/** The gateway's methods by kind; each maps the code of a wallet, provider or bank. */
export type GatewayMethods = Read<typeof readGatewayMethods>;
export const readGatewayMethods = record({
  wallet: anyRecord,
  paylater: anyRecord,
  netbanking: anyRecord,
});

/** The way to pay that the user picked. May hold a card's number and CVV: it stays in memory. */
export interface SelectedPaymentMethod {
  /** Missing for an app that is paid with directly. */
  method?: 'upi' | 'card' | 'netbanking' | 'wallet' | 'paylater' | 'cash_on_delivery';
  vpa?: string | null;
  bank?: string | null;
  wallet?: string | null;
  provider?: string;
  /** Of a card or an app that was paid with before: what the gateway knows it by, and its CVV. */
  id?: string;
  cvv?: string;
  upi?: string;
  card?: SavedPaymentMethod['card'];
  /** Of a new card, and of a new UPI id: 1 asks the gateway to keep it. */
  save?: 1;
  cardIssuer?: string;
  'card[name]'?: string;
  'card[number]'?: string;
  'card[expiry_month]'?: string;
  'card[expiry_year]'?: string;
  'card[cvv]'?: string;
}

export interface PaymentError {
  error: {
    description?: string;
    title?: string;
    error_code?: number;
    old_cart_amount?: number;
    new_cart_amount?: number;
  };
  /**
   * Missing when the payment has failed. "undecided": nobody said so, and the money may have gone. "refused":
   * the backend took no payment for this cart, and its words say why. In cash, where the answer was lost:
   * "unordered" when there is no such order, "unsure" when nobody can say.
   */
  state?: 'undecided' | 'refused' | 'unordered' | 'unsure';
}

/** What the backend says when it is asked whether an order was paid. */
export type VerifyPaymentResult = Read<typeof readResult>;
const readResult = record({
  /** The bank hasn't said yet. */
  payment_pending: flag,
  /** Seconds for which the backend still waits for the bank. */
  time_left: number,
  order_id: id,
  /** Rupees that redeemed tokens took off. */
  redemption_amount: number,
  tokens: number,
  cart_value: number,
  total_discount: number,
  gross_amount: number,
});

/** Only a reply about this payment says that it is paid: an empty record is no yes. */
export const readVerification: Reader<VerifyPaymentResult | undefined> = (sent) => {
  const result = readResult(sent);
  const isAbout = result?.payment_pending !== undefined || result?.order_id !== undefined;
  return isAbout ? result : undefined;
};

/** What the gateway reports as failing at present. */
export interface PaymentDowntime {
  card_networks: string[];
  card_issuers: string[];
  netbanking_banks: string[];
  wallets: string[];
  upi_psp: string[];
  upi_vpa: string[];
}

/** Analytics properties of a purchase, prepared by the cart page. */
export type PurchaseEventData = Record<string, unknown>;
