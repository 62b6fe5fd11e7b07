import type { ScreenTable } from '@/core/navigation/screens';
import type { UserAddress } from '@/core/store/types';
import { withForms } from '@/platform/forms/forms';
import { lazyScreen } from '@/ui/frame/lazyScreen';

import type { MapCoordinates } from './types';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    LocationOnBoard: { isNewUser?: boolean } | undefined;
    /** Nothing reads `changingAddress` and `changingAddressMain`, here and below. */
    SearchAddressMain: { changingAddress?: boolean; changingAddressMain?: boolean } | undefined;
    /** `isForCart`: for a new address that the open cart is to be delivered to. */
    SearchAddress:
      { changingAddress?: boolean; changingAddressMain?: boolean; isForCart?: boolean } | undefined;
    SearchAddressForUpdate: { isForNewAddress?: boolean; coordinates?: MapCoordinates } | undefined;
    /** The map opens on the given point, or else where the device is. */
    AddAddressMain: { coordinates?: MapCoordinates } | undefined;
    /** `fromMapView`: the search lay over a map, to which the pin returns. */
    AddAddressMap:
      { coordinates?: MapCoordinates; fromMapView?: boolean; isForCart?: boolean } | undefined;
    AddressOnMapForUpdate: { coordinates?: MapCoordinates; isForNewAddress?: boolean } | undefined;
    AddAddress: undefined;
    SavedAddresses: undefined;
    /** Without an `id` it is a new address. */
    EditAddress: Partial<UserAddress>;
    /** Lies over the restaurants until the person has said where to deliver. */
    LocationUpdateModal: undefined;
  }
}

export const locationScreens = {
  LocationOnBoard: lazyScreen(() => import('./detection/LocationOnBoardScreen')),
  SearchAddressMain: lazyScreen(() => import('./placeSearch/SearchAddressScreen')),
  SearchAddress: lazyScreen(() => import('./placeSearch/SearchAddressScreen')),
  SearchAddressForUpdate: lazyScreen(() => import('./placeSearch/SearchAddressForUpdateScreen')),
  AddAddressMain: lazyScreen(() => import('./mapPin/MapPinScreen')),
  AddAddressMap: lazyScreen(() => import('./mapPin/MapPinScreen')),
  AddAddress: lazyScreen(() => withForms(import('./addressForm/AddAddressScreen'))),
  AddressOnMapForUpdate: lazyScreen(() => import('./mapPin/MapPinForUpdateScreen')),
  SavedAddresses: lazyScreen(() => import('./saved/SavedAddressesScreen')),
  EditAddress: lazyScreen(() => withForms(import('./addressForm/EditAddressScreen'))),
  LocationUpdateModal: lazyScreen(() => import('./detection/LocationUpdateScreen'), 'transparent'),
} satisfies ScreenTable;
