import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import {
  getRequestCall,
  requestCall,
  requestCallPut,
  type RequestOptions,
} from '@/core/net/requests';
import type { OrderingType, ServiceabilityResult, UserAddress } from '@/core/store/types';

import type {
  AddedAddress,
  AddressFields,
  GeocodedPlace,
  PlaceLocation,
  PlacePrediction,
  PlacePredictions,
  Point,
} from './types';

/** Positions come as numbers or as text. */
const withNumbers = (address: UserAddress): UserAddress => ({
  ...address,
  lat: Number(address.lat),
  lon: Number(address.lon),
});

// Saved addresses

/**
 * With a restaurant each address tells how long a delivery takes. The token is for an account that
 * is not signed in yet. Null when the list could not be had.
 */
export async function fetchSavedAddresses({
  merchantId,
  token,
}: { merchantId?: number; token?: string } = {}): Promise<UserAddress[] | null> {
  const { data } = await getRequestCall<UserAddress[]>(
    apiEndpoints.ADDRESS_LIST,
    { merchant_id: merchantId },
    'v1/',
    token ? { headers: { Authorization: token } } : {},
  );
  return Array.isArray(data) ? data.map(withNumbers) : null;
}

/** The saved address at this point, or null when none is near. */
export async function fetchNearestSavedAddress({ lat, lon }: Point): Promise<UserAddress | null> {
  const { data } = await getRequestCall<UserAddress>(apiEndpoints.NEAREST_SAVED_ADDRESS, {
    lat,
    lon,
  });
  return data?.id ? withNumbers(data) : null;
}

/** The new address as the backend keeps it, or null when it didn't take it. */
export async function addAddress(fields: AddressFields): Promise<UserAddress | null> {
  const { data } = await requestCall<AddedAddress>(apiEndpoints.ADD_ADDRESS, fields);
  return data?.address ? withNumbers(data.address) : null;
}

/** Whether the backend took the change. */
export async function changeAddress(id: number, fields: AddressFields): Promise<boolean> {
  const { status } = await requestCallPut(pathTo(apiEndpoints.ADD_ADDRESS, id), fields);
  return status;
}

// Places

/** What stands at a point, or null when nobody can tell. */
export async function reverseGeocode(
  { lat, lon }: Point,
  options?: RequestOptions,
): Promise<GeocodedPlace | null> {
  const { data } = await getRequestCall<GeocodedPlace>(
    apiEndpoints.REVERSE_GEOCODING,
    { lat, lon },
    'v1/',
    options,
  );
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
  const { data, message } = await getRequestCall<PlacePredictions>(
    apiEndpoints.AUTOCOMPLETEPLACE,
    { input, session_token: sessionToken },
    'v1/',
    options,
  );
  if (!data) return { predictions: [], sessionToken, failure: message && message.message };
  // The token of a reply without any place isn't worth keeping.
  return data.predictions?.length
    ? { predictions: data.predictions, sessionToken: data.session_token }
    : { predictions: [], sessionToken };
}

/** Where a suggested place lies, or null when that can't be told. */
export async function fetchPlace(
  placeId: string,
  sessionToken: string | null,
): Promise<PlaceLocation | null> {
  const { data } = await getRequestCall<PlaceLocation>(
    pathTo(apiEndpoints.AUTOCOMPLETEPLACE, placeId),
    { session_token: sessionToken },
  );
  return data?.lat && data.lon ? data : null;
}

// Who delivers there

interface FirstPage {
  merchants?: unknown[];
  zero_state_message?: { type: string } | null;
}

/** Whether restaurants deliver to a point. Without an answer they don't. */
export const isServed = async (point: Point): Promise<boolean> =>
  (await askWhetherServed(point)) === true;

/** The same, or null when no answer came. */
export async function askWhetherServed({ lat, lon }: Point): Promise<boolean | null> {
  const { data } = await getRequestCall<FirstPage>(apiEndpoints.GET_LISTING, {
    lat,
    lon,
    page_no: 1,
    order_type: 'delivery',
  });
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
  const { data } = await getRequestCall<ServiceabilityResult>(
    apiEndpoints.CHECK_SERVICEABILITY,
    {
      merchant_id: merchantId,
      order_type: orderType,
      setup_location: isSettingUp,
      lat: point.lat,
      lon: point.lon,
    },
    'v1/',
    options,
  );
  return data;
}
