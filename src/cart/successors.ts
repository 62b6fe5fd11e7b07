import { onPersonLeft } from '@/core/session/person';
import type { Id } from '@/core/store/types';

/** Carts that the backend began when a dish named one that was gone, by the number of that one. */
const next = new Map<string, Id>();
onPersonLeft(() => next.clear());

/** A way that would lead back to an older cart ends there. */
export function noteSuccessor(gone: Id, begun: Id): void {
  next.delete(String(begun));
  next.set(String(gone), begun);
}

/** Where a press goes that was meant for a cart. Payments never follow: what was agreed to is what is paid. */
export function successorOf(cartId: Id): Id {
  let present = cartId;
  while (next.has(String(present))) present = next.get(String(present))!;
  return present;
}
