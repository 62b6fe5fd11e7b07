import type { OrderingType } from '@/core/store/types';

interface OpenCartLine {
  id: number;
  /** The dish's number in the menu. */
  dish: number;
  /** Numbers of the chosen options. */
  options: readonly number[];
  quantity: number;
  /** The offer that put it there. */
  gift: number | null;
}

export interface OpenCart {
  id: number;
  restaurantId: number;
  /** Null until somebody who is signed in uses it. */
  personId: number | null;
  orderType: OrderingType;
  addressId: number | null;
  /** Epoch milliseconds of the slot; null for an order for now. */
  slot: number | null;
  instructions: string;
  lines: OpenCartLine[];
  redeemsTokens: boolean;
  /** The offer that the person chose. */
  offerId: number | null;
  /** They took an offer off: none comes by itself any more. */
  refusesOffers: boolean;
  /** What it came to when the person last saw it. */
  shownTotal: number;
  usedAt: number;
}

let lastId = 0;

/** Grows with the time of day of the computer, so that no number comes back when the sandbox starts again. */
const nextCartId = (): number =>
  (lastId = Math.max(lastId + 1, Math.floor((Date.now() - Date.UTC(2025, 0, 1)) / 10)));

export const newCart = (restaurantId: number, personId: number | null): OpenCart => ({
  id: nextCartId(),
  restaurantId,
  personId,
  orderType: 'delivery',
  addressId: null,
  slot: null,
  instructions: '',
  lines: [],
  redeemsTokens: false,
  offerId: null,
  refusesOffers: false,
  shownTotal: 0,
  usedAt: 0,
});

const isSame = (a: readonly number[], b: readonly number[]): boolean =>
  a.length === b.length && a.every((one) => b.includes(one));

/** One more of a dish: on its line when the same choices are there already. */
export function putIn(
  cart: OpenCart,
  dish: number,
  options: readonly number[],
  quantity = 1,
): void {
  const line = cart.lines.find(
    (one) => one.gift === null && one.dish === dish && isSame(one.options, options),
  );
  if (line) line.quantity += quantity;
  else cart.lines.push({ id: nextCartId(), dish, options, quantity, gift: null });
}

export function putGift(cart: OpenCart, dish: number, options: readonly number[], offer: number) {
  cart.lines = cart.lines.filter(({ gift }) => gift === null);
  cart.lines.push({ id: nextCartId(), dish, options, quantity: 1, gift: offer });
}

export function takeOut(cart: OpenCart, line: OpenCartLine, quantity = 1): void {
  line.quantity -= quantity;
  if (line.quantity <= 0) cart.lines = cart.lines.filter((one) => one !== line);
  if (line.gift !== null) refuseOffers(cart);
}

/** Takes the offer off, and its gift with it. */
export function refuseOffers(cart: OpenCart): void {
  cart.offerId = null;
  cart.refusesOffers = true;
  cart.lines = cart.lines.filter(({ gift }) => gift === null);
}

export function chooseOffer(cart: OpenCart, offer: number): void {
  cart.offerId = offer;
  cart.refusesOffers = false;
}
