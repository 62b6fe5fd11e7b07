import { notePayment, type KeptPayment } from './keptPayments';
import type { PaymentOutcome } from './paymentOutcome';
import type { PaymentWorld } from './settlePayment';

/** Nobody waits longer for it. */
const AT_ONCE_MS = 3000;
const AGAIN_MS = 1000;

/** Whether one of the payments that came to nothing is paid after all, as far as anybody says so at once. */
export async function findPaidAfterAll(
  world: PaymentWorld,
  over: readonly KeptPayment[],
): Promise<PaymentOutcome | null> {
  if (over.length === 0) return null;
  let paid: PaymentOutcome | null = null;
  let isLate = false;
  async function ask(payment: KeptPayment): Promise<void> {
    const { merchant_id: merchantId, payload } = payment;
    while (!isLate) {
      const answer = await world.verifyPayment(merchantId, payload);
      // It is open again, and holds others back.
      if (answer.data?.payment_pending) return notePayment(payment, { is_over: false });
      if (answer.data) paid = { kind: 'paid', result: answer.data, payload };
      if (answer.data || answer.isRefused) return;
      await world.wait(AGAIN_MS);
    }
  }
  await Promise.race([Promise.all(over.map(ask)), world.wait(AT_ONCE_MS)]);
  isLate = true;
  return paid;
}
