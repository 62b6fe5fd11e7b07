import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { initPaymentEventData } from '@/core/store/cartSlice';
import { useAppSelector } from '@/core/store/hooks';
import { setErrorObj, setSelectedPaymentMethod } from '@/core/store/paymentSlice';
import type { SelectedPaymentMethod } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { rupees } from '@/core/text/rupees';
import { showToastMessage } from '@/core/util/toast';
import type { Press } from '@/payment/beginPress';
import { findEarlierPayment } from '@/payment/findEarlierPayment';
import { isAsShown } from '@/payment/isAgreedCart';
import { isUpiApp, type QuickMethod, type SavedMethod } from '@/payment/quick/quickMethod';
import { useQuickMethod } from '@/payment/quick/useQuickMethod';
import { untilAborted } from '@/platform/untilAborted';
import { createWatched, useWatched } from '@/platform/watched';
import { useTurns } from '@/ui/frame/useTurns';

import type { CartInfo } from '../cartTypes';
import { cartSettled, presentOrder, whyUnsettled } from '../changeCart';
import { coverCart } from '../coverCart';
import { quickPurchaseEvent, reportCheckout } from './cartEvents';
import { createQuickRun } from './createQuickRun';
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
 * What is asked between PAY and the payment. `shown` is what the page said when PAY was pressed: nothing else
 * is paid in one touch.
 */
type Question =
  /** An order that isn't brought at once is confirmed first. */
  | { name: 'confirming'; shown: Cart }
  /** A saved card waits for its CVV. */
  | { name: 'cvv'; card: SavedMethod; shown: Cart };

const cartState = () => store.getState().cartReducer;

/** Any other order is confirmed before it is paid. */
const isBroughtAtOnce = ({ ordering_type: mode, schedule_time: time }: Cart): boolean =>
  mode === 'delivery' && time === undefined;

const isSavedCard = (method: QuickMethod): method is SavedMethod =>
  !isUpiApp(method) && method.type === 'card';

/** From PAY to the payment, and what becomes of it. */
export function useCheckout({ navigation, isServiceable, refresh }: Options) {
  const isFocused = useIsFocused();
  const turns = useTurns();
  const [isWaiting, setIsWaiting] = useState(true);
  // An answer comes after the button's pause, in which the question may have been closed.
  const [asked] = useState(() => createWatched<Question | null>(null));
  const question = useWatched(asked);
  useEffect(() => {
    if (!isFocused && asked.current()?.name === 'cvv') asked.put(null);
  }, [isFocused, asked]);
  const [quick] = useState(() => createQuickRun({ isThere: navigation.isFocused, refresh }));
  const cover = useWatched(quick);
  useEffect(() => quick.enter(), [quick]);
  const [notice, tellMinimum] = useMinimumOrderNotice();
  const preferred = useQuickMethod(isFocused);
  const orderingType = useAppSelector(({ cartReducer }) => cartReducer.orderingType);
  const addressId = useAppSelector(({ addressReducer }) => addressReducer.activeLocation[0]?.id);
  const isBlocked = orderingType === 'delivery' && (!isServiceable || addressId === undefined);
  const quickMethod = isBlocked ? null : preferred;

  // Whoever comes back to the app may have changed the cart on another device. A payment is asked about.
  const isPaying = cover !== null;
  const readAgain = useEffectEvent(refresh);
  useEffect(() => {
    if (!isFocused || isPaying) return;
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active') readAgain();
    });
    return () => returns.remove();
  }, [isFocused, isPaying]);

  // What was pressed before PAY still counts.
  const isCovered = isFocused && isPaying && !isWaiting;
  useEffect(() => {
    if (isCovered) return coverCart(presentOrder());
  }, [isCovered]);

  // A payment was cut off, by a reload for one: nobody heard how it ended. PAY waits for the first word of
  // it, unless it has come to nothing before; while the bank thinks, a press shows for how long.
  useEffect(() => {
    void findEarlierPayment(presentOrder(), { onMayPay: () => setIsWaiting(false) });
  }, []);

  /**
   * What was changed before a press belongs to the order. False as soon as the person has gone on, or when
   * nobody can say what the cart comes to.
   */
  async function isCartReady(signal: AbortSignal): Promise<boolean> {
    setIsWaiting(true);
    const isKnown = await untilAborted(signal, cartSettled()).catch(() => false);
    setIsWaiting(false);
    if (signal.aborted) return false;
    if (!isKnown) {
      showToastMessage({
        type: AlertType.Error,
        title: strings.lblAlert,
        message: whyUnsettled(),
      });
    }
    return isKnown;
  }

  function openPaymentOptions(): void {
    store.dispatch(setErrorObj(null));
    // The choice of an earlier visit may hold a card.
    store.dispatch(setSelectedPaymentMethod(null));
    navigation.navigate('PaymentOptions');
  }

  function ask(next: Question): void {
    quick.release();
    asked.put(next);
  }

  /** The question that an answer is for, which closes it. Null when it is closed already. */
  function takeQuestion(name: Question['name']): Question | null {
    const answered = asked.current();
    if (answered?.name !== name) return null;
    asked.put(null);
    return answered;
  }

  function pay(shown: Cart, press?: Press): void {
    const { cart, activeRestaurant } = cartState();
    void combinedEvents('button_clicked', {
      Button_source: 'Cart Screen',
      Button_title: `${strings.lblPay} ${rupees(cart.gross_amount)}`,
    });
    const text = minimumOrderNotice(cart, activeRestaurant, orderingType);
    if (text !== null) {
      quick.release();
      return tellMinimum(text);
    }
    reportCheckout(cart);
    if (!quickMethod) return openPaymentOptions();
    const type = isUpiApp(quickMethod) ? 'UPI' : quickMethod.method;
    store.dispatch(initPaymentEventData(quickPurchaseEvent(cart, type)));
    if (isSavedCard(quickMethod)) {
      return ask({ name: 'cvv', card: quickMethod, shown });
    }
    void quick.pay(quickMethod, shown, press);
  }

  return {
    notice,
    /** PAY was pressed while the cart still changes, or an earlier payment is being asked about. */
    isWaiting,
    isBlocked,
    /** What PAY uses; null when it leads to the page with all ways to pay. */
    quickMethod,
    question,
    /** What lies over the cart while it is paid in one touch. */
    cover,
    /** `shown` is the cart as it was on the page. */
    async press(shown: Cart): Promise<void> {
      const turn = turns.next();
      if (turn.aborted) return;
      const paysAtOnce = quickMethod && !isSavedCard(quickMethod) && isBroughtAtOnce(shown);
      const press = paysAtOnce ? quick.begin() : undefined;
      const isReady = await isCartReady(press?.signal ?? turn);
      if (press?.isOver()) return press.end();
      if (!isReady || (quickMethod && !isAsShown(shown))) return quick.release();
      if (isBroughtAtOnce(cartState().cart)) pay(shown, press);
      else ask({ name: 'confirming', shown });
    },
    /** Back to the cart, before anything is paid. */
    cancel: () => asked.put(null),
    confirm(): void {
      const answered = takeQuestion('confirming');
      if (answered) pay(answered.shown);
    },
    /** The card with its CVV. */
    payByCard(card: SelectedPaymentMethod): void {
      const answered = takeQuestion('cvv');
      if (answered) void quick.pay(card, answered.shown);
    },

    async payAnotherWay(): Promise<void> {
      const turn = turns.next();
      asked.put(null);
      if (!(await isCartReady(turn))) return;
      reportCheckout(cartState().cart);
      openPaymentOptions();
    },
    retryPayment: openPaymentOptions,
    checkAgain: quick.checkAgain,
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
