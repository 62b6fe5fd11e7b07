import type { Id } from './types';

/** What the payment flow shares through the store; extended as the records of `types.ts` are. */

export interface PaymentGatewayKey {
  key: string;
  customer_id: string;
  offline_payment_available?: boolean;
}

/** The gateway's methods by kind; each maps the code of a wallet, provider or bank. */
export interface GatewayMethods {
  wallet?: Record<string, unknown>;
  paylater?: Record<string, unknown>;
  netbanking?: Record<string, string>;
}

/** The way to pay that the user picked. May hold a card's number and CVV: it stays in memory. */
export interface SelectedPaymentMethod {
  /** Missing for an app that is paid with directly. */
  method?: 'upi' | 'card' | 'netbanking' | 'wallet' | 'paylater' | 'cash_on_delivery';
  vpa?: string | null;
  bank?: string | null;
  wallet?: string | null;
  provider?: string;
}

export interface PaymentError {
  error: {
    description: string;
    title?: string;
    error_code?: number;
    old_cart_amount?: number;
    new_cart_amount?: number;
  };
}

export interface VerifyPaymentResult {
  order_id: Id;
  payment_pending?: boolean;
  time_left?: number;
  redemption_amount?: number;
}

/** An app on the device that can pay by UPI, as the gateway lists it on Android and on iOS. */
export type UpiApp =
  | { packageName: string; appName: string; iconBase64: string }
  | { appName: { appName: string; appPackageName: string; appLogo: string } };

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
