import {
  setAvailablePaymentMethods,
  setMethodsHavingDowntime,
  setPaymentGatewayKey,
} from '@/core/store/paymentSlice';
import { readGatewayMethods, type PaymentGatewayKey } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';
import { paymentGateway } from '@/platform/paymentGateway/paymentGateway';

import { fetchDowntime, fetchGatewayKey, type Answer, type PaidCart } from './api';
import { downtimeOf } from './downtime';
import type { PaymentWorld } from './settlePayment';

/** Brings the store up to date with the gateway. What can't be had stays as it was. */

/** The gateway needs a moment after its start. */
const CHECKOUT_AFTER_MS = 1000;

export async function loadGatewayKey(cart: PaidCart): Promise<Answer<PaymentGatewayKey>> {
  const answer = await fetchGatewayKey(cart);
  if (answer.data) store.dispatch(setPaymentGatewayKey(answer.data));
  return answer;
}

/** Starts the gateway for a payment that is about to be made. Resolves to the customer's number there. */
export async function readyGateway(world: PaymentWorld, cart: PaidCart): Promise<Answer<string>> {
  const answer = await loadGatewayKey(cart);
  if (!answer.data) return answer;
  world.gateway.start(answer.data.key);
  await world.wait(CHECKOUT_AFTER_MS);
  return { data: answer.data.customer_id };
}

export async function loadDowntime(merchantId: Id): Promise<void> {
  const reply = await fetchDowntime(merchantId);
  if (reply) store.dispatch(setMethodsHavingDowntime(downtimeOf(reply)));
}

export async function loadGatewayMethods(keyId: string): Promise<void> {
  const reply = await paymentGateway.listMethods(keyId).catch(() => undefined);
  const methods = readGatewayMethods(reply);
  if (methods) store.dispatch(setAvailablePaymentMethods(methods));
}
