import { sameId } from '@/core/sameId';
import { onPersonLeft } from '@/core/session/person';
import type { Id, OrderingType, PreOrderSelection } from '@/core/store/types';
import { formatIndianTime } from '@/core/util/dates';
import { createWatched } from '@/platform/watched';

import type { Order } from './cartRequests';
import type { CartInfo } from './cartTypes';

/** A slot as somebody chose it. */
export type ChosenSlot = Extract<PreOrderSelection, { strDate: string }>;

/** What people wish for a cart besides its dishes. */
export interface Wishes {
  mode: OrderingType;
  /** Null for an order for now. */
  slot: ChosenSlot | null;
  note: string;
  redeemsTokens: boolean;
}

type Place = Pick<Order, 'merchantId' | 'cartId'>;

export type Wish = {
  [Kind in keyof Wishes]: { readonly kind: Kind; readonly value: Wishes[Kind] };
}[keyof Wishes] & {
  readonly merchantId: Id;
  /** Null for the first cart there. */
  readonly cartId: Id | null;
  /** How often it went out without an answer. */
  tries: number;
  /** Tells whoever made it whether it was granted. */
  readonly end: (isGranted: boolean) => void;
};

/**
 * A press makes a wish. It is owed to that cart, or to the first one, until the backend has answered it
 * once. From then on the cart's word holds: only a new wish undoes what another device has changed.
 */
export const wishes = createWatched<readonly Wish[]>([]);
onPersonLeft(() => wishes.put([]));

const isFor = ({ merchantId, cartId }: Place) => {
  return (wish: Wish): boolean =>
    sameId(wish.merchantId, merchantId) && (wish.cartId === null || sameId(wish.cartId, cartId));
};

/** What is owed to the cart of an order, the oldest first. */
export const owedTo = (order: Place, all: readonly Wish[] = wishes.current()): readonly Wish[] =>
  all.filter(isFor(order));

/** What somebody wishes for the cart of an order; undefined when nothing of that kind is owed to it. */
export const wishOf = <Kind extends keyof Wishes>(
  kind: Kind,
  order: Place,
  all?: readonly Wish[],
): Wishes[Kind] | undefined =>
  owedTo(order, all).find((wish) => wish.kind === kind)?.value as Wishes[Kind] | undefined;

export const isOwed = (wish: Wish): boolean => wishes.current().includes(wish);

/** A wish takes the place of the one before it of its kind. */
export function owe(wish: Wish): void {
  const isSame = (one: Wish) => one.kind === wish.kind && isFor(wish)(one);
  const before = wishes.current();
  wishes.put([...before.filter((one) => !isSame(one)), wish]);
  before.filter(isSame).forEach(({ end }) => end(false));
}

/** The backend has answered, or nobody waits for that any more. */
export function endWish(wish: Wish, isGranted: boolean): void {
  wishes.put(wishes.current().filter((one) => one !== wish));
  wish.end(isGranted);
}

/** Takes back the mode that somebody looked at the menu in, before they take up a cart as it is. */
export const withdrawMode = (merchantId: Id): void =>
  owedTo({ merchantId, cartId: null })
    .filter(({ kind }) => kind === 'mode')
    .forEach((wish) => endWish(wish, false));

/** The slot of a cart, as it was chosen once. */
export const chosenSlotOf = ({ schedule_time: time }: Partial<CartInfo>): ChosenSlot | null =>
  time === undefined
    ? null
    : {
        strDate: formatIndianTime(time, 'MMMM DD (dddd)'),
        strTime: { id: formatIndianTime(time, 'hh:mm A') },
      };

/**
 * The cart is gone. What was owed to it is owed to the one that takes its place, and so are the mode and the
 * slot that it had.
 */
export function passOn(order: Order, gone: Partial<CartInfo> = {}): void {
  const isIts = (wish: Wish) => sameId(wish.cartId, order.cartId);
  wishes.put(wishes.current().map((wish) => (isIts(wish) ? { ...wish, cartId: null } : wish)));

  const place = { merchantId: order.merchantId, cartId: null };
  const [mode, slot] = [gone.ordering_type, chosenSlotOf(gone)];
  const anew = { ...place, tries: 0, end: () => undefined };
  if (mode && wishOf('mode', place) === undefined) owe({ ...anew, kind: 'mode', value: mode });
  if (slot && wishOf('slot', place) === undefined) owe({ ...anew, kind: 'slot', value: slot });
}

/**
 * A cart that has just begun may have what was owed when its first dish left: the mode went with that.
 */
export function endGranted(order: Place, cart: CartInfo, before: readonly Wish[]): void {
  const isGranted = ({ kind, value }: Wish) =>
    (kind === 'mode' && value === cart.ordering_type) ||
    (kind === 'slot' && value === null && cart.schedule_time === undefined);
  owedTo(order, before)
    .filter((wish) => isGranted(wish) && isOwed(wish))
    .forEach((wish) => endWish(wish, true));
}
