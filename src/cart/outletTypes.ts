import {
  flag,
  listOf,
  needed,
  number,
  oneOf,
  or,
  record,
  text,
  type Read,
} from '@/core/net/records';

type Outlet = Read<typeof readOutlet>;
export const readOutlet = record({
  id: needed(number),
  name: or(text, ''),
  chain_id: number,
  /** The part of the town, by which the outlets of a restaurant are told apart. */
  location: text,
  outlet_address: text,
  lat: number,
  lon: number,
  outlet_number: listOf(text),
  operational_hours: listOf(text),
  cuisines: listOf(text),
  /** "45 Mins" */
  delivery_time: text,
  /** "4.2 Kms" */
  delivery_distance: text,
  /** Rupees for two. */
  average_spend: number,
  /** The first is the one to begin with. */
  ordering_types: or(listOf(oneOf('delivery', 'take_away')), []),
  /** Takes orders for now. */
  on_demand: or(flag, false),
  /** Takes orders for later. */
  pre_order: or(flag, false),
  has_multiple_outlets: or(flag, false),
  minimum_order_value: record({ delivery: number, take_away: number }),
  /** Carries the lowest-price promise. */
  morsle_exclusive: flag,
  /** For the store of marks (`core/marks`), as the next: what is drawn reads them there. */
  is_saved: flag,
  is_been_to: flag,
  fssai_license_no: text,
  free_delivery_available: flag,
  free_delivery_min_order_value: number,
});

declare module '@/core/store/types' {
  interface MerchantDetail extends Outlet {}
}

export type { MerchantDetail } from '@/core/store/types';
