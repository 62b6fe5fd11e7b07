import { resetReduxAfterPayment } from '@/core/store/cartSlice';
import { setErrorObj, setSuccessObj } from '@/core/store/paymentSlice';
import type { PurchaseEventData } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';

import { afterPayment } from './afterPayment';
import type { PayWith } from './checkoutOptions';
import { choosePaymentMethod } from './choosePaymentMethod';
import { readyGateway } from './gatewayStore';
import { payCart, type Payment, type Watcher } from './payCart';
import { paymentEvents, triggerPaymentInitiatedEvent } from './paymentEvents';
import { settlePayment, type PaymentOutcome, type PaymentWorld } from './settlePayment';
import { tellOfOrder } from './tellOfOrder';

const CASH_MS = 300;
const CONFIRMED_MS = 1000;
const UNVERIFIED_MS = 500;
const AGAIN_MS = 1000;

export interface PaymentStage {
  /** One payment is under way, or about to be: no other can begin. */
  isStarted: boolean;
  /** The person is asked whether they have the cash. */
  isConfirmingCash: boolean;
  /** The person waits for the backend's word. */
  isVerifying: boolean;
  isCash: boolean;
  /** For which the backend still waits for the bank; 0 when the bank isn't what it waits for. */
  secondsLeft: number;
  /** The backend can't be reached. Whether the money has gone is still to be asked. */
  isUnverified: boolean;
}

const ready: PaymentStage = {
  isStarted: false,
  isConfirmingCash: false,
  isVerifying: false,
  isCash: false,
  secondsLeft: 0,
  isUnverified: false,
};

interface Page {
  /** What analytics learns of the purchase. The cart is gone by the time that it is paid. */
  objPurchaseEvent: PurchaseEventData;
  objCTpurchaseEvent: PurchaseEventData;
  /** Back to the cart, which shows why it wasn't paid. */
  toCart: () => void;
  toConfirmation: () => void;
}

/** A payment as the page with all ways to pay runs it, from the press to the page that follows. */
export function createPaymentRun(world: PaymentWorld, page: Page) {
  let stage = ready;
  let hasLeft = false;
  const listeners = new Set<() => void>();
  function put(change: Partial<PaymentStage>): void {
    stage = { ...stage, ...change };
    listeners.forEach((listener) => listener());
  }

  /** Asks once more about a payment that nobody could be asked about. */
  let askAgain: () => Promise<void> = async () => undefined;

  async function pay(payWith: PayWith | 'cash'): Promise<void> {
    if (hasLeft) return;
    const { cart, cartId, activeMerchant, activeRestaurant } = store.getState().cartReducer;
    const { paymentGatewayKey: key } = store.getState().paymentReducer;
    const isCash = payWith === 'cash';
    const chosen = !isCash && 'method' in payWith ? payWith.method : undefined;
    const method = isCash ? 'cash_on_delivery' : chosen?.method;
    const { id, name } = activeRestaurant;
    const paidCart = { merchantId: activeMerchant, cartId };
    const payment: Payment = {
      ...paidCart,
      amount: cart.gross_amount,
      customerId: key ? key.customer_id : () => readyGateway(world, paidCart),
      payWith,
      isQuick: false,
      purchase: {
        restaurant: { id, name },
        method,
        normalObject: page.objPurchaseEvent,
        ctObject: page.objCTpurchaseEvent,
      },
    };
    const events = paymentEvents(page.objPurchaseEvent, method);

    const watcher: Watcher = {
      onOrder() {
        events.order(payment);
        put({ isVerifying: false });
      },
      hasLeft: () => hasLeft,
      async onCheckout(options) {
        if (method === 'netbanking') choosePaymentMethod({ method });
        triggerPaymentInitiatedEvent(options);
        if (!isCash && 'upiApp' in payWith) {
          await keyValueStore.set('saved_upi_intent', payWith.upiApp).catch(() => undefined);
        }
      },
      onVerifying: () => put({ isVerifying: true }),
      onPending(result) {
        events.pending(result);
        put({ secondsLeft: result.time_left ?? 0 });
      },
    };

    async function end(outcome: PaymentOutcome): Promise<void> {
      switch (outcome.kind) {
        case 'left':
          return;
        case 'failed':
          events.refused(outcome);
          // Who went back before there was anything to pay knows that it wasn't paid.
          if (hasLeft && !stage.isVerifying) return;
          put({ isVerifying: false });
          store.dispatch(setErrorObj(outcome.error));
          if (!hasLeft) page.toCart();
          return;
        case 'unreachable': {
          const { payload, failure } = outcome;
          put({ isVerifying: false, secondsLeft: 0 });
          askAgain = async () =>
            end(await settlePayment(world, payment, payload, { ...watcher, failure }));
          await world.wait(UNVERIFIED_MS);
          put({ isUnverified: true });
          return;
        }
        case 'paid': {
          const isNews = await afterPayment(payment, outcome);
          if (hasLeft) return tellOfOrder(payment, outcome.result, isNews);
          store.dispatch(setSuccessObj(outcome.result));
          store.dispatch(resetReduxAfterPayment());
          await world.wait(CONFIRMED_MS);
          put({ isVerifying: false });
          if (hasLeft) tellOfOrder(payment, outcome.result, isNews);
          else page.toConfirmation();
        }
      }
    }

    put({ isCash });
    await end(await payCart(world, payment, watcher));
  }

  return {
    current: () => stage,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    /** While the page is there. Returns what ends that. */
    enter() {
      hasLeft = false;
      return () => {
        hasLeft = true;
      };
    },
    hasLeft: () => hasLeft,
    /** Takes the one place there is for a payment. False when it is taken. */
    start(): boolean {
      if (stage.isStarted || hasLeft) return false;
      put({ isStarted: true });
      return true;
    },
    pay,
    confirmCash: () => put({ isConfirmingCash: true }),
    /** Gives the place back: another payment can begin. */
    release: () => put(ready),
    /** Its press comes after a pause, in which the question may have been closed. */
    async placeMyOrder(): Promise<void> {
      if (!stage.isConfirmingCash) return;
      put({ isConfirmingCash: false });
      await world.wait(CASH_MS);
      await pay('cash');
    },
    async retryPayment(): Promise<void> {
      if (!stage.isUnverified) return;
      put({ isUnverified: false, isVerifying: true });
      await world.wait(AGAIN_MS);
      await askAgain();
    },
  };
}
