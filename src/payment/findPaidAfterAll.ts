import { notePayment, type KeptPayment } from './keptPayments';
import type { PaymentOutcome } from './paymentOutcome';
import type { PaymentWorld } from './settlePayment';

/** Nobody waits longer for it. */
const AT_ONCE_MS = 3000;
const AGAIN_MS = 1000;

/** Whether one of those that came to nothing is paid after all, as far as anybody says so at once. */
export async function findPaidAfterAll(
  world: PaymentWorld,
  refused: readonly KeptPayment[],
): Promise<PaymentOutcome | null> {
  let paid: PaymentOutcome | null = null;
  let isOver = refused.length === 0;
  async function ask(payment: KeptPayment): Promise<void> {
    const { payload } = payment;
    while (!isOver) {
      const answer = await world.verifyPayment(payment.merchant_id, payload);
      if (answer.data?.payment_pending) return notePayment(payment, { is_refused: false });
      if (answer.data) paid = { kind: 'paid', result: answer.data, payload };
      if (answer.data || answer.isRefused) return;
      await world.wait(AGAIN_MS);
    }
  }
  if (!isOver) await Promise.race([Promise.all(refused.map(ask)), world.wait(AT_ONCE_MS)]);
  isOver = true;
  return paid;
}
