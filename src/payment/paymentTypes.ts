import { id, listOf, needed, or, record, text, type Read } from '@/core/net/records';

/** Money that the backend asks the gateway to take for a cart. */
export type PaymentOrder = Read<typeof readPaymentOrder>;
export const readPaymentOrder = record({
  order_id: needed(text),
  description: text,
  /** The gateway's key to pay this order with. */
  key: text,
  /** Goes to the gateway as it came. */
  amount: id,
  prefill: record({ email: text, contact: text }),
  /** Of cash on delivery: goes back with the question whether the order stands. */
  callback_url: text,
});

/** Codes with which the backend refuses to make an order: the cart comes to another total by now. */
export const NEW_PRICES = 20;
export const DISH_RAN_OUT = 21;

/** What fails at the gateway at present. */
export type DowntimeReply = Read<typeof readDowntime>;
export const readDowntime = record({
  items: or(
    listOf(
      record({
        method: text,
        instrument: or(
          record({
            network: text,
            issuer: text,
            bank: text,
            wallet: text,
            psp: text,
            vpa_handle: text,
          }),
          {},
        ),
      }),
    ),
    [],
  ),
});

/** Asks whether an order was paid. Holds nothing about a card. */
export type VerifyPaymentPayload = Readonly<Record<string, unknown>>;
