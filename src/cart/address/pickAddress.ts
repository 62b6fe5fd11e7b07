import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setAutoChangedOutlet } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { ServiceabilityResult, UserAddress } from '@/core/store/types';
import { changeActiveLocation } from '@/location/activeLocation';
import { checkServiceability } from '@/location/api';

/** What becomes of a saved address that the person wants the cart delivered to. */
export type AddressPick = ServedPick | { outcome: 'unserved'; message: string | undefined };

export type ServedPick =
  | { outcome: 'served' }
  /** Another outlet of the restaurant goes there. */
  | { outcome: 'moved'; outlet: number };

function announce(address: UserAddress, { distance }: ServiceabilityResult): void {
  void combinedEvents('select_address', {
    Address_ID: address.id,
    Address_type: address.address_type,
    Pincode: address.pincode,
    Locality: address.delivery_area,
    Full_address: address.delivery_area,
    Address_name: address.address_name,
    Selection_type: 'Manual',
    Cart_ID: store.getState().cartReducer.cartId,
    Latitude: address.lat,
    Longitude: address.lon,
    Restaurant_distance: distance,
  });
}

/**
 * Asks whether the cart's outlet serves an address, and makes the app order for it if any outlet
 * does. Null without an answer, or when the answer is no longer wanted.
 */
export async function pickAddress(
  address: UserAddress,
  signal: AbortSignal,
): Promise<AddressPick | null> {
  const { activeMerchant, orderingType } = store.getState().cartReducer;
  const answer = await checkServiceability(
    { merchantId: activeMerchant, orderType: orderingType, point: address, isSettingUp: true },
    { signal },
  );
  if (!answer || signal.aborted) return null;
  const { is_serviceable: isServed, nearest_serviceable_outlet: outlet, message } = answer;
  if (!isServed && outlet === undefined) return { outcome: 'unserved', message };

  announce(address, answer);
  changeActiveLocation(address, 'delivery', { serviceable: true });
  if (isServed || outlet === undefined) return { outcome: 'served' };
  store.dispatch(setAutoChangedOutlet({ merchant_id: outlet, new_cart: true }));
  return { outcome: 'moved', outlet };
}
