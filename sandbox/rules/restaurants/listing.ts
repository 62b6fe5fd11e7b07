import type { OrderingType } from '@/core/store/types';
import type { AskReccoNudge, ListingPage } from '@/listings/merchantTypes';

import { clockText } from '../../clock';
import { roadKilometres } from '../../data/places';
import { restaurants } from '../../data/restaurants';
import { isOn, text, type Query } from '../../http/query';
import type { Sent } from '../../sent';
import { filterOf, orderOf, slotOf, type Candidate } from './filters';
import { deliversTo, PICKUP_WAY, toMerchant, type Merchant, type View } from './merchants';

export interface Page extends Sent<ListingPage> {
  merchants: (Merchant | AskReccoNudge)[];
  current_page: number;
}

const PAGE = 10;
/** Restaurants this little beyond their own reach are shown all the same, greyed. */
const JUST_BEYOND = 2;
const NUDGE_AT = 5;
/** Nobody rides between these times. */
const NIGHT = [90, 390] as const;

const isInSight = ({ restaurant, away }: Candidate, mode: OrderingType): boolean =>
  restaurant.modes.includes(mode) &&
  away <= (mode === 'delivery' ? restaurant.radiusKm + JUST_BEYOND : PICKUP_WAY);

/** Of each chain the outlet that suits best: one that can take the order, else the nearest. */
function oneOutletEach(candidates: readonly Candidate[]): Candidate[] {
  const best = new Map<number, Candidate>();
  const cost = ({ away, canOrder }: Candidate) => away + (canOrder ? 0 : 1000);
  for (const candidate of candidates) {
    const key = candidate.restaurant.chainId ?? candidate.restaurant.id;
    const rival = best.get(key);
    if (!rival || cost(candidate) < cost(rival)) best.set(key, candidate);
  }
  return [...best.values()];
}

/** The restaurants around a point that the query asks for, in its order. */
export function findMerchants(view: View, query: Query = {}): Merchant[] {
  const hasSlot = slotOf(query) !== null;
  const found = restaurants
    .map((restaurant): Candidate => {
      const merchant = toMerchant(restaurant, view);
      const inReach =
        view.orderType === 'take_away' ||
        (merchant.delivery_possible && merchant.serviceable_after_delivery_radius_limit);
      // Restaurants that are closed at the slot are filtered out below.
      const canOrder = hasSlot ? inReach : merchant.currently_available;
      return { restaurant, merchant, away: roadKilometres(restaurant, view.point), canOrder };
    })
    .filter((candidate) => isInSight(candidate, view.orderType))
    .filter(filterOf(query));
  return (text(query, 'chain_id') ? found : oneOutletEach(found))
    .sort(orderOf({ ...query, order_type: view.orderType }))
    .map(({ merchant }) => merchant);
}

/** Whether anybody brings food there, open or not. */
const isServed = ({ point }: Pick<View, 'point'>): boolean =>
  restaurants.some((restaurant) => deliversTo(restaurant, roadKilometres(restaurant, point)));

export function listingPage(view: View, query: Query): Page {
  const page = Math.max(1, Math.floor(Number(text(query, 'page_no'))) || 1);
  const emptyPage = (type: string, message: string, opens: string | null = null): Page => ({
    merchants: [],
    has_next_page: false,
    current_page: page,
    zero_state_message: { type, message, next_delivery_start_time: opens },
  });
  if (!isServed(view)) {
    const message = 'We do not deliver here yet, but we are on our way.';
    return emptyPage('location_not_serviciable', message);
  }
  const { minutes } = view.now;
  const forNow = view.orderType === 'delivery' && !text(query, 'pre_order_start_time');
  if (forNow && minutes >= NIGHT[0] && minutes < NIGHT[1]) {
    const message = 'Our riders are asleep. Good food is back in the morning!';
    const opens = clockText(NIGHT[1]).replace(/^0/, '');
    return emptyPage('late_night_delivery_disabled', message, opens);
  }
  const found = findMerchants(view, query);
  if (found.length === 0) return emptyPage('no_results', 'No restaurant matches these filters.');
  const merchants: Page['merchants'] = found.slice((page - 1) * PAGE, page * PAGE);
  if (page === 1 && isOn(query, 'ask_recco_nudge') && merchants.length > NUDGE_AT) {
    merchants.splice(NUDGE_AT, 0, { id: 'ask_recco_nudge' });
  }
  return {
    merchants,
    has_next_page: found.length > page * PAGE,
    current_page: page,
    zero_state_message: null,
  };
}
