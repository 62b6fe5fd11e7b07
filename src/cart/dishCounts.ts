import { sameId } from '@/core/sameId';
import { useAppSelector } from '@/core/store/hooks';
import type { Id } from '@/core/store/types';

import type { CartInfo, CartLine } from './cartTypes';

const GIFT_REWARDS = ['Free Item', 'Free Item from Category'];

/** The reward of the cart is a dish that came with it. */
export const hasGift = ({ reward_applied: reward }: Partial<CartInfo>): boolean =>
  GIFT_REWARDS.includes(reward?.reward_category ?? '');

export const isAutoAdded = ({ status }: CartLine): boolean => status === 'autoadded';

/** All lines of a dish, in the order of the cart. */
export const linesOf = ({ cart_items: lines = [] }: Partial<CartInfo>, dish: Id): CartLine[] =>
  lines.filter(({ item_id: of }) => sameId(of, dish));

/** The line as it stands in the cart by now. */
export const lineOf = (
  { cart_items: lines }: Partial<CartInfo>,
  line: CartLine | undefined,
): CartLine | undefined => lines?.find(({ id }) => sameId(id, line?.id));

const sum = (lines: readonly CartLine[]): number =>
  lines.reduce((total, { quantity }) => total + quantity, 0);

/** All of a dish that the cart holds, however it came there. */
export const unitsOf = (cart: Partial<CartInfo>, dish: Id): number => sum(linesOf(cart, dish));

/** The lines of a dish that were ordered. A gift stands apart: it has a button of its own. */
export const orderedLinesOf = (cart: Partial<CartInfo>, dish: Id): CartLine[] =>
  linesOf(cart, dish).filter((line) => !(hasGift(cart) && isAutoAdded(line)));

export const orderedOf = (cart: Partial<CartInfo>, dish: Id): number =>
  sum(orderedLinesOf(cart, dish));

export const giftsOf = (cart: Partial<CartInfo>, dish: Id): number =>
  sum(linesOf(cart, dish).filter(isAutoAdded));

/** The key under which the presses on a dish are counted. */
export const dishMark = (dish: Id): string => `dish ${dish}`;
export const lineMark = (line: Id): string => `line ${line}`;

/** What the stepper of a dish shows: the cart's number with the presses still under way. */
export const useDishCount = (dish: Id): number =>
  useAppSelector(({ cartReducer: { cart, underWay } }) =>
    Math.max(0, orderedOf(cart, dish) + (underWay[dishMark(dish)]?.ahead ?? 0)),
  );

export const useIsUnderWay = (mark: string): boolean =>
  useAppSelector(({ cartReducer }) => mark in cartReducer.underWay);
