import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { setRefreshCart } from '@/core/store/cartSlice';
import { useAppSelector } from '@/core/store/hooks';
import { setErrorObj } from '@/core/store/paymentSlice';
import type { PaymentError } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import type { CartInfo } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { rupees } from '@/core/text/rupees';
import { wait } from '@/platform/wait';
import { useWatched } from '@/platform/watched';
import { useTurns } from '@/ui/frame/useTurns';

import { failureWords } from './failureWords';
import { findEarlierPayment } from './findEarlierPayment';
import { createPaymentRun } from './paymentRun';
import { paymentWorld } from './paymentWorld';

/** On top of the button's own pause. */
const AFTER_PRESS_MS = 500;

/** The payment of a visit to the page with all ways to pay. */
export function usePayment({ navigation }: ScreenProps<'PaymentOptions'>) {
  const [run] = useState(() =>
    createPaymentRun(paymentWorld, {
      isInFront: () => navigation.isFocused(),
      toCart: () => navigation.goBack(),
      toConfirmation: () => navigation.navigate('OrderConfirmation'),
    }),
  );
  const stage = useWatched(run);
  const turns = useTurns();
  useEffect(() => run.enter(), [run]);

  // Another tab or phone may have changed the cart: its page, which lies below, reads it again.
  useEffect(() => {
    const returns = AppState.addEventListener('change', (state) => {
      if (state !== 'active' || run.current().step !== 'ready') return;
      store.dispatch(setRefreshCart(true));
    });
    return () => returns.remove();
  }, [run]);
  // Paid for or emptied there, it says so itself.
  const isNothingLeft = useAppSelector(
    ({ cartReducer }) => cartReducer.cart.cart_items?.length === 0,
  );
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isNothingLeft && isFocused && stage.step === 'ready') navigation.goBack();
  }, [isNothingLeft, isFocused, stage.step, navigation]);

  return {
    run,
    stage,

    /** `shown` is the cart whose total is on the button. */
    async proceedToPaymentPress(shown: Partial<CartInfo>): Promise<void> {
      const method = store.getState().paymentReducer.selectedPaymentMethod;
      // The press comes after a pause, in which the person may have gone on.
      if (!method || turns.next().aborted || !run.start(shown)) return;
      void combinedEvents('button_clicked', {
        Button_source: 'Payment Options',
        Button_title: `${strings.btnProceedPay} ${rupees(shown.gross_amount)}`,
      });
      if (method.method === 'cash_on_delivery') return run.confirmCash();
      await run.pay({ method }, wait(AFTER_PRESS_MS));
    },

    payWithApp(packageName: string): void {
      if (run.start()) void run.pay({ upiApp: packageName });
    },

    /**
     * Without the gateway nothing can be paid, unless a payment is on its way already. It may be refused
     * because an earlier payment has paid for the cart: nobody heard its end, or another tab did.
     */
    async giveUp(why: PaymentError): Promise<void> {
      if (!run.occupy()) return;
      const { activeMerchant: merchantId, cartId } = store.getState().cartReducer;
      const isPaid = await findEarlierPayment({ merchantId, cartId }, { isRefused: true });
      if (isPaid || run.hasLeft()) return;
      if (navigation.isFocused()) {
        store.dispatch(setErrorObj(why));
        return navigation.goBack();
      }
      // The list of banks lies over the page: the payment asks for the gateway once more.
      run.giveUp(failureWords(why).text);
    },
  };
}
