import { useEffect, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { setSelectedPaymentMethod } from '@/core/store/paymentSlice';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';

import { purchaseEvents, reportCheckout } from './cartEvents';
import { minimumOrderNotice } from './minimumOrder';

const NOTICE_MS = 3000;

/** From PAY to the payment. */
export function useCheckout(navigation: ScreenProps<'CartScreen'>['navigation']) {
  const [isConfirming, setIsConfirming] = useState(false);
  const [notice, setNotice] = useState<{ text: string } | null>(null);
  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout(() => setNotice(null), NOTICE_MS);
    return () => clearTimeout(timer);
  }, [notice]);

  function pay(): void {
    setIsConfirming(false);
    const { cart, activeRestaurant, orderingType } = store.getState().cartReducer;
    void combinedEvents('button_clicked', {
      Button_source: 'Cart Screen',
      Button_title: `${strings.lblPay} ₹${cart.gross_amount ?? ''}`,
    });
    const text = minimumOrderNotice(cart, activeRestaurant, orderingType);
    if (text !== null) return setNotice({ text });
    reportCheckout(cart);
    // The choice of an earlier visit may hold a card.
    store.dispatch(setSelectedPaymentMethod(null));
    navigation.navigate('PaymentOptions', purchaseEvents(cart));
  }

  return {
    notice: notice && notice.text,
    isConfirming,
    /** An order that isn't brought at once is confirmed first. The press comes after a pause. */
    press(): void {
      if (!navigation.isFocused()) return;
      const { ordering_type: mode, schedule_time: time } = store.getState().cartReducer.cart;
      if (mode === 'delivery' && time === undefined) pay();
      else setIsConfirming(true);
    },
    cancel: () => setIsConfirming(false),
    pay,
  };
}
