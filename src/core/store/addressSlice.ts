import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { sessionEnded } from './sessionEnded';
import { settersOf } from './settersOf';
import type { ActiveLocation, UserAddress } from './types';

export interface AddressState {
  locationEnable: boolean;
  /** The active location, where it is a saved address. Nothing reads it. */
  selectedAddress: UserAddress[];
  /** Nothing uses it. */
  savedLocation: ActiveLocation[];
  savedAddressList: UserAddress[];
  /** Those of the saved addresses that the cart's outlet can serve. */
  serviceableAddressList: UserAddress[];
  /** Grows whenever the active location changes. Lists hold it in their query and so start anew. */
  placeChanges: number;
  /** One place, or none. */
  activeLocation: ActiveLocation[];
  persistedLocation: Partial<ActiveLocation>;
  addressInEditMode: Partial<UserAddress>;
  /** Nothing uses these three. */
  userMovedToSetting: boolean;
  userMovedToSettingSearch: boolean;
  enablePopupShowed: boolean;
  locationAttemptFailed: boolean;
  isLocationConfirmedByUser: boolean;
}

const initialState: AddressState = {
  locationEnable: false,
  selectedAddress: [],
  savedLocation: [],
  savedAddressList: [],
  serviceableAddressList: [],
  placeChanges: 0,
  activeLocation: [],
  persistedLocation: {},
  addressInEditMode: {},
  userMovedToSetting: false,
  userMovedToSettingSearch: false,
  enablePopupShowed: false,
  locationAttemptFailed: false,
  isLocationConfirmedByUser: false,
};

const set = settersOf<AddressState>();

export const addressSlice = createSlice({
  name: 'message',
  initialState,
  reducers: {
    setLocationEnable: set('locationEnable'),
    setSelectedAddress: set('selectedAddress'),
    setSavedLocation: set('savedLocation'),
    setSavedAddressList: set('savedAddressList'),
    setServiceableAddressList: set('serviceableAddressList'),
    setActiveLocation(state, { payload }: PayloadAction<ActiveLocation[]>) {
      state.placeChanges += 1;
      state.activeLocation = payload;
    },
    /** Corrects the active location without making the listings reload. */
    setActiveLocationObj: set('activeLocation'),
    setPersistedLocation: set('persistedLocation'),
    setAddressInEditMode: set('addressInEditMode'),
    setUserMovedToSetting: set('userMovedToSetting'),
    setUserMovedToSettingSearch: set('userMovedToSettingSearch'),
    setEnablePopupShowed: set('enablePopupShowed'),
    setLocationAttemptFailed: set('locationAttemptFailed'),
    setIsLocationConfirmedByUser: set('isLocationConfirmedByUser'),
  },
  extraReducers: (builder) =>
    builder.addCase(sessionEnded, ({ locationAttemptFailed, placeChanges }) => ({
      ...initialState,
      locationAttemptFailed,
      placeChanges,
    })),
});

export const {
  setLocationEnable,
  setSelectedAddress,
  setSavedLocation,
  setSavedAddressList,
  setServiceableAddressList,
  setActiveLocation,
  setActiveLocationObj,
  setPersistedLocation,
  setAddressInEditMode,
  setUserMovedToSetting,
  setUserMovedToSettingSearch,
  setEnablePopupShowed,
  setLocationAttemptFailed,
  setIsLocationConfirmedByUser,
} = addressSlice.actions;
