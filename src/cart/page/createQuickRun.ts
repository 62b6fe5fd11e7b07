import { setErrorObj } from '@/core/store/paymentSlice';
import type { SelectedPaymentMethod } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import { beginPress, type Press } from '@/payment/beginPress';
import { askAboutPayment } from '@/payment/findEarlierPayment';
import { isAgreedCart } from '@/payment/isAgreedCart';
import { isOpenCart } from '@/payment/isOpenCart';
import { paymentWorld } from '@/payment/paymentWorld';
import { payQuickly } from '@/payment/quick/payQuickly';
import { tellNotBegun } from '@/payment/tellNotBegun';
import type { PaymentCoverProps } from '@/payment/waiting/PaymentCover';
import type { UpiApp } from '@/platform/paymentGateway/types';
import { createWatched } from '@/platform/watched';

import type { CartInfo } from '../cartTypes';
import { presentOrder } from '../changeCart';

interface Page {
  isThere: () => boolean;
  /** Reads the cart again. */
  refresh: () => void;
}

/** A payment in one touch: what lies over the cart from the press to the end, and what comes of it. */
export function createQuickRun(page: Page) {
  const cover = createWatched<PaymentCoverProps | null>(null);
  /** The press that covers the page. */
  let begun: Press | undefined;

  /** Takes the cover away. */
  function release(): void {
    begun?.stopClock();
    begun = undefined;
    cover.put(null);
  }

  /** At a press: until it is known what it leads to, nothing else can be pressed, and going back ends it. */
  function begin(): Press {
    const cart = presentOrder();
    const press = beginPress({
      now: paymentWorld.now,
      isThere: page.isThere,
      onEnd() {
        if (begun !== press) return;
        release();
        void tellNotBegun(cart, press);
      },
    });
    press.runClock();
    begun = press;
    cover.put({ onBack: press.end });
    return press;
  }

  return {
    current: cover.current,
    subscribe: cover.subscribe,
    begin,
    release,
    /** While the page is there. Returns what ends that. */
    enter: () => () => begun?.end(),

    /** `shown` is the cart as the page showed it at the press. */
    async pay(
      method: SelectedPaymentMethod | UpiApp,
      shown: Partial<CartInfo>,
      press = begin(),
    ): Promise<void> {
      const isAgreed = await isAgreedCart(shown, () => !press.isOver());
      if (press.isOver()) return press.end();
      if (!isAgreed) return release();
      const cart = presentOrder();
      const show = (wait: PaymentCoverProps) =>
        begun === press && cover.put({ ...wait, onBack: press.end });
      const outcome = await payQuickly(paymentWorld, method, {
        press,
        // An earlier payment may have been asked about before.
        onOrder: () => show({}),
        onVerifying: () => show({ isVerifying: true }),
        onPending: ({ time_left }) => show({ isVerifying: true, pendingPayment: time_left }),
      });
      if (outcome.kind === 'left') return press.end();
      // After a yes the confirmation takes the page away, and this with it.
      if (outcome.kind === 'paid' || begun !== press) return;
      release();
      if (outcome.kind !== 'failed' || !isOpenCart(cart)) return;
      const { error } = outcome;
      store.dispatch(setErrorObj(error));
      // The total is another one, or the cart may have gone because it is paid after all.
      if (error.error.title !== undefined || error.state !== undefined) page.refresh();
    },

    /** Nobody could say yet whether it is paid. */
    async checkAgain(): Promise<void> {
      const { errorObj } = store.getState().paymentReducer;
      const cart = presentOrder();
      store.dispatch(setErrorObj(null));
      cover.put({ isVerifying: true });
      const outcome = await askAboutPayment(cart, {
        onPending: ({ time_left }) => cover.put({ isVerifying: true, pendingPayment: time_left }),
      });
      if (outcome?.kind === 'paid') return;
      cover.put(null);
      const error = outcome?.kind === 'failed' ? outcome.error : errorObj;
      if (isOpenCart(cart)) store.dispatch(setErrorObj(error));
    },
  };
}
