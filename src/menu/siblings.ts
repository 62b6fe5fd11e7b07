import type { Id, OrderingType } from '@/core/store/types';

import type { SiblingOutlet } from './outletTypes';

/** The outlets that can take an order, best first: the quickest to deliver, the nearest to pick up from. */
export function usableOutlets(
  outlets: readonly SiblingOutlet[],
  mode: OrderingType,
): SiblingOutlet[] {
  return mode === 'delivery'
    ? outlets
        .filter((outlet) => outlet.open_now && outlet.delivery_possible)
        .sort((a, b) => a.delivery_time - b.delivery_time)
    : outlets.filter((outlet) => outlet.open_now).sort((a, b) => a.distance - b.distance);
}

/** Whether another outlet than the one in front is worth a question. */
export const hasBetterOutlet = (outlets: readonly SiblingOutlet[], present: Id): boolean =>
  outlets.length > 1 && outlets[0]!.id !== Number(present);
