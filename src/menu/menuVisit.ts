import { findAccountCart } from '@/cart/accountCart';
import { presentOrder, sendWishes, untilCartChanges } from '@/cart/changeCart';
import { fetchOutlet } from '@/cart/fetchOutlet';
import { takeCart } from '@/cart/keptCart';
import { wishFor } from '@/cart/wishFor';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { RouteParams } from '@/core/navigation/routeParams';
import { latestOnly } from '@/core/paging/latestOnly';
import { cartAt } from '@/core/session/merchantCarts';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import {
  setActiveMerchant,
  setActiveRestaurant,
  setCart,
  setCartId,
  setMenuItems,
  setOrderingType,
  setServiceAble,
} from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { OrderingType } from '@/core/store/types';
import { findEarlierPayments } from '@/payment/findEarlierPayment';
import { keyValueStore } from '@/platform/keyValueStore';
import { wait } from '@/platform/wait';
import { createWatched } from '@/platform/watched';
import { within } from '@/platform/within';

import { fetchMenu, fetchPreviousOrder } from './api';
import { checkOutlet, findBetterOutlets, type At } from './menuChecks';
import { newMenu, type MenuState } from './menuState';
import { createMenuSlot } from './slots/createMenuSlot';
import { presentSlot, slotQuery } from './slots/presentSlot';

const SERVER_ERROR = 500;
const NOT_FOUND = 404;
const MOMENT_MS = 2000;

type Params = Pick<
  RouteParams['RestaurantsDetails'],
  'merchantId' | 'orderType' | 'source' | 'favOutlet' | 'search_query' | 'search_pos_item_id'
>;

const cartState = () => store.getState().cartReducer;

/** A mode goes out as analytics knows it, also while none is chosen yet. */
const reportMode = (mode: MenuState['mode']) =>
  void combinedEvents('ordering_type', {
    Ordering_type: mode === 'delivery' ? 'Delivery' : 'Pick Up',
    Source: 'Restaurant Page',
  });

/**
 * One outlet's menu, kept in step with the mode, the slot, the place and the cart. Replies for an
 * outlet, a mode or a slot that is no longer in front are dropped.
 */
export function createMenuVisit(params: Params) {
  const { current, subscribe, put: replace } = createWatched(newMenu(params.merchantId));
  const visits = latestOnly();
  const modes = latestOnly();
  const menus = latestOnly();
  let asksForClosest = params.favOutlet !== undefined;
  const unable = new Set<number>();
  /** The better outlet that the person didn't want. */
  let declined: number | undefined;
  /** Asks once more whether the outlet serves the place, for the mode in use. */
  let checkAgain = async (): Promise<void> => undefined;

  const put = (change: Partial<MenuState>) => replace({ ...current(), ...change });
  const slot = createMenuSlot({ put, load: loadMenu });

  /** What is on the screen stays there, unless the server itself is in trouble. */
  function fail(at: 'outlet' | 'menu', status: number | undefined): void {
    const isServerError = status === SERVER_ERROR;
    const isEmpty = !(at === 'outlet' ? current().restaurant : current().menu);
    const isGone = at === 'outlet' && status === NOT_FOUND;
    put({
      isLoading: false,
      isOld: true,
      broken: isServerError || isEmpty ? { at, isServerError, isGone } : null,
    });
  }

  /** Fetches everything anew: at first, whenever the screen comes to the front, for a new place. */
  async function open(): Promise<void> {
    const signal = visits.next();
    modes.stop();
    const { merchantId } = current();
    store.dispatch(setActiveMerchant(merchantId));
    reportMode('');
    if (store.getState().addressReducer.activeLocation.length === 0) return;

    keyValueStore.remove('repeatOrderExist').catch(() => undefined);
    const cartId = await cartAt(merchantId);
    if (signal.aborted) return;
    // Before any request can go out for the cart of the restaurant before.
    const isOfOthers = cartId === null || cartState().cart.merchant_id !== merchantId;
    if (isOfOthers) store.dispatch(setCart({}));
    store.dispatch(setCartId(cartId));
    // Nobody orders a second time what a payment that was cut off has ordered already.
    void findEarlierPayments({ merchantId });

    const cartKnown = cartId === null ? showAccountCart(signal) : Promise.resolve();
    await loadOutlet(signal, within(MOMENT_MS, cartKnown, undefined));
    if (signal.aborted || !(await isUserSessionActive())) return;
    const previousOrder = await fetchPreviousOrder(merchantId, signal);
    if (!signal.aborted && previousOrder) put({ previousOrder });
  }

  /** Dishes that wait in the account show here, too: from another phone, for one. */
  async function showAccountCart(signal: AbortSignal): Promise<void> {
    const cartId = await findAccountCart(current().merchantId);
    if (signal.aborted || cartId === null || cartState().cartId !== null) return;
    store.dispatch(setCartId(cartId));
    await sendWishes();
  }

  async function loadOutlet(signal: AbortSignal, cartKnown: Promise<void>): Promise<void> {
    const { merchantId } = current();
    const result = await fetchOutlet(merchantId, { closest: asksForClosest, signal });
    if (signal.aborted) return;
    if (!result.status) {
      return fail('outlet', result.message.status);
    }
    const restaurant = result.data;
    if (restaurant.id !== merchantId) return changeOutlet(restaurant.id);

    void combinedEvents('view_store', {
      Store_name: restaurant.name,
      merchant_chain_id: restaurant.chain_id,
      merchant_outlet_id: restaurant.id,
      source: params.source ?? '',
    });
    store.dispatch(setActiveRestaurant(restaurant));
    put({ restaurant, broken: null });
    const { ordering_types: modesHere } = restaurant;
    const last = cartState().orderingType;
    const slotKnown = enterMode(modesHere.includes(last) ? last : (modesHere[0] ?? 'delivery'));
    if (restaurant.on_demand) return;
    void Promise.all([cartKnown, slotKnown]).then(() => {
      if (!signal.aborted && !presentSlot()) put({ isScheduling: true });
    });
  }

  /**
   * Resolves once it is known whether a slot comes with the cart, or from Home. `isWished` is false for a mode
   * that the cart got elsewhere.
   */
  function enterMode(mode: OrderingType, isWished = true): Promise<unknown> {
    const signal = modes.next();
    const { merchantId, restaurant } = current();
    store.dispatch(setOrderingType(mode));
    put({ mode });
    reportMode(mode);

    void loadMenu();
    const at = { merchantId, mode, signal };
    if (restaurant?.has_multiple_outlets) {
      void findBetterOutlets(at).then((outlets) => {
        if (!outlets || signal.aborted) return;
        const isNews = outlets.usable[0]?.id !== declined;
        const isOffered = outlets.isBetter && isNews && current().suggestion === 'none';
        put({ outlets: outlets.usable, ...(isOffered && { suggestion: 'offered' }) });
      });
    }
    checkAgain = () => check(at);
    void checkAgain();
    const granted = isWished && wishFor('mode', mode);
    const cartHeard = Promise.resolve(cartState().cartId !== null && granted);
    const slotFound = slot.takeFromHome(at, params.orderType);
    void Promise.all([slotFound, cartHeard]).then(([isNew]) => {
      if (!isNew) void slot.dropPassed(at);
    });
    return Promise.all([slotFound, within(MOMENT_MS, cartHeard, false)]);
  }

  /** An answer that got lost is asked for again after a moment. */
  async function check(at: At): Promise<void> {
    const ask = () => checkOutlet(at, current().restaurant, unable);
    put({ isUnchecked: false });
    let outcome = await ask();
    if (outcome === 'unknown') {
      await wait(MOMENT_MS);
      if (at.signal.aborted) return;
      outcome = await ask();
    }
    if (at.signal.aborted) return;
    if (outcome === 'unknown') put({ isUnchecked: true });
    else if (outcome === 'explain') put({ isTouring: true });
    else if (outcome !== null) {
      unable.add(at.merchantId);
      changeOutlet(outcome);
    }
  }

  async function loadMenu({ isForSlot = false, afterMs = 0 } = {}): Promise<void> {
    const { merchantId, mode } = current();
    if (mode === '') return;
    const signal = menus.next();
    if (afterMs > 0) {
      await wait(afterMs);
      if (signal.aborted) return;
    }
    const isCurrent = untilCartChanges();
    const { cart, cartId } = cartState();
    const result = await fetchMenu(
      {
        merchant_id: merchantId,
        ordering_type: mode,
        show_favourite_offer: true,
        ...(!isForSlot && {
          search_query: params.search_query,
          search_pos_item_id: params.search_pos_item_id,
        }),
        ...(cartId !== null && { cart_id: cartId }),
        ...slotQuery(presentSlot(), cart),
      },
      signal,
    );
    if (signal.aborted) return;
    if (!result.status) {
      return fail('menu', result.message.status);
    }
    const menu = result.data;
    store.dispatch(setMenuItems(menu));
    put({ isLoading: false, isOld: false, menu, broken: null });
    if (menu.cart_details && isCurrent()) takeCart(menu.cart_details, presentOrder());
  }

  /** Another outlet of the restaurant; 0 stands for none. */
  function changeOutlet(merchantId: number): void {
    void combinedEvents('outlet_switch', { Outlet_switch_source: 'Manual' });
    if (merchantId === 0) return put({ suggestion: 'closed' });
    asksForClosest = false;
    menus.stop();
    store.dispatch(setServiceAble(null));
    put({ ...newMenu(merchantId), suggestion: 'closed' });
    void open();
  }

  return {
    current,
    subscribe,
    put,
    open,
    /** Pressing the mode that is on changes nothing. */
    chooseMode(mode: OrderingType): void {
      if (mode !== current().mode) void enterMode(mode);
    },
    changeOutlet,
    checkAgain: () => void checkAgain(),
    /** The mode that the cart has got elsewhere, or kept because the backend refused another. */
    followMode(mode: OrderingType): void {
      const { mode: shown, restaurant } = current();
      const isNews = shown !== '' && shown !== mode;
      if (isNews && restaurant?.ordering_types.includes(mode)) void enterMode(mode, false);
    },
    chooseSlot: slot.choose,
    pressClock: slot.pressClock,
    declineSuggestion(): void {
      declined = current().outlets[0]?.id;
      put({ suggestion: 'none' });
    },
    async retry(): Promise<void> {
      put({ isRetrying: true });
      await (current().broken?.at === 'menu' ? loadMenu() : open());
      put({ isRetrying: false });
    },
    stop(): void {
      [visits, modes, menus].forEach((turns) => turns.stop());
    },
  };
}

export type MenuVisit = ReturnType<typeof createMenuVisit>;
