/*
 * Works out what an offer saves on a cart and which offer the cart gets. `savingOf` judges one
 * offer without changing anything, and null means that it doesn't apply. `rewardOf` asks it about
 * the chosen offer first and then about the automatic ones. Gifts never count towards what was
 * spent.
 */
import type { KitchenOffer, OpenCart, MenuDish } from '../../records/carts';

export interface PricedLine {
  id: number;
  dish: MenuDish;
  quantity: number;
  /** Of one, with what was chosen. */
  price: number;
  /**
   * The id of the offer that the line is a gift from, or null for a line that is paid for.
   */
  gift: number | null;
}

export interface Saving {
  amount: number;
  /** What is left to pay of single lines, by their ids. */
  lines: ReadonlyMap<number, number>;
}

const totalOf = ({ price, quantity }: PricedLine): number => price * quantity;

/**
 * A saving on the whole cart, in whole rupees, that belongs to no single line.
 */
const rupees = (amount: number): Saving => ({ amount: Math.round(amount), lines: new Map() });

/**
 * Two pizzas at 300 with 300 off leave 300 to pay for that line.
 */
const off = (line: PricedLine, amount: number): Saving => ({
  amount,
  lines: new Map([[line.id, totalOf(line) - amount]]),
});

/**
 * Compares prices of one piece, not line totals; the earlier line wins a tie.
 */
const cheapest = (lines: readonly PricedLine[]): PricedLine | undefined =>
  lines.toSorted((a, b) => a.price - b.price)[0];

export const spentOn = (lines: readonly PricedLine[]): number =>
  lines.filter(({ gift }) => gift === null).reduce((sum, line) => sum + totalOf(line), 0);

/** What an offer takes off, or null while the cart doesn't fulfil its conditions. */
export function savingOf(
  offer: KitchenOffer,
  lines: readonly PricedLine[],
  orderType: OpenCart['orderType'],
): Saving | null {
  const paid = lines.filter(({ gift }) => gift === null);
  const spent = spentOn(lines);
  // Reaching the minimum exactly is enough, but a cart of nothing but gifts gets no offer even
  // without a minimum.
  if (paid.length === 0 || spent < offer.minimum) return null;
  const inPart = paid.filter(({ dish }) => dish.category.posId === offer.part?.posId);
  const gift = lines.find((line) => line.gift === offer.id);
  switch (offer.category) {
    case 'Rupees Off':
      return rupees(Math.min(offer.value, spent));
    case 'Percentage Off':
      return rupees(Math.min((spent * offer.value) / 100, offer.cap ?? Infinity));
    case 'Free Delivery':
      // Zero differs from null here: the offer applies, though it takes nothing off the dishes.
      return orderType === 'delivery' ? rupees(0) : null;
    case 'Free Item':
      return gift ? off(gift, gift.price) : null;
    case 'Free Item from Category':
    case 'BOGO': {
      const needed = offer.category === 'BOGO' ? 2 : 1;
      // Counts pieces, not lines, so two of the same dish make a pair. However many there are, one
      // piece is free.
      const count = inPart.reduce((sum, { quantity }) => sum + quantity, 0);
      const free = cheapest(inPart);
      return free && count >= needed ? off(free, free.price) : null;
    }
    case 'BOGO - Buy 1, Get 1': {
      const bought = paid.find(({ dish }) => dish.posId === offer.dish?.posId);
      if (!bought) return null;
      // The second one joins the cart once the offer is chosen.
      return gift ? off(gift, gift.price) : { amount: bought.price, lines: new Map() };
    }
    case 'Deal of the Day': {
      const line = paid.find(({ dish }) => dish.posId === offer.dish?.posId);
      return line ? off(line, Math.round((totalOf(line) * offer.value) / 100)) : null;
    }
  }
}

/** The offer that a cart has now: the one that was chosen, else what saves most by itself. */
export function rewardOf(
  cart: OpenCart,
  lines: readonly PricedLine[],
  offers: readonly KitchenOffer[],
): KitchenOffer | null {
  const holds = (offer: KitchenOffer) => savingOf(offer, lines, cart.orderType) !== null;
  const chosen = offers.find(({ id }) => id === cart.offerId);
  // A chosen offer wins even if another saves more. While its conditions aren't met, the automatic
  // ones get their turn.
  if (chosen && holds(chosen)) return chosen;
  // Refusing stops only automatic offers, as a valid chosen one has been returned already.
  if (cart.refusesOffers) return null;
  // Only for offers that passed `holds`; for others the result would be null.
  const amount = (offer: KitchenOffer) => savingOf(offer, lines, cart.orderType)!.amount;
  const [best] = offers
    .filter((offer) => offer.isAuto && holds(offer))
    .sort((a, b) => amount(b) - amount(a));
  return best ?? null;
}
