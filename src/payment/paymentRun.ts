import { sessionNumber } from '@/core/session/sessionEnd';
import { resetReduxAfterPayment, setRefreshCart } from '@/core/store/cartSlice';
import { setErrorObj, setSuccessObj } from '@/core/store/paymentSlice';
import type { PurchaseEventData } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import { AlertType, type AlertKind } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';
import { keyValueStore } from '@/platform/keyValueStore';
import { createWatched } from '@/platform/watched';

import { afterPayment } from './afterPayment';
import type { PayWith } from './checkoutOptions';
import { choosePaymentMethod } from './choosePaymentMethod';
import { failureWords } from './failureWords';
import { readyGateway } from './gatewayStore';
import { isAgreedCart } from './isAgreedCart';
import { isOpenCart } from './isOpenCart';
import { askOnceMore, payCart } from './payCart';
import { paymentEvents, triggerPaymentInitiatedEvent } from './paymentEvents';
import type { PaymentOutcome } from './paymentOutcome';
import type { Payment, Watcher } from './pressedPayment';
import type { PaymentWorld } from './settlePayment';
import { shownOrder } from './shownOrder';
import { tellOfOrder } from './tellOfOrder';

const CASH_MS = 300;
const CONFIRMED_MS = 1000;
const UNVERIFIED_MS = 500;
const AGAIN_MS = 1000;
const SLIDE_MS = 500;

const NOT_BEGUN = 'Nothing has been ordered yet. Please press the button again once you are ready.';

interface PaymentStage {
  /**
   * A payment begins when it is "ready", and no other one until it is so again. "begun": nothing lies
   * over the page. "confirmingCash" asks whether the person has it, "verifying" waits for the backend's
   * word. "unverified": the backend can't be reached, and whether the money has gone is still to be asked.
   */
  step: 'ready' | 'begun' | 'confirmingCash' | 'verifying' | 'unverified';
  isCash: boolean;
  /** For which the backend still waits for the bank; 0 when the bank isn't what it waits for. */
  secondsLeft: number;
}
const ready: PaymentStage = { step: 'ready', isCash: false, secondsLeft: 0 };

interface Page {
  /** What analytics learns of the purchase. The cart is gone by the time that it is paid. */
  objPurchaseEvent: PurchaseEventData;
  objCTpurchaseEvent: PurchaseEventData;
  /** Another page can lie over it, such as the list of banks: nothing may open over that. */
  isInFront: () => boolean;
  /** Back to the cart, which shows why it wasn't paid. */
  toCart: () => void;
  toConfirmation: () => void;
}

function methodOf(payWith: PayWith | 'cash'): string | undefined {
  if (payWith === 'cash') return 'cash_on_delivery';
  return 'method' in payWith ? payWith.method.method : undefined;
}

const openCart = () => store.getState().cartReducer.cart;

/** Pays for the cart in the store, as its page shows it. */
function paymentOf(
  world: PaymentWorld,
  page: Page,
  payWith: PayWith | 'cash',
  pressedAt: number,
): Payment {
  const { cart, cartId, activeMerchant, activeRestaurant } = store.getState().cartReducer;
  const { paymentGatewayKey: key } = store.getState().paymentReducer;
  const { id, name } = activeRestaurant;
  const paidCart = { merchantId: activeMerchant, cartId };
  return {
    ...paidCart,
    pressedAt,
    amount: cart.gross_amount,
    order: shownOrder(),
    customerId: key ? key.customer_id : () => readyGateway(world, paidCart),
    payWith,
    isQuick: false,
    purchase: {
      restaurant: { id, name },
      method: methodOf(payWith),
      normalObject: page.objPurchaseEvent,
      ctObject: page.objCTpurchaseEvent,
    },
  };
}

/** A payment as the page with all ways to pay runs it, from the press to the page that follows. */
export function createPaymentRun(world: PaymentWorld, page: Page) {
  const stage = createWatched(ready);
  const put = (change: Partial<PaymentStage>) => stage.put({ ...stage.current(), ...change });
  const isAt = (step: PaymentStage['step']) => stage.current().step === step;
  let hasLeft = false;
  /** When the button was pressed, and the cart as its page showed it. */
  let press = { at: 0, shown: openCart() };

  /** Gives the place back: another payment can begin. */
  const release = () => put(ready);

  /** While another page lies over this one: says there why it wasn't paid. */
  function giveUp(message: string, type: AlertKind = AlertType.Error): void {
    release();
    showToastMessage({ type, message });
  }

  /** Asks once more about a payment that nobody could be asked about. */
  let askAgain: () => Promise<void> = async () => undefined;

  async function pay(payWith: PayWith | 'cash'): Promise<void> {
    if (hasLeft) return;
    if (!(await isAgreedCart(press.shown, page.isInFront))) {
      return hasLeft || page.isInFront() ? release() : giveUp(NOT_BEGUN, AlertType.Info);
    }
    const session = sessionNumber();
    const payment = paymentOf(world, page, payWith, press.at);
    const { method } = payment.purchase;
    const events = paymentEvents(page.objPurchaseEvent, method);

    const watcher: Watcher = {
      onOrder() {
        events.order(payment);
        put({ step: 'begun' });
      },
      hasLeft: () => hasLeft || !page.isInFront(),
      async onCheckout(options) {
        if (method === 'netbanking') choosePaymentMethod({ method });
        triggerPaymentInitiatedEvent(options);
        if (payWith !== 'cash' && 'upiApp' in payWith) {
          await keyValueStore.set('saved_upi_intent', payWith.upiApp).catch(() => undefined);
        }
      },
      onVerifying: () => put({ step: 'verifying' }),
      onPending(result) {
        events.pending(result);
        put({ secondsLeft: result.time_left ?? 0 });
      },
    };

    async function end(outcome: PaymentOutcome): Promise<void> {
      // The cart asks about the payment once its owner has signed in again.
      if (session !== sessionNumber()) return;
      switch (outcome.kind) {
        case 'left':
          if (!hasLeft) giveUp(NOT_BEGUN, AlertType.Info);
          return;
        case 'failed':
          events.refused(outcome);
          // Who went back before there was anything to pay knows that it wasn't paid.
          if (hasLeft && !isAt('verifying')) return;
          // Who pays the new total at once finds it on the next page, too.
          if (outcome.error.error.title !== undefined) store.dispatch(setRefreshCart(true));
          // Another cart may be open by now, whose page would show this as its own.
          if (hasLeft ? !isOpenCart(payment) : !page.isInFront()) {
            return giveUp(failureWords(outcome.error).text);
          }
          put({ step: 'begun' });
          store.dispatch(setErrorObj(outcome.error));
          if (!hasLeft) page.toCart();
          return;
        case 'unreachable': {
          put({ step: 'begun', secondsLeft: 0 });
          askAgain = async () => end(await askOnceMore(world, outcome, watcher.onPending));
          await world.wait(UNVERIFIED_MS);
          put({ step: 'unverified' });
          return;
        }
        case 'paid': {
          const isNews = await afterPayment(payment, outcome);
          if (hasLeft) return tellOfOrder(payment, outcome.result, isNews);
          store.dispatch(setSuccessObj(outcome.result));
          await world.wait(CONFIRMED_MS);
          if (hasLeft) return tellOfOrder(payment, outcome.result, isNews);
          // The page is covered by now, and stays so until the confirmation has slid over it.
          store.dispatch(resetReduxAfterPayment());
          page.toConfirmation();
          await world.wait(SLIDE_MS);
          put({ step: 'begun' });
        }
      }
    }

    put({ isCash: payWith === 'cash' });
    await end(await payCart(world, payment, watcher));
  }

  return {
    current: stage.current,
    subscribe: stage.subscribe,
    /** While the page is there. Returns what ends that. */
    enter() {
      hasLeft = false;
      return () => {
        hasLeft = true;
      };
    },
    hasLeft: () => hasLeft,
    /** At a press: takes the one place there is for a payment. False when it is taken. */
    start(shown = openCart()): boolean {
      if (!isAt('ready') || hasLeft) return false;
      press = { at: world.now(), shown };
      put({ step: 'begun' });
      return true;
    },
    pay,
    confirmCash: () => put({ step: 'confirmingCash' }),
    release,
    giveUp,
    /** Its press comes after a pause, in which the question may have been closed. */
    async placeMyOrder(): Promise<void> {
      if (!isAt('confirmingCash')) return;
      put({ step: 'begun' });
      press = { at: world.now(), shown: openCart() };
      await world.wait(CASH_MS);
      await pay('cash');
    },
    async retryPayment(): Promise<void> {
      if (!isAt('unverified')) return;
      put({ step: 'verifying' });
      await world.wait(AGAIN_MS);
      await askAgain();
    },
  };
}
