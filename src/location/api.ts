import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { anyRecord, listOf, record, text } from '@/core/net/records';
import {
  deleteRequestCall,
  getRequestCall,
  requestCall,
  requestCallPut,
  type RequestOptions,
} from '@/core/net/requests';
import { isPersonAway } from '@/core/session/person';
import {
  readServiceability,
  readUserAddress,
  type OrderingType,
  type ServiceabilityResult,
  type UserAddress,
} from '@/core/store/types';

import {
  readAddedAddress,
  readGeocodedPlace,
  readPlaceLocation,
  readPredictions,
  type AddressFields,
  type GeocodedPlace,
  type PlaceLocation,
  type PlacePrediction,
  type Point,
} from './types';

// Saved addresses

/**
 * With a restaurant each address tells how long a delivery takes. The token is for an account that
 * is not signed in yet. Null when the list could not be had: whose token was refused has none as a guest.
 */
export async function fetchSavedAddresses({
  merchantId,
  token,
}: { merchantId?: number; token?: string } = {}): Promise<UserAddress[] | null> {
  const isForGuest = !token && isPersonAway();
  const { data } = await getRequestCall(
    apiEndpoints.ADDRESS_LIST,
    { merchant_id: merchantId },
    'v1/',
    { read: listOf(readUserAddress), headers: token ? { Authorization: token } : {} },
  );
  return isForGuest ? null : data;
}

/** The saved address at this point, or null when none is near. */
export async function fetchNearestSavedAddress({ lat, lon }: Point): Promise<UserAddress | null> {
  const { data } = await getRequestCall(apiEndpoints.NEAREST_SAVED_ADDRESS, { lat, lon }, 'v1/', {
    read: readUserAddress,
  });
  return data;
}

/** The new address as the backend keeps it, or null when it didn't take it. */
export async function addAddress(fields: AddressFields): Promise<UserAddress | null> {
  const { data } = await requestCall(apiEndpoints.ADD_ADDRESS, fields, 'v1/', {
    read: readAddedAddress,
  });
  return data && data.address;
}

/** Whether the backend took the change. */
export async function changeAddress(id: number, fields: AddressFields): Promise<boolean> {
  const { status } = await requestCallPut(pathTo(apiEndpoints.ADD_ADDRESS, id), fields);
  return status;
}

/** Whether it is gone, be it by another device. A guest can't tell. */
export async function deleteAddress(id: number): Promise<boolean> {
  if (isPersonAway()) return false;
  const { status, message } = await deleteRequestCall(pathTo(apiEndpoints.ADDRESS_LIST, id));
  return status || message.status === 404;
}

// Places

/** What stands at a point, or null when nobody can tell. */
export async function reverseGeocode(
  { lat, lon }: Point,
  options?: RequestOptions,
): Promise<GeocodedPlace | null> {
  const { data } = await getRequestCall(apiEndpoints.REVERSE_GEOCODING, { lat, lon }, 'v1/', {
    ...options,
    read: readGeocodedPlace,
  });
  return data;
}

interface Suggestions {
  predictions: PlacePrediction[];
  /** Goes along with the next requests of this search. */
  sessionToken: string | null;
  /** Why the search failed, in words for the person. */
  failure?: string;
}

/** Places that fit what was typed so far. */
export async function suggestPlaces(
  input: string,
  sessionToken: string | null,
  options?: RequestOptions,
): Promise<Suggestions> {
  const { data, message } = await getRequestCall(
    apiEndpoints.AUTOCOMPLETEPLACE,
    { input, session_token: sessionToken },
    'v1/',
    { ...options, read: readPredictions },
  );
  if (!data) return { predictions: [], sessionToken, failure: message && message.message };
  // The token of a reply without any place isn't worth keeping.
  const { predictions, session_token: fresh = sessionToken } = data;
  return { predictions, sessionToken: predictions.length > 0 ? fresh : sessionToken };
}

/** Where a suggested place lies, or null when that can't be told. */
export async function fetchPlace(
  placeId: string,
  sessionToken: string | null,
): Promise<PlaceLocation | null> {
  const { data } = await getRequestCall(
    pathTo(apiEndpoints.AUTOCOMPLETEPLACE, placeId),
    { session_token: sessionToken },
    'v1/',
    { read: readPlaceLocation },
  );
  return data;
}

// Who delivers there

const readFirstPage = record({
  merchants: listOf(anyRecord),
  zero_state_message: record({ type: text }),
});

/** Whether restaurants deliver to a point. Without an answer they don't. */
export const isServed = async (point: Point): Promise<boolean> =>
  (await askWhetherServed(point)) === true;

/** Whether restaurants deliver to a point; null when no answer came. */
export async function askWhetherServed({ lat, lon }: Point): Promise<boolean | null> {
  const { data } = await getRequestCall(
    apiEndpoints.GET_LISTING,
    { lat, lon, page_no: 1, order_type: 'delivery' },
    'v1/',
    { read: readFirstPage },
  );
  if (!data) return null;
  // Closed for the night is served all the same.
  return !(
    data.merchants?.length === 0 && data.zero_state_message?.type === 'location_not_serviciable'
  );
}

interface OutletQuestion {
  merchantId: number;
  orderType: OrderingType;
  point: Point;
  /** The person is choosing where to deliver, rather than looking at a menu. */
  isSettingUp: boolean;
}

/** Whether one outlet serves a point, or null when no answer came. */
export async function checkServiceability(
  { merchantId, orderType, point, isSettingUp }: OutletQuestion,
  options?: RequestOptions,
): Promise<ServiceabilityResult | null> {
  const { data } = await getRequestCall(
    apiEndpoints.CHECK_SERVICEABILITY,
    {
      merchant_id: merchantId,
      order_type: orderType,
      setup_location: isSettingUp,
      lat: point.lat,
      lon: point.lon,
    },
    'v1/',
    { ...options, read: readServiceability },
  );
  return data;
}
