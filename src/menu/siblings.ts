import type { OrderingType } from '@/core/store/types';

import type { SiblingOutlet } from './outletTypes';

/** What makes an outlet good: quick to deliver, near to pick up from. The less the better. */
const wayTo = (outlet: SiblingOutlet, mode: OrderingType): number =>
  (mode === 'delivery' ? outlet.delivery_time : outlet.distance) ?? Infinity;

const canReach = (outlet: SiblingOutlet, mode: OrderingType): boolean =>
  mode !== 'delivery' || outlet.delivery_possible;

/** The outlets that can take an order, best first. */
export const usableOutlets = (
  outlets: readonly SiblingOutlet[],
  mode: OrderingType,
): SiblingOutlet[] =>
  outlets
    .filter((outlet) => outlet.open_now && canReach(outlet, mode))
    .sort((a, b) => wayTo(a, mode) - wayTo(b, mode));

/**
 * Whether another outlet than the one in front is worth a question. The one in front may be closed
 * for now, and the nearest all the same.
 */
export function hasBetterOutlet(
  outlets: readonly SiblingOutlet[],
  mode: OrderingType,
  present: number,
): boolean {
  const [best, ...others] = usableOutlets(outlets, mode);
  if (!best || others.length === 0 || best.id === present) return false;
  const here = outlets.find(({ id }) => id === present);
  return !here || !canReach(here, mode) || wayTo(best, mode) < wayTo(here, mode);
}
