import { useEffect, useState, useSyncExternalStore } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { setErrorObj, setSuccessObj } from '@/core/store/paymentSlice';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';

import { createPaymentRun } from './paymentRun';
import { paymentWorld, wait } from './paymentWorld';
import { findEarlierPayment } from './quick/payQuickly';

/** On top of the button's own pause. */
const AFTER_PRESS_MS = 500;

/** The payment of a visit to the page with all ways to pay. */
export function usePayment({ navigation, route }: ScreenProps<'PaymentOptions'>) {
  const [run] = useState(() =>
    createPaymentRun(paymentWorld, {
      ...route.params,
      toCart: () => navigation.goBack(),
      toConfirmation: () => navigation.navigate('OrderConfirmation'),
    }),
  );
  const stage = useSyncExternalStore(run.subscribe, run.current, run.current);
  useEffect(() => run.enter(), [run]);

  return {
    run,
    stage,

    async proceedToPaymentPress(): Promise<void> {
      const method = store.getState().paymentReducer.selectedPaymentMethod;
      // The press comes after a pause, in which the person may have gone on.
      if (!method || !navigation.isFocused() || !run.start()) return;
      const { gross_amount: amount } = store.getState().cartReducer.cart;
      void combinedEvents('button_clicked', {
        Button_source: 'Payment Options',
        Button_title: `${strings.btnProceedPay} ₹${amount ?? ''}`,
      });
      if (method.method === 'cash_on_delivery') return run.confirmCash();
      await wait(AFTER_PRESS_MS);
      await run.pay({ method });
    },

    payWithApp(packageName: string): void {
      if (run.start()) void run.pay({ upiApp: packageName });
    },

    /**
     * Without the gateway nothing can be paid, unless a payment is on its way already. It may be refused
     * because an earlier payment has paid for the cart: nobody heard its end, or another tab did.
     */
    async giveUp(description: string | undefined): Promise<void> {
      if (!run.start()) return;
      const { objPurchaseEvent, objCTpurchaseEvent } = route.params;
      const events = () => ({ normalObject: objPurchaseEvent, ctObject: objCTpurchaseEvent });
      const result = await findEarlierPayment(paymentWorld, events, { isRefused: true });
      if (!navigation.isFocused()) return;
      if (result) {
        store.dispatch(setSuccessObj(result));
        return navigation.navigate('OrderConfirmation');
      }
      store.dispatch(setErrorObj({ error: { description } }));
      navigation.goBack();
    },
  };
}
