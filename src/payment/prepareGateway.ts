import { setUPIList } from '@/core/store/paymentSlice';
import type { PaymentError } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';
import { paymentGateway } from '@/platform/paymentGateway/paymentGateway';
import type { UpiApp } from '@/platform/paymentGateway/types';
import { wait } from '@/platform/wait';

import { loadDowntime, loadGatewayKey, loadGatewayMethods } from './gatewayStore';
import { notBegun } from './paymentOutcome';
import { orderUpiApps, rememberedApp } from './upiApps';

/** The gateway needs a moment before it can list the apps. */
const APPS_AFTER_MS = 1000;

export interface UpiApps {
  installed: UpiApp[];
  /** The one that was paid with last. */
  remembered: UpiApp | null;
}

interface Listener {
  onApps: (apps: UpiApps) => void;
  /** Nothing can be paid. The backend may have said why. */
  onRefused: (why: PaymentError) => void;
}

export const knowsMethods = (): boolean =>
  store.getState().paymentReducer.availablePaymentMethods !== null;

/**
 * Readies the gateway for the cart in the store. Resolves once all that there is to choose from is
 * known, as far as anybody answers.
 */
export async function prepareGateway({ onApps, onRefused }: Listener): Promise<void> {
  const { activeMerchant: merchantId, cartId } = store.getState().cartReducer;
  const { paymentGatewayKey: known, upiList } = store.getState().paymentReducer;
  void loadDowntime(merchantId);
  const fresh = loadGatewayKey({ merchantId, cartId });
  void fresh.then((answer) => {
    if (!answer.data) onRefused(notBegun(answer).error);
  });
  const key = known ?? (await fresh).data;
  if (!key) return;

  paymentGateway.start(key.key);
  let apps = upiList;
  if (!knowsMethods()) {
    await wait(APPS_AFTER_MS);
    apps = await paymentGateway.listUpiApps().catch(() => []);
    store.dispatch(setUPIList(apps));
  }
  const stored = await keyValueStore.get('saved_upi_intent').catch(() => null);
  onApps({ installed: orderUpiApps(apps), remembered: rememberedApp(apps, stored) });
  if (!knowsMethods()) await loadGatewayMethods(key.key);
}
