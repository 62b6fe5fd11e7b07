import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { initPaymentEventData, setQuickPayment } from '@/core/store/cartSlice';
import { useAppSelector } from '@/core/store/hooks';
import { setErrorObj, setSelectedPaymentMethod, setSuccessObj } from '@/core/store/paymentSlice';
import type {
  PaymentError,
  SelectedPaymentMethod,
  VerifyPaymentResult,
} from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';
import { paymentWorld } from '@/payment/paymentWorld';
import { findEarlierPayment } from '@/payment/quick/payQuickly';
import { isUpiApp, type SavedMethod } from '@/payment/quick/quickMethod';
import { useQuickMethod } from '@/payment/quick/useQuickMethod';
import type { UpiApp } from '@/platform/paymentGateway/types';

import { purchaseEvents, quickPurchaseEvent, reportCheckout } from './cartEvents';
import { minimumOrderNotice } from './minimumOrderNotice';
import { cartSettled } from '../changeCart';

const NOTICE_MS = 3000;

interface Options {
  navigation: ScreenProps<'CartScreen'>['navigation'];
  isServiceable: boolean;
  /** Reads the cart again. */
  refresh: () => void;
}

const cartState = () => store.getState().cartReducer;

/** What analytics learns once the order is paid. */
const eventDataforPurchaseEvent = () => {
  const { objPurchaseEvent, objCTpurchaseEvent } = purchaseEvents(cartState().cart);
  return { normalObject: objPurchaseEvent, ctObject: objCTpurchaseEvent };
};

/** From PAY to the payment, and what becomes of it. */
export function useCheckout({ navigation, isServiceable, refresh }: Options) {
  const isFocused = useIsFocused();
  const [isWaiting, setIsWaiting] = useState(false);
  const [isConfirming, setIsConfirming] = useState(false);
  const [notice, setNotice] = useState<{ text: string } | null>(null);
  /** The saved card that waits for its CVV. */
  const [card, setCard] = useState<SavedMethod | null>(null);
  if (card && !isFocused) setCard(null);
  const preferred = useQuickMethod(isFocused);
  const orderingType = useAppSelector(({ cartReducer }) => cartReducer.orderingType);
  const addressId = useAppSelector(({ addressReducer }) => addressReducer.activeLocation[0]?.id);
  const isBlocked = orderingType === 'delivery' && (!isServiceable || addressId === undefined);
  const quickMethod = isBlocked ? null : preferred;

  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout(() => setNotice(null), NOTICE_MS);
    return () => clearTimeout(timer);
  }, [notice]);

  /** What was changed before a press belongs to the order. False when the person has gone on meanwhile. */
  async function isCartReady(): Promise<boolean> {
    setIsWaiting(true);
    await cartSettled();
    setIsWaiting(false);
    return navigation.isFocused();
  }

  function openPaymentOptions(): void {
    store.dispatch(setErrorObj(null));
    // The choice of an earlier visit may hold a card.
    store.dispatch(setSelectedPaymentMethod(null));
    navigation.navigate('PaymentOptions', purchaseEvents(cartState().cart));
  }

  function payInOneTouch(method: SelectedPaymentMethod | UpiApp): void {
    setCard(null);
    store.dispatch(setQuickPayment(method));
  }

  function pay(): void {
    setIsConfirming(false);
    const { cart, activeRestaurant } = cartState();
    void combinedEvents('button_clicked', {
      Button_source: 'Cart Screen',
      Button_title: `${strings.lblPay} ₹${cart.gross_amount ?? ''}`,
    });
    const text = minimumOrderNotice(cart, activeRestaurant, orderingType);
    if (text !== null) return setNotice({ text });
    reportCheckout(cart);
    if (!quickMethod) return openPaymentOptions();
    const type = isUpiApp(quickMethod) ? 'UPI' : quickMethod.method;
    store.dispatch(initPaymentEventData(quickPurchaseEvent(cart, type)));
    if (!isUpiApp(quickMethod) && quickMethod.type === 'card') return setCard(quickMethod);
    payInOneTouch(quickMethod);
  }

  function confirm(result: VerifyPaymentResult): void {
    store.dispatch(setSuccessObj(result));
    navigation.navigate('OrderConfirmation');
  }

  /** A payment was cut off, or the backend couldn't be asked: nobody heard how it ended. */
  async function askAboutEarlier(isHere: () => boolean): Promise<boolean> {
    const result = await findEarlierPayment(paymentWorld, eventDataforPurchaseEvent);
    if (result && isHere()) confirm(result);
    return result !== null;
  }
  const askOnOpening = useEffectEvent(askAboutEarlier);
  useEffect(() => {
    let isHere = true;
    void askOnOpening(() => isHere);
    return () => {
      isHere = false;
      // The page of another cart would pay for that one.
      store.dispatch(setQuickPayment(null));
    };
  }, []);

  return {
    notice: notice && notice.text,
    /** PAY was pressed while the cart still changes. */
    isWaiting,
    isConfirming,
    isBlocked,
    /** What PAY uses; null when it leads to the page with all ways to pay. */
    quickMethod,
    cardWithoutCvv: card,
    /** An order that isn't brought at once is confirmed first. The press comes after a pause. */
    async press(): Promise<void> {
      const { gross_amount: total } = cartState().cart;
      if (!navigation.isFocused() || !(await isCartReady())) return;
      const { ordering_type: mode, schedule_time: time, gross_amount: newTotal } = cartState().cart;
      // One touch pays what the button said: another total is pressed again.
      if (quickMethod && newTotal !== total) return;
      if (mode === 'delivery' && time === undefined) pay();
      else setIsConfirming(true);
    },
    cancel: () => setIsConfirming(false),
    pay,
    payInOneTouch,
    forgetCard: () => setCard(null),

    async payAnotherWay(): Promise<void> {
      setCard(null);
      if (!(await isCartReady())) return;
      reportCheckout(cartState().cart);
      openPaymentOptions();
    },
    retryPayment: openPaymentOptions,

    eventDataforPurchaseEvent,
    paymentConfirmation: confirm,
    closeQuickPayment(error: PaymentError): void {
      store.dispatch(setQuickPayment(null));
      store.dispatch(setErrorObj(error));
      // The total was another one: the next payment begins with that.
      if (error.error.title !== undefined) refresh();
    },
    async closeFailure(): Promise<void> {
      store.dispatch(setErrorObj(null));
      if (!(await askAboutEarlier(navigation.isFocused))) refresh();
    },
  };
}

export type Checkout = ReturnType<typeof useCheckout>;
