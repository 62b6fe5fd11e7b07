import { onSessionEnd, sessionNumber } from '@/core/session/sessionEnd';
import { resetReduxAfterPayment, setRefreshCart } from '@/core/store/cartSlice';
import { setErrorObj, setSuccessObj } from '@/core/store/paymentSlice';
import { store } from '@/core/store/store';
import type { CartInfo } from '@/core/store/types';
import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';
import { keyValueStore } from '@/platform/keyValueStore';
import { createWatched } from '@/platform/watched';

import { afterPayment } from './afterPayment';
import { beginPress, type Press } from './beginPress';
import type { PayWith } from './checkoutOptions';
import { choosePaymentMethod } from './choosePaymentMethod';
import { failureWords } from './failureWords';
import { isAgreedCart } from './isAgreedCart';
import { isOpenCart } from './isOpenCart';
import { askOnceMore, payCart } from './payCart';
import { paymentEvents, triggerPaymentInitiatedEvent } from './paymentEvents';
import type { PaymentOutcome } from './paymentOutcome';
import { presentPayment } from './presentPayment';
import type { Watcher } from './pressedPayment';
import type { PaymentWorld } from './settlePayment';
import { tellNotBegun } from './tellNotBegun';
import { tellOfOrder } from './tellOfOrder';

const CASH_MS = 300;
const CONFIRMED_MS = 1000;
const UNVERIFIED_MS = 500;
const AGAIN_MS = 1000;
const SLIDE_MS = 500;

type Cart = Partial<CartInfo>;

interface PaymentStage {
  /**
   * A payment begins when it is "ready", and no other one until it is so again. "begun": the person waits for
   * the bank's page. "confirmingCash" asks whether they have it, "verifying" waits for the backend's word.
   * "unverified": the backend can't be reached, and whether the money has gone is still to be asked. "bare":
   * nothing lies over the page, which is about to be left or covered.
   */
  step: 'ready' | 'begun' | 'confirmingCash' | 'verifying' | 'unverified' | 'bare';
  isCash: boolean;
  /** Rupees to keep in cash. */
  amount?: number;
  /** For which the backend still waits for the bank; 0 when the bank isn't what it waits for. */
  secondsLeft: number;
}
const ready: PaymentStage = { step: 'ready', isCash: false, secondsLeft: 0 };

interface Page {
  /** Another page can lie over it, such as the list of banks: nothing may open over that. */
  isInFront: () => boolean;
  /** Back to the cart, which shows why it wasn't paid. */
  toCart: () => void;
  toConfirmation: () => void;
}

const cartState = () => store.getState().cartReducer;
const openCart = () => cartState().cart;
const paidCart = () => ({ merchantId: cartState().activeMerchant, cartId: cartState().cartId });

/** A payment as the page with all ways to pay runs it, from the press to the page that follows. */
export function createPaymentRun(world: PaymentWorld, page: Page) {
  const stage = createWatched(ready);
  const put = (change: Partial<PaymentStage>) => stage.put({ ...stage.current(), ...change });
  const isAt = (step: PaymentStage['step']) => stage.current().step === step;
  let hasLeft = false;
  /** The press that has the one place for a payment, and the cart as the page showed it then. */
  let begun: { press: Press; shown: Cart } | null = null;

  function begin(shown: Cart): void {
    const press = beginPress({
      now: world.now,
      isThere: () => !hasLeft && page.isInFront(),
      onEnd() {
        if (begun?.press !== press) return;
        release();
        if (!hasLeft) void tellNotBegun(paidCart(), press);
      },
    });
    press.runClock();
    begun = { press, shown };
    put({ step: 'begun', amount: shown.gross_amount_round_up });
  }

  /** Gives the place back: another payment can begin. */
  function release(): void {
    begun?.press.stopClock();
    begun = null;
    put(ready);
  }

  /** While another page lies over this one: says there why it wasn't paid. */
  function giveUp(message: string): void {
    release();
    showToastMessage({ type: AlertType.Error, message });
  }

  /** Asks once more about a payment that nobody could be asked about. */
  let askAgain: () => Promise<void> = async () => undefined;

  /** `pause` passes first. Another press may have begun by then. */
  async function pay(payWith: PayWith | 'cash', pause?: Promise<void>): Promise<void> {
    if (!begun) return;
    const { press, shown } = begun;
    await pause;
    const isAgreed = await isAgreedCart(shown, () => !press.isOver());
    if (press.isOver()) return press.end();
    if (!isAgreed) return release();
    const session = sessionNumber();
    const payment = presentPayment(world, press, payWith);
    const { method, normalObject = {} } = payment.purchase;
    const events = paymentEvents(normalObject, method);
    /** Not after they went back, when another payment may have begun. */
    const isShown = () => begun?.press === press;
    const show: typeof put = (change) => isShown() && put(change);

    const watcher: Watcher = {
      onOrder() {
        events.order(payment);
        if (payWith !== 'cash') show({ step: 'begun' });
      },
      async onCheckout(options) {
        if (method === 'netbanking') choosePaymentMethod({ method });
        triggerPaymentInitiatedEvent(options);
        if (payWith !== 'cash' && 'upiApp' in payWith) {
          await keyValueStore.set('saved_upi_intent', payWith.upiApp).catch(() => undefined);
        }
      },
      onVerifying: (isCash) => show({ step: 'verifying', isCash, secondsLeft: 0 }),
      onPending(result) {
        events.pending(result);
        show({ secondsLeft: result.time_left ?? 0 });
      },
    };

    async function end(outcome: PaymentOutcome): Promise<void> {
      // The cart asks about the payment once its owner has signed in again.
      if (session !== sessionNumber()) return;
      if (outcome.kind === 'left') return press.end();
      if (outcome.kind === 'paid') {
        const isNews = await afterPayment(payment, outcome);
        const tell = () => tellOfOrder(payment, outcome.result, isNews);
        if (hasLeft || !isShown()) return tell();
        store.dispatch(setSuccessObj(outcome.result));
        await world.wait(CONFIRMED_MS);
        if (hasLeft) return tell();
        // The page is covered by now, and stays so until the confirmation has slid over it.
        store.dispatch(resetReduxAfterPayment());
        page.toConfirmation();
        await world.wait(SLIDE_MS);
        return put({ step: 'bare' });
      }
      if (outcome.kind === 'failed') events.failed(outcome);
      // Who went back before there was anything to pay knows that it wasn't paid.
      if (!isShown() || (hasLeft && !isAt('verifying'))) return;
      if (outcome.kind === 'unreachable') {
        put({ step: 'bare', secondsLeft: 0 });
        askAgain = async () => end(await askOnceMore(world, outcome, watcher.onPending));
        await world.wait(UNVERIFIED_MS);
        return show({ step: 'unverified' });
      }
      const { error } = outcome;
      // Who pays the new total at once finds it on the next page, too.
      if (error.error.title !== undefined) store.dispatch(setRefreshCart(true));
      // Another cart may be open by now, whose page would show this as its own.
      if (hasLeft ? !isOpenCart(payment) : !page.isInFront()) {
        return giveUp(failureWords(error).text);
      }
      put({ step: 'bare' });
      store.dispatch(setErrorObj(error));
      if (!hasLeft) page.toCart();
    }

    await end(await payCart(world, payment, watcher));
  }

  return {
    current: stage.current,
    subscribe: stage.subscribe,
    /** While the page is there. Returns what ends that. */
    enter() {
      hasLeft = false;
      // Who has to sign in again finds nothing over the page.
      const stopListening = onSessionEnd(release);
      return () => {
        hasLeft = true;
        stopListening();
      };
    },
    hasLeft: () => hasLeft,
    /** At a press: takes the one place there is for a payment. False when it is taken. */
    start(shown = openCart()): boolean {
      if (!isAt('ready') || hasLeft) return false;
      begin(shown);
      return true;
    },
    /** Takes the place for what is no payment: nobody waits for it. */
    occupy(): boolean {
      if (!isAt('ready') || hasLeft) return false;
      put({ step: 'bare' });
      return true;
    },
    pay,
    /** The person goes back from what lies over the page. */
    goBack: () => begun?.press.end(),
    confirmCash(): void {
      release();
      put({ step: 'confirmingCash' });
    },
    release,
    giveUp,
    /**
     * Its press comes after a pause, in which the question may have been closed, or the cart changed: `shown` is
     * the one whose amount it named.
     */
    async placeMyOrder(shown: Cart): Promise<void> {
      if (!isAt('confirmingCash')) return;
      begin(shown);
      put({ step: 'verifying', isCash: true });
      await pay('cash', world.wait(CASH_MS));
    },
    async retryPayment(): Promise<void> {
      if (!isAt('unverified')) return;
      put({ step: 'verifying' });
      await world.wait(AGAIN_MS);
      await askAgain();
    },
  };
}
