import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { initPaymentEventData } from '@/core/store/cartSlice';
import { useAppSelector } from '@/core/store/hooks';
import { setErrorObj, setSelectedPaymentMethod } from '@/core/store/paymentSlice';
import type { SelectedPaymentMethod, VerifyPaymentResult } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { rupees } from '@/core/text/rupees';
import { showToastMessage } from '@/core/util/toast';
import { askAboutPayment, findEarlierPayment } from '@/payment/findEarlierPayment';
import { isAgreedCart, isAsShown } from '@/payment/isAgreedCart';
import { isOpenCart } from '@/payment/isOpenCart';
import { paymentWorld } from '@/payment/paymentWorld';
import { payQuickly } from '@/payment/quick/payQuickly';
import { isUpiApp, type SavedMethod } from '@/payment/quick/quickMethod';
import type { QuickPaymentStage } from '@/payment/quick/QuickPayment';
import { useQuickMethod } from '@/payment/quick/useQuickMethod';
import type { UpiApp } from '@/platform/paymentGateway/types';

import type { CartInfo } from '../cartTypes';
import { cartSettled, presentOrder } from '../changeCart';
import { coverCart } from '../coverCart';
import { purchaseEvents, quickPurchaseEvent, reportCheckout } from './cartEvents';
import { minimumOrderNotice } from './minimumOrderNotice';
import { useMinimumOrderNotice } from './useMinimumOrderNotice';

interface Options {
  navigation: ScreenProps<'CartScreen'>['navigation'];
  isServiceable: boolean;
  /** Reads the cart again. */
  refresh: () => void;
}

type Cart = Partial<CartInfo>;

/**
 * What lies over the cart between PAY and the order. `shown` is what the page said when PAY was pressed:
 * nothing else is paid in one touch.
 */
type Stage =
  /** An order that isn't brought at once is confirmed first. */
  | { name: 'confirming'; shown: Cart }
  /** A saved card waits for its CVV. */
  | { name: 'cvv'; card: SavedMethod; shown: Cart }
  /** The cart is paid for in one touch. */
  | { name: 'paying'; payment: QuickPaymentStage };

const cartState = () => store.getState().cartReducer;

/** From PAY to the payment, and what becomes of it. */
export function useCheckout({ navigation, isServiceable, refresh }: Options) {
  const isFocused = useIsFocused();
  const [isWaiting, setIsWaiting] = useState(true);
  const [stage, setStage] = useState<Stage | null>(null);
  if (stage?.name === 'cvv' && !isFocused) setStage(null);
  const [notice, tellMinimum] = useMinimumOrderNotice();
  const preferred = useQuickMethod(isFocused);
  const orderingType = useAppSelector(({ cartReducer }) => cartReducer.orderingType);
  const addressId = useAppSelector(({ addressReducer }) => addressReducer.activeLocation[0]?.id);
  const isBlocked = orderingType === 'delivery' && (!isServiceable || addressId === undefined);
  const quickMethod = isBlocked ? null : preferred;

  // Whoever comes back to the app may have changed the cart on another device. A payment is asked about.
  const isPaying = stage?.name === 'paying';
  const readAgain = useEffectEvent(refresh);
  useEffect(() => {
    if (!isFocused || isPaying) return;
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active') readAgain();
    });
    return () => returns.remove();
  }, [isFocused, isPaying]);

  useEffect(() => {
    if (isFocused && isPaying) return coverCart(presentOrder());
  }, [isFocused, isPaying]);

  // A payment was cut off, by a reload for one: nobody heard how it ended. PAY waits for the first word of
  // it, unless it has come to nothing before; while the bank thinks, a press shows for how long.
  useEffect(() => {
    void findEarlierPayment(presentOrder(), { onMayPay: () => setIsWaiting(false) });
  }, []);

  /**
   * What was changed before a press belongs to the order. False when the person has gone on meanwhile,
   * or when nobody can say what the cart comes to.
   */
  async function isCartReady(): Promise<boolean> {
    setIsWaiting(true);
    const isKnown = await cartSettled();
    setIsWaiting(false);
    if (!navigation.isFocused()) return false;
    if (!isKnown) {
      showToastMessage({
        type: AlertType.Error,
        title: strings.lblAlert,
        message: strings.lblSomethingWent,
      });
    }
    return isKnown;
  }

  function openPaymentOptions(): void {
    store.dispatch(setErrorObj(null));
    // The choice of an earlier visit may hold a card.
    store.dispatch(setSelectedPaymentMethod(null));
    navigation.navigate('PaymentOptions', purchaseEvents(cartState().cart));
  }

  const showPaying = (payment: QuickPaymentStage) => setStage({ name: 'paying', payment });
  /** The person waits for the backend, and perhaps for the bank. */
  const showVerifying = ({ time_left: secondsLeft = 0 }: Partial<VerifyPaymentResult> = {}) =>
    showPaying({ isVerifying: true, secondsLeft });

  async function payInOneTouch(
    method: SelectedPaymentMethod | UpiApp,
    shown: Cart,
    pressedAt = paymentWorld.now(),
  ): Promise<void> {
    const showBegun = () => showPaying({ isVerifying: false, secondsLeft: 0 });
    showBegun();
    if (!(await isAgreedCart(shown, navigation.isFocused))) return setStage(null);
    const cart = presentOrder();
    const { objPurchaseEvent, objCTpurchaseEvent } = purchaseEvents(cartState().cart);
    const purchase = { normalObject: objPurchaseEvent, ctObject: objCTpurchaseEvent };
    const watcher = {
      // An earlier payment may have been asked about before.
      onOrder: showBegun,
      hasLeft: () => !navigation.isFocused() || !isOpenCart(cart),
      onVerifying: showVerifying,
      onPending: showVerifying,
    };
    const outcome = await payQuickly(paymentWorld, method, purchase, watcher, pressedAt);
    // After a yes the confirmation takes the page away, and this with it.
    if (outcome.kind === 'paid') return;
    setStage(null);
    if (outcome.kind !== 'failed' || !isOpenCart(cart)) return;
    const { error } = outcome;
    store.dispatch(setErrorObj(error));
    // The total is another one, or the cart may have gone because it is paid after all.
    if (error.error.title !== undefined || error.state !== undefined) refresh();
  }

  function pay(shown: Cart, pressedAt?: number): void {
    const { cart, activeRestaurant } = cartState();
    void combinedEvents('button_clicked', {
      Button_source: 'Cart Screen',
      Button_title: `${strings.lblPay} ${rupees(cart.gross_amount)}`,
    });
    const text = minimumOrderNotice(cart, activeRestaurant, orderingType);
    if (text !== null) return tellMinimum(text);
    reportCheckout(cart);
    if (!quickMethod) return openPaymentOptions();
    const type = isUpiApp(quickMethod) ? 'UPI' : quickMethod.method;
    store.dispatch(initPaymentEventData(quickPurchaseEvent(cart, type)));
    if (!isUpiApp(quickMethod) && quickMethod.type === 'card') {
      return setStage({ name: 'cvv', card: quickMethod, shown });
    }
    void payInOneTouch(quickMethod, shown, pressedAt);
  }

  return {
    notice,
    /** PAY was pressed while the cart still changes, or an earlier payment is being asked about. */
    isWaiting,
    isBlocked,
    /** What PAY uses; null when it leads to the page with all ways to pay. */
    quickMethod,
    stage,
    /** `shown` is the cart as it was on the page. */
    async press(shown: Cart): Promise<void> {
      const pressedAt = paymentWorld.now();
      if (!navigation.isFocused() || !(await isCartReady())) return;
      if (quickMethod && !isAsShown(shown)) return;
      const { ordering_type: mode, schedule_time: time } = cartState().cart;
      if (mode === 'delivery' && time === undefined) pay(shown, pressedAt);
      else setStage({ name: 'confirming', shown });
    },
    /** Back to the cart, before anything is paid. */
    cancel: () => setStage(null),
    confirm(): void {
      if (stage?.name !== 'confirming') return;
      setStage(null);
      pay(stage.shown);
    },
    /** The card with its CVV. */
    payByCard(card: SelectedPaymentMethod): void {
      if (stage?.name === 'cvv') void payInOneTouch(card, stage.shown);
    },

    async payAnotherWay(): Promise<void> {
      setStage(null);
      if (!(await isCartReady())) return;
      reportCheckout(cartState().cart);
      openPaymentOptions();
    },
    retryPayment: openPaymentOptions,

    /** Nobody could say yet whether it is paid. */
    async checkAgain(): Promise<void> {
      const { errorObj } = store.getState().paymentReducer;
      const cart = presentOrder();
      store.dispatch(setErrorObj(null));
      showVerifying();
      const outcome = await askAboutPayment(cart, { onPending: showVerifying });
      if (outcome?.kind === 'paid') return;
      setStage(null);
      const error = outcome?.kind === 'failed' ? outcome.error : errorObj;
      if (isOpenCart(cart)) store.dispatch(setErrorObj(error));
    },
    /** Nobody can say whether the cart is ordered: the person finds out by themselves. */
    seeOrders(): void {
      store.dispatch(setErrorObj(null));
      navigation.navigate('OrderHistory');
    },
    async closeFailure(): Promise<void> {
      store.dispatch(setErrorObj(null));
      if (!(await findEarlierPayment(presentOrder()))) refresh();
    },
  };
}

export type Checkout = ReturnType<typeof useCheckout>;
