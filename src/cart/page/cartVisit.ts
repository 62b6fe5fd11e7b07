import { setFlagOutlet } from '@/core/analytics/flagClient';
import { latestOnly } from '@/core/paging/latestOnly';
import { sameId } from '@/core/sameId';
import { activePoint } from '@/core/session/activePoint';
import { setServiceableAddressList } from '@/core/store/addressSlice';
import { setActiveRestaurant, setAutoChangedOutlet, setCart } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { checkServiceability } from '@/location/api';
import { findAddressesFor } from '@/location/savedAddresses';
import { noteOrders } from '@/payment/paidElsewhere';
import { createWatched } from '@/platform/watched';

import type { CartInfo } from '../cartTypes';
import { presentOrder } from '../changeCart';
import { isBeingPaid } from '../coverCart';
import { isAddressOwed } from '../deliveryAddress';
import { fetchOutlet } from '../fetchOutlet';
import { refreshCart } from '../refreshCart';
import { fetchUpsells, type Upsells } from '../upsells/fetchUpsells';
import { wishFor } from '../wishFor';
import { reportCartView } from './cartEvents';

/** What the page knows of the cart besides the cart itself. */
export interface CartNews {
  isServiceable: boolean;
  /** Why it isn't. */
  message: string;
  /** Null while they are on their way. */
  upsells: Upsells | null;
  /** An answer is on its way. What is still missing afterwards has to be asked for again. */
  isReading: boolean;
  /** Another outlet takes over. Late replies about this cart no longer matter. */
  isLeaving: boolean;
}

const cartState = () => store.getState().cartReducer;

/** The saved addresses as the cart's outlet serves them. */
async function findAddresses(merchantId: number): Promise<void> {
  const addresses = await findAddressesFor(merchantId);
  if (!addresses || cartState().activeMerchant !== merchantId) return;
  store.dispatch(setServiceableAddressList(addresses));
}

const hasAddress = () => store.getState().addressReducer.activeLocation[0]?.id !== undefined;

/** Keeps the cart of a page equal to the backend's, for the place, the tokens and the outlet. */
export function createCartVisit(hasUpsells: boolean) {
  const {
    current,
    subscribe,
    put: replace,
  } = createWatched<CartNews>({
    isServiceable: true,
    message: '',
    // Awaited from the start, so that the bill doesn't jump.
    upsells: hasUpsells ? null : {},
    isReading: true,
    isLeaving: false,
  });
  const checks = latestOnly();
  let wasReported = false;

  const put = (change: Partial<CartNews>) => replace({ ...current(), ...change });

  /** Keeps what a reply says about its cart, and hands the cart on. */
  function takeNews(cart: CartInfo | null): CartInfo | null {
    if (!cart) return null;
    const { is_serviceable: isServiceable = true, message } = cart;
    put({
      isServiceable,
      message: typeof message === 'string' ? message : '',
    });
    return cart;
  }

  async function refresh(): Promise<CartInfo | null> {
    put({ isReading: true });
    const cart = takeNews(await refreshCart());
    put({ isReading: false });
    if (!cart || !isAddressOwed(cart)) return cart;
    // The cart didn't take the address, which may have been deleted elsewhere.
    await findAddresses(cartState().activeMerchant);
    return hasAddress() ? cart : refresh();
  }

  return {
    current,
    subscribe,
    refresh,

    async findOutlet(merchantId: number): Promise<void> {
      const { data } = await fetchOutlet(merchantId);
      if (!data || cartState().activeMerchant !== merchantId) return;
      store.dispatch(setActiveRestaurant(data));
      setFlagOutlet(data);
    },

    async findUpsells(): Promise<void> {
      const order = presentOrder();
      put({ upsells: null });
      const upsells = await fetchUpsells(order);
      if (sameId(cartState().cartId, order.cartId)) put({ upsells });
    },

    /**
     * Whenever the page comes to the front. Resolves to another outlet of the restaurant if only
     * that one serves the place: the cart is left behind then, unless it is being paid by now.
     */
    async come(): Promise<number | null> {
      const signal = checks.next();
      put({ isReading: true, isLeaving: false });
      const { activeMerchant: merchantId, orderingType } = cartState();
      const hadAddress = hasAddress();
      void findAddresses(merchantId).then(() => {
        // It was deleted elsewhere. What was asked about the cart with it was refused.
        if (hadAddress && !hasAddress()) void refresh();
      });
      const answer = await checkServiceability(
        {
          merchantId,
          orderType: orderingType,
          point: activePoint(),
          isSettingUp: true,
        },
        { signal },
      );
      if (signal.aborted) return null;
      const outlet = answer?.is_serviceable === false && answer.nearest_serviceable_outlet;
      if (outlet && !isBeingPaid(presentOrder())) {
        put({ isLeaving: true });
        store.dispatch(setCart({}));
        store.dispatch(setAutoChangedOutlet({ merchant_id: outlet, new_cart: true }));
        return outlet;
      }
      const cart = await refresh();
      if (cart) void noteOrders(presentOrder());
      if (cart && !wasReported) {
        wasReported = true;
        reportCartView(cart);
      }
      return null;
    },
    leave: () => checks.stop(),

    async followTokens(redeemsTokens: boolean): Promise<void> {
      if (await wishFor('redeemsTokens', redeemsTokens)) await refresh();
    },

    async followAddress(): Promise<void> {
      if (isAddressOwed(cartState().cart)) await refresh();
    },
  };
}
