import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { PurchaseEventData } from './paymentTypes';
import { sessionEnded } from './sessionEnded';
import { settersOf } from './settersOf';
import type {
  AutoChangedOutlet,
  CartInfo,
  FavOnboarding,
  Id,
  MenuItem,
  MerchantDetail,
  OrderingType,
  PreOrderSelection,
  RestaurantMenu,
  ServiceabilityResult,
  StaticUrls,
  UserProfile,
} from './types';

interface UnderWay {
  requests: number;
  /** How far the number on the screen is ahead of the cart's. */
  ahead: number;
}

/** What a press is about, and by how much it changes the number on the screen before the reply. */
export type PressMarks = Readonly<Record<string, number>>;

/** What belongs to one order: gone once it is paid. */
interface OrderState {
  /** The open cart as its last reply had it. */
  cart: Partial<CartInfo>;
  /** Nothing uses it. */
  filter: unknown[];
  /** The outlet whose menu or cart is open; 0 for none. */
  activeMerchant: number;
  cartId: Id | null;
  /** Nothing uses it. */
  addressList: unknown[];
  /** A guest opened the cart and is signing in: the menu opens the cart afterwards. */
  cartRedirection: boolean;
  activeRestaurant: Partial<MerchantDetail>;
  /** The item whose options are being chosen. */
  activeItemDetails: Partial<MenuItem>;
  serviceAble: ServiceabilityResult | null;
  /** The reply to the offer applied last. */
  offerAppliedData: CartInfo | null;
  /** Nothing uses it. */
  selectePreOrderDate: PreOrderSelection | null;
  menuItems: Partial<RestaurantMenu>;
  /** An outlet change that the menu still has to tell the user about. */
  autoChangedOutlet: AutoChangedOutlet | null;
  /** Presses that the backend hasn't answered yet, by what they are about: a dish or a line. */
  underWay: Record<string, UnderWay>;
}

export interface CartState extends OrderState {
  forceLogin: boolean;
  orderingType: OrderingType;
  userProfile: UserProfile | null;
  /** The profile of who is signed in has been asked for, and it isn't known yet what they have. */
  isProfileAwaited: boolean;
  unreadNotificationCount: number;
  staticUrl: StaticUrls;
  initPaymentEventData: PurchaseEventData | null;
  favOnboarding: FavOnboarding;
  /** Asks the cart page to fetch the cart again. */
  refreshCart: boolean;
  /** Kinds of item that the menu is narrowed to. */
  menuAttributes: string[];
}

const noOrder: OrderState = {
  cart: {},
  filter: [],
  activeMerchant: 0,
  cartId: null,
  addressList: [],
  cartRedirection: false,
  activeRestaurant: {},
  activeItemDetails: {},
  serviceAble: null,
  offerAppliedData: null,
  selectePreOrderDate: null,
  menuItems: {},
  autoChangedOutlet: null,
  underWay: {},
};

const initialState: CartState = {
  ...noOrder,
  forceLogin: false,
  orderingType: 'delivery',
  userProfile: null,
  isProfileAwaited: false,
  unreadNotificationCount: 0,
  staticUrl: {},
  initPaymentEventData: null,
  favOnboarding: { status: false, savings: 0, current_stage: 0 },
  refreshCart: false,
  menuAttributes: [],
};

const set = settersOf<CartState>();

export const cartSlice = createSlice({
  name: 'message',
  initialState,
  reducers: {
    setForceLogin: set('forceLogin'),
    setCart: set('cart'),
    setFilter: set('filter'),
    setActiveMerchant: set('activeMerchant'),
    setOrderingType: set('orderingType'),
    setCartId: set('cartId'),
    setAddressList: set('addressList'),
    setCartRedirection: set('cartRedirection'),
    setActiveRestaurant: set('activeRestaurant'),
    setActiveItemDetails: set('activeItemDetails'),
    setServiceAble: set('serviceAble'),
    setUserProfile: set('userProfile'),
    setProfileAwaited: set('isProfileAwaited'),
    setStaticUrl: set('staticUrl'),
    setOfferAppliedData: set('offerAppliedData'),
    setPreOrderDate: set('selectePreOrderDate'),
    initPaymentEventData: set('initPaymentEventData'),
    setMenuItems: set('menuItems'),
    setAutoChangedOutlet: set('autoChangedOutlet'),
    setFavOnboarding: set('favOnboarding'),
    setRefreshCart: set('refreshCart'),
    setMenuAttributes: set('menuAttributes'),
    setUnreadNotificationCount: set('unreadNotificationCount'),
    markUnderWay(state, { payload }: PayloadAction<PressMarks>) {
      for (const [key, by] of Object.entries(payload)) {
        const { requests, ahead } = state.underWay[key] ?? { requests: 0, ahead: 0 };
        state.underWay[key] = { requests: requests + 1, ahead: ahead + by };
      }
    },
    endUnderWay(state, { payload }: PayloadAction<PressMarks>) {
      for (const [key, by] of Object.entries(payload)) {
        const mark = state.underWay[key];
        if (!mark) continue;
        if (mark.requests === 1) delete state.underWay[key];
        else state.underWay[key] = { requests: mark.requests - 1, ahead: mark.ahead - by };
      }
    },
    resetReduxAfterPayment: (state) => ({ ...state, ...noOrder }),
    /** Back to an order as it once was. No press of that time is still under way. */
    resetOrderTo(state, { payload: earlier }: PayloadAction<CartState>) {
      const order = Object.keys(noOrder).map((key) => [key, earlier[key as keyof OrderState]]);
      const { orderingType } = earlier;
      return { ...state, ...Object.fromEntries(order), orderingType, underWay: {} };
    },
  },
  extraReducers: (builder) =>
    builder.addCase(
      sessionEnded,
      ({ forceLogin, orderingType, staticUrl, favOnboarding }, { payload: end }) => ({
        ...initialState,
        orderingType,
        staticUrl,
        favOnboarding,
        forceLogin: end === 'logout' || forceLogin,
      }),
    ),
});

export const {
  setForceLogin,
  setCart,
  setFilter,
  setActiveMerchant,
  setOrderingType,
  setCartId,
  setAddressList,
  setCartRedirection,
  setActiveRestaurant,
  setActiveItemDetails,
  setServiceAble,
  setUserProfile,
  setProfileAwaited,
  setStaticUrl,
  setOfferAppliedData,
  setPreOrderDate,
  initPaymentEventData,
  setMenuItems,
  setAutoChangedOutlet,
  setFavOnboarding,
  setRefreshCart,
  setMenuAttributes,
  setUnreadNotificationCount,
  markUnderWay,
  endUnderWay,
  resetReduxAfterPayment,
  resetOrderTo,
} = cartSlice.actions;
