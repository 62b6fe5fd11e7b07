import { wait } from '@/platform/wait';

import { presentOrder, sendWishes } from './changeCart';
import { owe, type Wishes } from './wishes';

/**
 * Wishes something for the open cart, or for the first one here. Resolves to whether the backend granted it:
 * false also when a newer wish takes its place.
 */
export function wishFor<Kind extends keyof Wishes>(
  kind: Kind,
  value: Wishes[Kind],
  sendAfterMs = 0,
): Promise<boolean> {
  const { merchantId, cartId } = presentOrder();
  return new Promise((end) => {
    owe({ kind, value, merchantId, cartId, tries: 0, end } as Parameters<typeof owe>[0]);
    if (sendAfterMs > 0) void wait(sendAfterMs).then(() => sendWishes());
    else void sendWishes();
  });
}
