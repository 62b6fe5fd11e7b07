import type { MerchantDetail } from '@/cart/outletTypes';
import type { ChosenSlot } from '@/cart/wishes';
import { isFlagOn } from '@/core/analytics/flagClient';
import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { activePoint } from '@/core/session/activePoint';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import { setServiceableAddressList } from '@/core/store/addressSlice';
import { setAutoChangedOutlet, setServiceAble } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { OrderingType } from '@/core/store/types';
import { formatDate } from '@/core/util/dates';
import { checkServiceability } from '@/location/api';
import { findAddressesFor } from '@/location/savedAddresses';
import { keyValueStore } from '@/platform/keyValueStore';

import { fetchPreOrderSlots, fetchSiblings, fetchSlotFor } from './api';
import type { SiblingOutlet } from './outletTypes';
import { hasBetterOutlet, usableOutlets } from './siblings';

/** What the menu finds out beside its dishes. `signal` ends it once the outlet or the mode is left. */
export interface At {
  merchantId: number;
  mode: OrderingType;
  signal: AbortSignal;
}

/** The outlets that could take the order; null when that isn't known. */
export async function findBetterOutlets({
  merchantId,
  mode,
  signal,
}: At): Promise<{ usable: SiblingOutlet[]; isBetter: boolean } | null> {
  const siblings = await fetchSiblings(merchantId, mode, signal);
  if (!siblings || signal.aborted) return null;
  const usable = usableOutlets(siblings, mode);
  const isBetter = hasBetterOutlet(siblings, mode, merchantId);
  if (isBetter) void findAddresses({ merchantId, signal });
  return { usable, isBetter };
}

/** The saved addresses, as this outlet serves them: the suggestion of another outlet offers them. */
async function findAddresses({ merchantId, signal }: Omit<At, 'mode'>): Promise<void> {
  const addresses = (await isUserSessionActive()) ? await findAddressesFor(merchantId) : [];
  if (addresses && !signal.aborted) store.dispatch(setServiceableAddressList(addresses));
}

const HOME_TIME = 'DD/MM/YYYY HH:mm';

/** The outlet's slot for the time that Home is narrowed to: null for none, undefined when nobody asked for one. */
export async function findSlotOfHome(
  { merchantId, mode, signal }: At,
  /** What the list was for that led here. */
  listMode: OrderingType = mode,
): Promise<ChosenSlot | null | undefined> {
  const filter = store.getState().filterReducer.preOrderFilter;
  if (!filter) return undefined;
  const write = (time: string, outputFormat: string) =>
    formatDate({ date: time.replace('+530', ' '), inputFormat: HOME_TIME, outputFormat });
  const found = await fetchSlotFor(
    merchantId,
    listMode,
    {
      order_day: write(filter.pre_order_start_time, 'DD MMMM'),
      start_time: write(filter.pre_order_start_time, 'HH:mm'),
      end_time: write(filter.pre_order_end_time, 'HH:mm'),
    },
    signal,
  );
  return (
    found && {
      strDate: formatDate({ date: found.day, outputFormat: 'MMMM DD (dddd)' }),
      strTime: found.slot,
    }
  );
}

/** Whether the outlet no longer offers a slot that was chosen before. */
export async function isSlotGone(
  { merchantId, mode, signal }: At,
  slot: ChosenSlot,
): Promise<boolean> {
  const slots = await fetchPreOrderSlots(merchantId, mode, slot.strDate, signal);
  return slots !== null && !slots.some(({ id, name }) => [id, name].includes(slot.strTime.id));
}

const TOUR_KEY = 'servicibility_coachmark_showed';

/**
 * Whether the outlet serves the active place. Resolves to another outlet that does, to "explain" the
 * first time that nobody delivers, and to "unknown" without an answer.
 */
export async function checkOutlet(
  { merchantId, mode, signal }: At,
  restaurant: MerchantDetail | undefined,
  /** Outlets that didn't serve the place either: nobody is sent back and forth. */
  unable: ReadonlySet<number>,
): Promise<number | 'explain' | 'unknown' | null> {
  const answer = await checkServiceability(
    {
      merchantId,
      orderType: mode,
      point: activePoint(),
      isSettingUp: false,
    },
    { signal },
  );
  if (signal.aborted) return null;
  if (!answer) return 'unknown';

  const { is_serviceable: isServed, nearest_serviceable_outlet: nearest } = answer;
  if (!isServed && nearest && nearest !== merchantId && !unable.has(nearest)) {
    store.dispatch(setAutoChangedOutlet({ merchant_id: nearest, new_cart: false }));
    return nearest;
  }
  store.dispatch(setServiceAble(answer));
  const mayExplain =
    isServed === false &&
    restaurant?.on_demand &&
    isFlagOn(FEATURE_FLAG_KEY.serviceability_coachmark);
  if (!mayExplain || (await keyValueStore.get(TOUR_KEY).catch(() => 'unknown'))) return null;
  await keyValueStore.set(TOUR_KEY, 'showed').catch(() => undefined);
  return 'explain';
}
