import type { OpenCart } from '../../records/carts';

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

export function takeOut(cart: OpenCart, line: OpenCart['lines'][number], quantity = 1): void {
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
