/*
 * Sends the requests that read a menu and what surrounds it: sibling outlets, the previous order,
 * and the days and slots for ordering ahead. Each call names an endpoint and hands over a reader
 * for the reply and a signal to cancel by. Only fetchMenu passes on the whole result; the others
 * give out its data alone, so their callers can't learn why there is none.
 */
import { apiEndpoints } from '@/core/net/endpoints';
import { listOf } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import type { ReadResult } from '@/core/net/results';
import { activePoint } from '@/core/session/activePoint';
import type { Id, OrderingType } from '@/core/store/types';

import { readMenu, type RestaurantMenu } from './menuTypes';
import {
  readPreOrderDay,
  readPreOrderSlot,
  readPreviousOrder,
  readSiblingOutlet,
  readSlotOfDay,
  type PreOrderDay,
  type PreOrderSlot,
  type PreviousOrder,
  type SiblingOutlet,
} from './outletTypes';

export interface MenuQuery {
  merchant_id: Id;
  ordering_type: OrderingType;
  /**
   * Either true or left out; the type doesn't allow false.
   */
  show_favourite_offer?: true;
  search_query?: string;
  search_pos_item_id?: Id;
  cart_id?: Id | null;
  pre_order_date?: string;
  pre_order_time?: string;
}

/**
 * The spread passes a copy, so the caller's query object stays its own. The signal may be missing
 * here, unlike in the functions below.
 */
export const fetchMenu = (
  query: MenuQuery,
  signal?: AbortSignal,
): Promise<ReadResult<RestaurantMenu>> =>
  getRequestCall(apiEndpoints.GET_RESTAURANT_MENU, { ...query }, 'v1/', { read: readMenu, signal });

/** The other outlets of the restaurant; null when they can't be had, here and below. */
export async function fetchSiblings(
  merchantId: Id,
  mode: OrderingType,
  signal: AbortSignal,
): Promise<SiblingOutlet[] | null> {
  // The point is asked for anew at each request and spread last, so its fields would win over
  // others of the same name.
  const { data } = await getRequestCall(
    apiEndpoints.GET_SIBLING_OUTLET,
    { id: merchantId, order_type: mode, ...activePoint() },
    'v1/',
    { read: listOf(readSiblingOutlet), signal },
  );
  return data;
}

/** What the person had here last. */
export async function fetchPreviousOrder(
  merchantId: Id,
  signal: AbortSignal,
): Promise<PreviousOrder | null> {
  const { data } = await getRequestCall(
    apiEndpoints.PREVIOUS_ORDER,
    { merchant_id: merchantId },
    'v1/',
    { read: readPreviousOrder, signal },
  );
  return data;
}

/** The days for which the outlet takes orders. */
export async function fetchPreOrderDays(
  merchantId: Id,
  mode: OrderingType,
  signal: AbortSignal,
): Promise<PreOrderDay[] | null> {
  const { data } = await getRequestCall(
    apiEndpoints.GET_PREORDER_DATES,
    { merchant_id: merchantId, ordering_type: mode },
    'v1/',
    { read: listOf(readPreOrderDay), signal },
  );
  return data;
}

/**
 * Covers one day at a time, sent as `date` just as it was given.
 */
export async function fetchPreOrderSlots(
  merchantId: Id,
  mode: OrderingType,
  day: string,
  signal: AbortSignal,
): Promise<PreOrderSlot[] | null> {
  const { data } = await getRequestCall(
    apiEndpoints.GET_PREORDER_TIMES,
    { merchant_id: merchantId, ordering_type: mode, date: day },
    'v1/',
    { read: listOf(readPreOrderSlot), signal },
  );
  return data;
}

/**
 * These fields are spread into the request as they stand, so their names are the parameter names
 * and renaming one changes what is sent.
 */
interface Wish {
  /** "14 March" */
  order_day: string;
  /** "19:30" */
  start_time: string;
  end_time: string;
}

/** The slot of the outlet that suits a time chosen elsewhere. */
export async function fetchSlotFor(
  merchantId: Id,
  mode: OrderingType,
  wish: Wish,
  signal: AbortSignal,
): Promise<{ day: string; slot: PreOrderSlot } | null> {
  const { data } = await getRequestCall(
    apiEndpoints.PREORDER_TIME_FOR_DAY,
    { merchant_id: merchantId, ordering_type: mode, ...wish },
    'v1/',
    { read: readSlotOfDay, signal },
  );
  // A slot is of use only with its day: if either is missing, or the day is an empty string, the
  // result is null.
  return data?.slot && data.order_day ? { day: data.order_day, slot: data.slot } : null;
}
