/*
 * Takes a payment from the choice of an instrument to its end. Opening a checkout ties a payment
 * to an instrument under a new id; the page, the person's answer and the mark that the proof is
 * out all find it again in world.checkouts by that id, so opening comes first. The answer becomes
 * the payment's attempt. Handlers fetch the world from sandbox when they run, because a reset puts
 * another object there.
 */
import { banks, payLater, upiApps, wallets } from '../data/paymentMethods';
import { notFound, Refusal } from '../http/refusal';
import type { Attempt, BankEnd } from '../records/orders';
import { instrumentOf, type CheckoutFields } from '../rules/orders/bank';
import { drawBankPage, drawLostPage } from '../rules/orders/bankPage';
import { isTaken, newId, stateOf } from '../rules/orders/payments';
import type { Feature } from '../sandbox';

/** Said to the person by the bank's page. */
const ANSWERS: Record<BankEnd, string> = {
  paid: 'Payment approved',
  declined: 'Your bank declined this payment',
  late: 'Your bank is still checking',
  silent: 'Your bank is still checking',
};

/**
 * Keeps the keys and drops the names: { a: 'A', b: 'B' } becomes { a: true, b: true }.
 */
const flags = (names: Record<string, string>) =>
  Object.fromEntries(Object.keys(names).map((code) => [code, true]));

/** Plays the payment gateway and the banks behind it: everything that the platform's backend is not. */
export const bank: Feature = async (app, { sandbox }) => {
  app.get('/bank/v1/methods', async () => ({
    entity: 'methods',
    card: true,
    upi: true,
    wallet: flags(wallets),
    paylater: flags(payLater),
    netbanking: banks,
  }));

  // The order is that of the upiApps table, and a name in the world's list without a row there is
  // left out. The SVG has to be encoded, as a raw # of a colour would end the data URL.
  app.get('/bank/upi_apps', async () =>
    upiApps
      .filter(([name]) => sandbox.world.bank.upiApps.includes(name))
      .map(([appName, packageName, colour]) => ({
        appName,
        packageName,
        iconBase64: `data:image/svg+xml,${encodeURIComponent(
          `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><rect width="48" height="48" rx="12" fill="${colour}"/><path d="M17 35V13h8a7 7 0 0 1 0 14h-8" fill="none" stroke="#fff" stroke-width="4.5"/></svg>`,
        )}`,
      })),
  );

  app.post<{ Body: CheckoutFields }>('/bank/checkouts', async ({ body }) => {
    const { world } = sandbox;
    const payment = world.payments.get(String(body.order_id));
    if (!payment) throw notFound('This payment');
    if (isTaken(world, payment.draft.cartId)) throw new Refusal(409, 'This has been paid already.');
    const person = world.people.find(({ id }) => id === payment.draft.personId)!;
    const instrument = instrumentOf(body, person);
    if (!instrument) throw new Refusal(422, 'This way to pay is not known.');
    const id = newId('checkout');
    // Holds the payment object itself, so an attempt set through the checkout also shows in
    // world.payments.
    world.checkouts.set(id, { payment, instrument });
    const { title } = instrument;
    return { id, title, amount: payment.draft.bill.total };
  });

  app.get<{ Params: { id: string } }>('/bank/checkouts/:id', async ({ params }, reply) => {
    const checkout = sandbox.world.checkouts.get(params.id);
    return reply
      .type('text/html; charset=utf-8')
      .header('cache-control', 'no-store')
      .send(checkout ? drawBankPage(params.id, checkout) : drawLostPage());
  });

  /** The person has said yes or no; the bank may see it differently. */
  app.post<{ Params: { id: string }; Body: { approves?: boolean } }>(
    '/bank/checkouts/:id',
    async ({ params, body }) => {
      const { world } = sandbox;
      const checkout = world.checkouts.get(params.id);
      if (!checkout) throw notFound('This payment');
      const { payment, instrument } = checkout;
      // Asked again, since two checkouts of one cart may be open and the other may have been paid
      // meanwhile.
      if (isTaken(world, payment.draft.cartId)) {
        throw new Refusal(409, 'This has been paid already.');
      }
      // A refusal is final, whatever the bank was set to. On approval world.bank.next wins over
      // the instrument: with next 'late' and an instrument that ends 'paid', this one is 'late'
      // and the following one 'paid'.
      const end = body.approves ? (world.bank.next ?? instrument.end) : 'declined';
      if (body.approves) world.bank.next = null;
      const { method, saved } = instrument;
      const attempt: Attempt = {
        id: newId('pay'),
        signature: newId('pay'),
        isProofOut: false,
        end,
        at: world.clock.now.epoch,
        method,
        saved,
      };
      // Another try replaces the earlier attempt. It must be in place before stateOf is handed the
      // payment.
      payment.attempt = attempt;
      // The order stands even if the app is closed and never asks.
      stateOf(world, payment);
      const proof = {
        razorpay_payment_id: attempt.id,
        razorpay_order_id: payment.id,
        razorpay_signature: attempt.signature,
      };
      const failure = {
        code: 'BAD_REQUEST_ERROR',
        description: ANSWERS.declined,
        metadata: { payment_id: attempt.id, order_id: payment.id },
      };
      // 'late' and 'silent' carry a proof too, so having one doesn't mean paid; callers must look
      // at end.
      return { end, message: ANSWERS[end], ...(end === 'declined' ? { failure } : { proof }) };
    },
  );

  /** The bank's page says that it hands the proof to the app now: a reload before that loses it. */
  app.post<{ Params: { id: string } }>(
    '/bank/checkouts/:id/proof_out',
    async ({ params }, reply) => {
      const attempt = sandbox.world.checkouts.get(params.id)?.payment.attempt;
      if (attempt) attempt.isProofOut = true;
      return reply.code(204).send();
    },
  );
};
