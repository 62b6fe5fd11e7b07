import { expectMarks } from '@/core/marks/marks';
import { apiEndpoints, type EndpointPath } from '@/core/net/endpoints';
import { listOf, needed, record } from '@/core/net/records';
import { getRequestCall, type QueryParams } from '@/core/net/requests';
import type { ReadResult } from '@/core/net/results';
import { globalSession } from '@/core/session/globalSession';
import type { OrderingType } from '@/core/store/types';
import {
  isMerchant,
  readListingPage,
  readMerchant,
  type ListingMerchant,
  type ListingPage,
} from '@/listings/merchantTypes';

import { readBanner, type HomeBanner } from './banners/banner';
import { readSortsAndFilters, type SortsAndFilters } from './filters/filterTypes';
import { merchantMarks } from './merchantMarks';

/** A page of the restaurants around the active location. `query` adds filters, sort and slot. */
export async function fetchListing(
  query: QueryParams & { page_no: number },
  signal?: AbortSignal,
): Promise<ReadResult<ListingPage>> {
  const { latitude: lat, longitude: lon } = globalSession;
  const keep = expectMarks();
  const result = await getRequestCall(
    apiEndpoints.GET_LISTING,
    { lat, lon, order_type: 'delivery', ...query },
    'v1/',
    { read: readListingPage, signal },
  );
  if (result.data) keep({ restaurants: merchantMarks(result.data.merchants.filter(isMerchant)) });
  return result;
}

/** What the lists of restaurants can be sorted and narrowed by; null when that isn't known. */
export async function fetchSortsAndFilters(signal?: AbortSignal): Promise<SortsAndFilters | null> {
  const { data } = await getRequestCall(apiEndpoints.GET_HOME_FILTER, {}, 'v1/', {
    read: readSortsAndFilters,
    signal,
  });
  return data;
}

/** The banners for the active location; null when they can't be had. */
export async function fetchBanners(signal: AbortSignal): Promise<HomeBanner[] | null> {
  const { latitude: lat, longitude: lon } = globalSession;
  const { data } = await getRequestCall(apiEndpoints.GET_HOMEBANNER, { lat, lon }, 'v1/', {
    read: listOf(readBanner),
    signal,
  });
  return data;
}

/** A list of restaurants that the backend picks for the active location; null when it can't be had. */
export async function fetchPicked(
  path: EndpointPath,
  query: QueryParams & { order_type: OrderingType },
  signal: AbortSignal,
): Promise<ListingMerchant[] | null> {
  const { latitude: lat, longitude: lon } = globalSession;
  const keep = expectMarks();
  const { data } = await getRequestCall(path, { lat, lon, ...query }, 'v1/', {
    read: readPicked,
    signal,
  });
  if (!data) return null;
  keep({ restaurants: merchantMarks(data.merchants) });
  return data.merchants;
}

const readPicked = record({ merchants: needed(listOf(readMerchant)) });
