/** What the checkout is opened with, in the gateway's own names. May hold a card: never store or log it. */
export type CheckoutOptions = Readonly<Record<string, unknown>>;

/** The gateway's proof of a payment, handed to the backend as it is. */
export type CheckoutResult = Readonly<Record<string, unknown>>;

/** Why a checkout ended without a payment: closed, refused, or anything else. */
export interface CheckoutFailure {
  /** May hold a record, as JSON, that names the payment which was tried. */
  description?: string;
}

/** An app on the device that can pay by UPI, as the gateway lists it on Android and on iOS. */
export type UpiApp =
  | { packageName: string; appName: string; iconBase64: string }
  | { appName: { appName: string; appPackageName: string; appLogo: string } };

/** The outside service that takes the money. */
export interface PaymentGateway {
  /** Has to come before everything else; once is enough for each key. */
  start(keyId: string): void;
  /** None where there are none, or where nobody can tell. */
  listUpiApps(): Promise<UpiApp[]>;
  /** The wallets, banks and so on that it takes, as it sends them; rejects when it sends none. */
  listMethods(keyId: string): Promise<unknown>;
  /**
   * Resolves to a proof, rejects with a `CheckoutFailure`. `isWanted` is asked right before it shows,
   * which takes a while: null when the person has left by then, and nothing can have been paid.
   */
  openCheckout(options: CheckoutOptions, isWanted: () => boolean): Promise<CheckoutResult | null>;
  /** This and the next two reject when nobody answers. */
  isCardNumber(number: string): Promise<boolean>;
  /** "visa" and the like; empty when it isn't known. */
  networkOf(cardNumber: string): Promise<string>;
  isUpiId(id: string): Promise<boolean>;
}
