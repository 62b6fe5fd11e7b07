/*
 * Plays one device of a story: the app's own store, cart and payment code run here, while
 * variables stand for the page, the line, the sign-in and the bank's page. `enter` must come
 * first, because it supplies the backend, the network and the notebook that everything else uses.
 * Presses then go through the quick run on the cart page or the payment run on the options page,
 * and their requests leave through `answerRequests`. What the app tells the person comes back
 * through toasts and the store's errors and successes. `close` raises `run`, by which older waits
 * and answers notice that their app is gone.
 */
import type { SelectedPaymentMethod } from '@/core/store/paymentTypes';
import { strings } from '@/core/tables/strings';
import type { CheckoutOptions } from '@/platform/paymentGateway/types';

import { RESTAURANT, type Backend, type BankEnd, type Dish } from './backend';
import { loadApp, type App } from './loadApp';
import type { Network } from './network';

/** For tests: a phone or a browser's tab, on which the real payment runs with nothing drawn. */

const ASHA = { id: 7 };
const card: SelectedPaymentMethod = { method: 'card', id: 'token_1', cvv: '987' };
const AFTER_PRESS_MS = 500;
/**
 * Whoever awaits this stays parked for good, with neither a result nor an error. That is how work
 * of a closed app stops.
 */
const never = new Promise<never>(() => {});

type Page = 'closed' | 'menu' | 'cart' | 'options' | 'confirmation';

/** What the devices of a story share. */
export interface Surroundings {
  backend: Backend;
  network: Network;
  note: (line: string) => void;
  /** A press that pays, with what its page shows. Returns its number. */
  press: (way: 'cash' | 'online', cart: { cartId: number; total?: number }) => number;
  /** What somebody reads about a payment. */
  tell: (words: string, about: { cartId: number; press: number }) => void;
  /** Their UPI app still offers to approve a payment whose page has gone. */
  leaveRequest: (paymentId: string) => void;
}

export function createDevice(name: string, otherTab?: App) {
  const app = loadApp(otherTab);
  const { store, paymentWorld } = app;
  // Kept before `paymentWorld.wait` is replaced below: the replacement calls this one and would
  // otherwise call itself.
  const { wait } = paymentWorld;

  let around!: Surroundings;
  /** Counts the starts of the app. */
  let run = 0;
  let isOnline = true;
  let isSignedIn = true;
  let page: Page = 'closed';
  // Whether the look for an earlier payment has allowed paying since the cart was last opened.
  let mayPay = false;
  // The number of the latest press. It goes out with each request and with all that is told, so
  // both can be traced to the press.
  let press = 0;
  let bank: { id: string; end: (isProven: boolean) => void } | null = null;
  let payment: ReturnType<App['createPaymentRun']> | null = null;
  let leave = () => {};
  /** The cart that was open when the app last heard which orders there are. */
  let ordersKnownFor: unknown;
  /** Their order, while they have to sign in again. */
  let kept: ReturnType<typeof state> | null = null;

  const state = () => store.getState().cartReducer;
  const cart = () => ({ merchantId: RESTAURANT, cartId: state().cartId });
  const error = () => store.getState().paymentReducer.errorObj;
  const say = (line: string) => around.note(`${name}: ${line}`);
  // Orders are noted only when the cart could be read.
  const refresh = () => void app.refreshCart().then((read) => read && app.noteOrders(cart()));
  const openQuickRun = () => app.createQuickRun({ isThere: () => page === 'cart', refresh });
  let quick = openQuickRun();

  // Has to run before the call that pays, or the requests of that payment would carry the number
  // of the press before.
  const notePress = (way: 'cash' | 'online') => {
    const { cart: shown, cartId } = state();
    press = around.press(way, { cartId: Number(cartId), total: shown.gross_amount });
  };
  const tell = (words: string) => {
    say(`  “${words}”`);
    around.tell(words, { cartId: Number(state().cartId), press });
  };

  // Without an id the backend begins a new cart with one of the dish. With one, the cart must
  // still exist there, since its contents go straight into the store.
  function showCart(dish: Dish, cartId = around.backend.begin(dish)): void {
    void app.rememberCart(RESTAURANT, cartId);
    store.dispatch(app.setCartId(cartId));
    store.dispatch(app.setCart(around.backend.cart(cartId)!));
  }

  // Ends both payment runs but leaves `page` alone, so callers set it afterwards. `leave` is
  // emptied once called, so a second call doesn't end the same run twice.
  function leavePage(): void {
    leave();
    leave = () => {};
    payment = null;
    quick.release();
    quick = openQuickRun();
  }

  /** What the gateway shows over the app. */
  async function openCheckout({ order_id }: CheckoutOptions, isWanted: () => boolean) {
    // If the app was closed during the 300 ms, the caller never hears back, and no bank page opens
    // for the next run.
    const mine = run;
    await wait(300);
    if (mine !== run) return never;
    if (!isWanted()) return null;
    const id = String(order_id);
    say(`  the bank’s page opens: ${id}`);
    return new Promise<object>((resolve, reject) => {
      bank = {
        id,
        // Only what the app hears is settled here; whether money was taken is the backend's
        // matter. With proof, "order_1" comes back with the payment id "pay_order_1". Without it
        // the checkout fails.
        end(isProven) {
          bank = null;
          if (!isProven) return reject({ description: '{}' });
          resolve({
            ...{ razorpay_payment_id: `pay_${id}`, razorpay_order_id: id },
            razorpay_signature: 's',
          });
        },
      };
    });
  }

  /** The page with all ways to pay. */
  function openOptions() {
    // One run lasts as long as the page does, so a second press reaches the payment already under
    // way.
    if (payment) return payment;
    store.dispatch(app.setErrorObj(null));
    page = 'options';
    payment = app.createPaymentRun(paymentWorld, {
      isInFront: () => page === 'options',
      toCart: device.backToCart,
      toConfirmation() {
        leavePage();
        page = 'confirmation';
      },
    });
    // `enter` returns the way to end the run, which `leavePage` calls later.
    leave = payment.enter();
    return payment;
  }

  Object.assign(paymentWorld, {
    isOnline: () => isOnline,
    gateway: { start: () => undefined, openCheckout },
    async wait(ms: number) {
      const mine = run;
      await wait(ms);
      // An app that was closed does nothing more.
      if (mine !== run) await never;
    },
  });
  app.answerRequests(async (request) => {
    const mine = run;
    if (!isOnline) return 'offline';
    if (!isSignedIn) return { status: 503 };
    // Settled before sending, for the cart open at that moment. Until the first list of orders has
    // arrived it is false, as `undefined` equals no cart id, not even null.
    const knowsOrders = ordersKnownFor === state().cartId;
    const answer = await around.network.send(request, { press, at: Date.now(), knowsOrders });
    // The request may already have had its effect at the backend. A closed app never learns of it,
    // and one whose line broke meanwhile sees only "offline".
    if (mine !== run) return never;
    if (!isOnline) return 'offline';
    const isAnswered = typeof answer === 'object' && answer.status === 200;
    if (request.path === 'v1/orders' && isAnswered) ordersKnownFor = state().cartId;
    return answer;
  });
  app.toasts.listen(({ message, title }) => tell(String(message || title)));
  // The store calls its subscribers on every change, so errors and successes are compared with the
  // last ones by object and each is told once.
  let last = store.getState().paymentReducer;
  store.subscribe(() => {
    const { paymentReducer: now } = store.getState();
    const { errorObj: why, successObj: isPaid } = now;
    if (why && why !== last.errorObj)
      tell(`${why.state ?? 'failed'}: ${app.failureWords(why).text}`);
    if (isPaid && isPaid !== last.successObj) tell(strings.lblOrderConfirm);
    last = now;
    // Its page leaves by itself once the cart is ordered.
    if (page === 'cart' && state().cartId === null) {
      leavePage();
      page = 'confirmation';
    }
  });

  const device = {
    app,
    name,
    page: () => page,
    step: () => payment?.current().step,
    bank: () => bank,
    error,
    isOnline: () => isOnline,
    isSignedIn: () => isSignedIn,
    isCovered: () => quick.current() !== null,
    isWaiting: () => !mayPay,
    hasCart: () => state().cartId !== null,
    hasDishes: () => (state().cart.cart_items?.length ?? 0) > 0,
    loseLine(ms: number): void {
      isOnline = false;
      setTimeout(() => (isOnline = true), ms);
    },

    enter(surroundings: Surroundings): void {
      around = surroundings;
      device.signIn();
    },

    /** Memory goes. What is stored stays. */
    close(): void {
      // Comes first, so that everything still waiting belongs to an older run.
      run += 1;
      if (bank) around.leaveRequest(bank.id);
      leavePage();
      // The page is "closed" before the session ends, so a cart id that goes away then isn't taken
      // for a placed order.
      [bank, page, kept, ordersKnownFor] = [null, 'closed', null, undefined];
      app.endSession();
      store.dispatch(app.setCart({}));
      store.dispatch(app.setErrorObj(null));
    },
    signIn(): void {
      isSignedIn = true;
      app.personIs(ASHA.id);
      store.dispatch(app.setUserProfile(ASHA));
      store.dispatch(app.setPaymentGatewayKey({ key: 'rzp', customer_id: 'cust' }));
    },
    /** The backend refuses their token. */
    async loseSignIn(): Promise<void> {
      // Held before signing out, which may empty the store. `run` isn't raised: the app goes on,
      // but its requests are answered with 503 until `signIn`.
      const order = state();
      isSignedIn = false;
      leavePage();
      [page, ordersKnownFor] = ['closed', undefined];
      await app.signOut('rejected');
      kept = order;
    },
    // After a lost sign-in the kept order is put back and its cart opened. Otherwise the app
    // starts at the menu.
    async open(): Promise<void> {
      device.signIn();
      if (!kept) return device.openMenu();
      store.dispatch(app.resetOrderTo(kept));
      store.dispatch(app.setErrorObj(null));
      kept = null;
      device.openCart();
    },

    // `page` becomes "menu" before the cart id can be set to null. On the cart page that null
    // would lead to the confirmation.
    async openMenu(): Promise<void> {
      leavePage();
      page = 'menu';
      store.dispatch(app.setErrorObj(null));
      store.dispatch(app.setActiveMerchant(RESTAURANT));
      store.dispatch(app.setOrderingType('take_away'));
      const id = await app.cartAt(RESTAURANT);
      if (id === null) store.dispatch(app.setCart({}));
      store.dispatch(app.setCartId(id));
      if (id !== null) void app.refreshCart();
      void app.findEarlierPayments({ merchantId: RESTAURANT });
      void app.findEarlierPayments();
    },
    add(dish: Dish): void {
      // Id 0 stands for no cart and is never in use, as the backend counts from 71. Adding Kulfi
      // to a cart with one Dosa gives 100 + 50 = 150.
      const id = Number(state().cartId ?? 0);
      around.backend.add(id, dish);
      // A dish that names a cart that is gone begins another.
      showCart(dish, around.backend.carts.has(id) ? id : undefined);
    },
    beginAnotherCart: () => showCart('Kulfi'),

    openCart(): void {
      leavePage();
      page = 'cart';
      // Each opening waits anew for the go-ahead. `backToCart` doesn't look for earlier payments
      // and leaves this as it was.
      mayPay = false;
      void app.findEarlierPayment(cart(), { onMayPay: () => void (mayPay = true) });
      refresh();
    },
    payInOneTouch(): void {
      notePress('online');
      void quick.pay(card, state().cart);
    },
    checkAgain: () => void quick.checkAgain(),
    closeFailure(): void {
      store.dispatch(app.setErrorObj(null));
      // The cart is read again only if no earlier payment turns out to have paid for it.
      void app.findEarlierPayment(cart()).then((isPaid) => isPaid || refresh());
    },

    backToCart(): void {
      leavePage();
      page = 'cart';
      refresh();
    },
    payOnline(withApp: boolean): void {
      const own = openOptions();
      own.start(state().cart);
      notePress('online');
      if (withApp) void own.pay({ upiApp: 'gpay' });
      else void own.pay({ method: card }, paymentWorld.wait(AFTER_PRESS_MS));
    },
    payInCash(): void {
      const own = openOptions();
      own.start(state().cart);
      own.confirmCash();
      notePress('cash');
      void own.placeMyOrder(state().cart);
    },
    verifyAgain: () => void payment!.retryPayment(),
    /** The back button, over what covers the page. */
    goBack: () => (page === 'options' ? payment!.goBack() : quick.current()?.onBack?.()),

    // The backend has the outcome before the app hears, so a check sent at once finds it. "paid"
    // without proof is money taken while the app sees a failure.
    decide(end: BankEnd, isProven: boolean): void {
      around.backend.decide(bank!.id, end);
      bank!.end(isProven);
    },
    // Nothing is decided at the bank, so the request can still be approved. The id is read first
    // because `end` clears `bank`.
    closeBank(): void {
      around.leaveRequest(bank!.id);
      bank!.end(false);
    },
  };
  return device;
}

export type Device = ReturnType<typeof createDevice>;
