import type { ScreenTable } from '@/core/navigation/screens';
import type { UserAddress } from '@/core/store/types';
import { withForms } from '@/platform/forms/forms';
import { lazyScreen } from '@/ui/frame/lazyScreen';

import type { MapCoordinates } from './types';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    LocationOnBoard: { isNewUser?: boolean } | undefined;
    SearchAddressMain: { changingAddress?: boolean; changingAddressMain?: boolean } | undefined;
    SearchAddress: { changingAddress?: boolean; changingAddressMain?: boolean } | undefined;
    SearchAddressForUpdate: { isForNewAddress?: boolean; coordinates?: MapCoordinates } | undefined;
    /** The map opens on the given point, or else where the device is. */
    AddAddressMain: { coordinates?: MapCoordinates } | undefined;
    /** `fromMapView`: the search lay over a map, to which the pin returns. */
    AddAddressMap: { coordinates?: MapCoordinates; fromMapView?: boolean } | undefined;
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
  LocationOnBoard: lazyScreen(() => import('./LocationOnBoardScreen')),
  SearchAddressMain: lazyScreen(() => import('./SearchAddressScreen')),
  SearchAddress: lazyScreen(() => import('./SearchAddressScreen')),
  SearchAddressForUpdate: lazyScreen(() => import('./SearchAddressForUpdateScreen')),
  AddAddressMain: lazyScreen(() => import('./MapPinScreen')),
  AddAddressMap: lazyScreen(() => import('./MapPinScreen')),
  AddAddress: lazyScreen(() => withForms(import('./AddAddressScreen'))),
  AddressOnMapForUpdate: lazyScreen(() => import('./MapPinForUpdateScreen')),
  SavedAddresses: lazyScreen(() => import('./SavedAddressesScreen')),
  EditAddress: lazyScreen(() => withForms(import('./EditAddressScreen'))),
  LocationUpdateModal: lazyScreen(() => import('./LocationUpdateScreen')),
} satisfies ScreenTable;
