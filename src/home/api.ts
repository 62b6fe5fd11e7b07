import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall, requestCall } from '@/core/net/requests';
import { globalSession } from '@/core/session/globalSession';
import type { Id, OrderingType, StaticUrls } from '@/core/store/types';
import { platformName } from '@/platform/device';

import type { MerchantCategory, SlotDay } from './types';

/** The categories around the active location, or null when they can't be had. */
export async function fetchCategories(
  orderType: OrderingType,
  signal: AbortSignal,
): Promise<MerchantCategory[] | null> {
  const { latitude: lat, longitude: lon } = globalSession;
  const { data } = await getRequestCall<MerchantCategory[]>(
    apiEndpoints.GET_CATEGORY,
    { lat, lon, order_type: orderType },
    'v1/',
    { signal },
  );
  return Array.isArray(data) ? data : null;
}

/** The days and times that an order can be scheduled for; none when they can't be had. */
export async function fetchSlotDays(signal: AbortSignal): Promise<SlotDay[]> {
  const { data } = await getRequestCall<SlotDay[]>(apiEndpoints.GET_DATE_TIME_SLOT, {}, 'v1/', {
    signal,
  });
  return Array.isArray(data)
    ? data.map((day) => ({ ...day, time_slots: day.time_slots ?? [] }))
    : [];
}

export async function fetchStaticUrls(): Promise<StaticUrls | null> {
  return (await getRequestCall<StaticUrls>(apiEndpoints.STATIC_URL)).data;
}

/** Null when it isn't known; 0 is an answer. */
export async function fetchUnreadNotifications(userId: Id): Promise<number | null> {
  const { data } = await getRequestCall<number | string>(apiEndpoints.NOTIFICATION_UNREAD_COUNT, {
    user_id: userId,
  });
  const count = data == null ? NaN : Number(data);
  return Number.isNaN(count) ? null : count;
}

/** Where the backend sends push messages to; nowhere with an empty token. */
export async function sendPushToken(token: string): Promise<void> {
  await requestCall(apiEndpoints.UPDATE_TOKEN, {
    notification_token: token,
    platform: platformName,
  });
}
