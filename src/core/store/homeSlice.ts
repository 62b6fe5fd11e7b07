import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { personForgotten, sessionEnded } from './sessionEnded';
import { settersOf } from './settersOf';
import type { PendingListSave, TrackedRestaurant } from './socialTypes';
import type {
  ActiveOrderBumperItem,
  DeepLinkTarget,
  MerchantCategory,
  NightNews,
  ReferralDetail,
} from './types';

export interface HomeState {
  /** Nothing uses these five. */
  filters: unknown[];
  cuisines: unknown[];
  banners: unknown[];
  categories: unknown[];
  restaurants: unknown[];
  /** The restaurant categories of the Home listing. */
  arrCategory: MerchantCategory[] | null;
  /** Every change makes the Home listing fetch the active orders again. */
  bottomBumper: boolean;
  /** An empty record while no offer is waiting to be shown. */
  referralDetail: Partial<ReferralDetail>;
  /** Active orders that the user dismissed from the strip. */
  bottomBumperItems: ActiveOrderBumperItem[];
  /** Flips when the selected tab is pressed again: the list in front scrolls to its top. */
  feedMoveToTop: boolean;
  deepLinking: DeepLinkTarget | null;
  installedApps: string[];
  isNewUser: boolean;
  viewedMerchantId: number | null;
  lateNightDeliveryDisabled: NightNews | null;
  beenToRestaurantAddInList: PendingListSave | null;
  restaurantAddedInBeenToList: TrackedRestaurant[];
  activePlaceForTrackRestaurant: string;
  plusTabPopupVisible: boolean;
}

const initialState: HomeState = {
  filters: [],
  cuisines: [],
  banners: [],
  categories: [],
  restaurants: [],
  arrCategory: null,
  bottomBumper: true,
  referralDetail: {},
  bottomBumperItems: [],
  feedMoveToTop: true,
  deepLinking: null,
  installedApps: [],
  isNewUser: false,
  viewedMerchantId: null,
  lateNightDeliveryDisabled: null,
  beenToRestaurantAddInList: null,
  restaurantAddedInBeenToList: [],
  activePlaceForTrackRestaurant: '',
  plusTabPopupVisible: false,
};

const set = settersOf<HomeState>();

export const homeSlice = createSlice({
  name: 'message',
  initialState,
  reducers: {
    setFilters: set('filters'),
    setCuisines: set('cuisines'),
    setBanners: set('banners'),
    setCategories: set('categories'),
    setRestaurants: set('restaurants'),
    setArrCategory: set('arrCategory'),
    setBottomBumper: set('bottomBumper'),
    setReferralDetail: set('referralDetail'),
    setFeedMoveToTop: set('feedMoveToTop'),
    setDeepLinking: set('deepLinking'),
    setInstalledApps: set('installedApps'),
    setNewUser: set('isNewUser'),
    setViewedMerchantId: set('viewedMerchantId'),
    setLateNightDeliveryDisabled: set('lateNightDeliveryDisabled'),
    setBeenToRestaurantAddInList: set('beenToRestaurantAddInList'),
    setRestaurantAddedInBeenToList: set('restaurantAddedInBeenToList'),
    setActivePlaceForTrackRestaurant: set('activePlaceForTrackRestaurant'),
    setPlusTabPopupVisible: set('plusTabPopupVisible'),
    /** Something was ordered, or a cart begun. */
    openOrdersChange(state) {
      state.bottomBumper = !state.bottomBumper;
    },
    closeBottomBumper(state, { payload }: PayloadAction<ActiveOrderBumperItem[]>) {
      state.bottomBumper = false;
      state.bottomBumperItems = payload;
    },
    /** Nothing uses it. */
    resetHomeScreen(state) {
      const { filters, cuisines, banners, categories, restaurants, arrCategory } = initialState;
      return { ...state, filters, cuisines, banners, categories, restaurants, arrCategory };
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(sessionEnded, (state, { payload: end }) => ({
        ...initialState,
        installedApps: state.installedApps,
        // Whoever signs in again on the screen where they are still wants to get there.
        ...(end === 'rejected' && {
          deepLinking: state.deepLinking,
          referralDetail: state.referralDetail,
          beenToRestaurantAddInList: state.beenToRestaurantAddInList,
        }),
        // A list in front would scroll to its top.
        feedMoveToTop: state.feedMoveToTop,
      }))
      // A list may be named in there.
      .addCase(personForgotten, (state) => {
        state.beenToRestaurantAddInList = null;
      }),
});

export const {
  setFilters,
  setCuisines,
  setBanners,
  setCategories,
  setRestaurants,
  setArrCategory,
  setBottomBumper,
  openOrdersChange,
  setReferralDetail,
  setFeedMoveToTop,
  setDeepLinking,
  setInstalledApps,
  setNewUser,
  setViewedMerchantId,
  setLateNightDeliveryDisabled,
  setBeenToRestaurantAddInList,
  setRestaurantAddedInBeenToList,
  setActivePlaceForTrackRestaurant,
  setPlusTabPopupVisible,
  closeBottomBumper,
  resetHomeScreen,
} = homeSlice.actions;
