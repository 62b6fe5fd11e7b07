import { createSlice } from '@reduxjs/toolkit';

import type { PurchaseEventData, SelectedPaymentMethod } from './paymentTypes';
import { settersOf } from './setField';
import type {
  AutoChangedOutlet,
  CartInfo,
  FavOnboarding,
  MenuItem,
  MerchantDetail,
  OrderingType,
  PreOrderSelection,
  RestaurantMenu,
  ServiceabilityResult,
  StaticUrls,
  UserProfile,
} from './types';

/** What belongs to one order: gone once it is paid. */
interface OrderState {
  /** The open cart as its last reply had it. */
  cart: Partial<CartInfo>;
  filter: unknown[];
  /** The outlet whose menu or cart is open; 0 for none. */
  activeMerchant: number;
  cartId: number | null;
  addressList: unknown[];
  /** A guest opened the cart and is signing in: the menu opens the cart afterwards. */
  cartRedirection: boolean;
  activeRestaurant: Partial<MerchantDetail>;
  /** The item whose options are being chosen. */
  activeItemDetails: Partial<MenuItem>;
  serviceAble: ServiceabilityResult | null;
  /** The reply to the offer applied last. */
  offerAppliedData: Record<string, unknown> | null;
  selectePreOrderDate: PreOrderSelection | null;
  menuItems: Partial<RestaurantMenu>;
  /** An outlet change that the menu still has to tell the user about. */
  autoChangedOutlet: AutoChangedOutlet | null;
  unreadNotificationCount: number;
}

export interface CartState extends OrderState {
  forceLogin: boolean;
  orderingType: OrderingType;
  userProfile: UserProfile | null;
  staticUrl: Partial<StaticUrls>;
  quickPayment: SelectedPaymentMethod | null;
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
  unreadNotificationCount: 0,
};

const initialState: CartState = {
  ...noOrder,
  forceLogin: false,
  orderingType: 'delivery',
  userProfile: null,
  staticUrl: {},
  quickPayment: null,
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
    setStaticUrl: set('staticUrl'),
    setOfferAppliedData: set('offerAppliedData'),
    setPreOrderDate: set('selectePreOrderDate'),
    setQuickPayment: set('quickPayment'),
    initPaymentEventData: set('initPaymentEventData'),
    setMenuItems: set('menuItems'),
    setAutoChangedOutlet: set('autoChangedOutlet'),
    setFavOnboarding: set('favOnboarding'),
    setRefreshCart: set('refreshCart'),
    setMenuAttributes: set('menuAttributes'),
    setUnreadNotificationCount: set('unreadNotificationCount'),
    resetReduxAfterPayment: (state) => ({ ...state, ...noOrder }),
  },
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
  setStaticUrl,
  setOfferAppliedData,
  setPreOrderDate,
  setQuickPayment,
  initPaymentEventData,
  setMenuItems,
  setAutoChangedOutlet,
  setFavOnboarding,
  setRefreshCart,
  setMenuAttributes,
  setUnreadNotificationCount,
  resetReduxAfterPayment,
} = cartSlice.actions;
