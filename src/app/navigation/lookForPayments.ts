import { afterReplies } from '@/core/net/afterReplies';
import { viewer } from '@/core/session/viewer';
import { keptPayments } from '@/payment/keptPayments';

/** Where a visit to the app begins, and where people choose what to eat. */
const HOMES = ['Landing', 'Home'];

let callOff = () => {};

async function look(): Promise<void> {
  if (!viewer() || (await keptPayments()).length === 0) return;
  const { findRecentPayments } = await import('./findRecentPayments');
  await findRecentPayments();
}

/** Whoever goes on with another cart hears of an order, too, whose payment was cut off. */
export function lookForPayments(current: string): void {
  callOff();
  // Without its code there will be another visit.
  if (HOMES.includes(current)) callOff = afterReplies(() => void look().catch(() => undefined));
}
