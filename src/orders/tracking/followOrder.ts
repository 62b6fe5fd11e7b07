import type { Id } from '@/core/store/types';
import type { Reachability } from '@/platform/reachability/types';

import type { OrderTrackingStatus } from '../trackingTypes';

const ASK_EVERY_MS = 10_000;

/** What it takes to follow an order; tests pass in their own. */
export interface TrackingWorld {
  /** Runs the action again and again, until the returned function is called. */
  every(ms: number, action: () => void): () => void;
  reachability: Reachability;
  /** "gone" when there is none to follow, null when no answer comes. */
  fetchStatus(orderId: Id, signal: AbortSignal): Promise<OrderTrackingStatus | 'gone' | null>;
}

interface OrderWatcher {
  /** Whether the person looks at the order at this moment. */
  isInFront(): boolean;
  onStatus(status: OrderTrackingStatus): void;
  /** Nobody could say how the order is doing. */
  onSilence?(isGone: boolean): void;
  /** The order has come to its end, and somebody is looking. */
  onOver(orderId: Id): void;
}

export interface FollowedOrder {
  /** Once more, besides what goes on by itself. */
  ask(): Promise<void>;
  stop(): void;
}

/**
 * Asks how an order is doing: every ten seconds while somebody looks, and whenever the connection
 * returns. What asks when it comes to the front is up to the caller.
 */
export function followOrder(
  orderId: Id,
  { isInFront, onStatus, onSilence, onOver }: OrderWatcher,
  { every, reachability, fetchStatus }: TrackingWorld,
): FollowedOrder {
  const end = new AbortController();
  let asked = 0;
  let answered = 0;

  const ask = async () => {
    const question = ++asked;
    const status = await fetchStatus(orderId, end.signal);
    // An answer that was overtaken by a later one would turn the order back.
    if (end.signal.aborted || question < answered) return;
    if (!status || status === 'gone') return onSilence?.(status === 'gone');
    answered = question;
    if (status.redirect_to_summary_page) {
      if (isInFront()) onOver(status.item_details?.order_id ?? orderId);
    } else if (status.overall_status.current_overall_status) {
      // An answer that doesn't say how the order is doing takes nothing off the screen.
      onStatus(status);
    } else onSilence?.(false);
  };

  let wasConnected = reachability.current();
  const stopListening = reachability.subscribe(() => {
    const isConnected = reachability.current();
    if (isConnected && !wasConnected) void ask();
    wasConnected = isConnected;
  });
  const stopTimer = every(ASK_EVERY_MS, () => {
    if (isInFront()) void ask();
  });

  return {
    ask,
    stop() {
      end.abort();
      stopListening();
      stopTimer();
    },
  };
}
