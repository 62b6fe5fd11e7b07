import type { SortsAndFilters } from '../../../src/listings/filters/filterTypes';
import type { IndiaTime } from '../../clock';
import { cuisineId, cuisineNames } from '../../data/kitchens';
import type { Restaurant } from '../../data/restaurants';
import { isOn, list, orderType, text, type Query } from '../../http/query';
import type { Sent } from '../../sent';
import { isOpen } from '../cart/opening';
import { slotTime } from '../cart/slots';
import { beginsIn } from '../textMatch';
import { foundDishes } from './foundDishes';
import type { Merchant } from './merchants';

export interface Candidate {
  restaurant: Restaurant;
  merchant: Merchant;
  /** Road kilometres, however many. */
  away: number;
  /** At the slot that was asked for, or else now. */
  canOrder: boolean;
}

type Test = (candidate: Candidate) => boolean;

const CHEAP = 300;

/** The switches of the filter screen: query key, name, whether it is a chip above the list, what it keeps. */
const SWITCHES: readonly (readonly [key: string, name: string, chip: boolean, keeps: Test])[] = [
  ['morsle_exclusive', 'Morsle Promise', true, ({ merchant }) => merchant.morsle_exclusive],
  ['has_offers', 'Offers', true, ({ merchant }) => merchant.offer_display_title !== ''],
  ['pure_veg', 'Pure veg', true, ({ restaurant }) => restaurant.veg],
  ['free_delivery', 'Free delivery', true, ({ merchant }) => merchant.has_free_delivery_offer],
  ['open_now', 'Open now', true, ({ merchant }) => merchant.open_now],
  [
    'pocket_friendly',
    `Under ₹${CHEAP} for two`,
    true,
    ({ restaurant }) => restaurant.spend <= CHEAP,
  ],
  ['new_on_morsle', 'New on Morsle', false, ({ restaurant }) => restaurant.isNew],
  ['gourmet', 'Gourmet', false, ({ restaurant }) => restaurant.gourmet],
];

const byNumber =
  (value: (candidate: Candidate) => number) =>
  (a: Candidate, b: Candidate): number =>
    value(a) - value(b);

const SORTS: Record<string, { name: string; order: (a: Candidate, b: Candidate) => number }> = {
  // Somebody's favourite keeps its place near the top while it is closed, the rest sink.
  recommended: {
    name: 'Recommended',
    order: byNumber(({ restaurant, canOrder }) => (canOrder ? 0 : 0.15) - restaurant.appeal),
  },
  distance: { name: 'Distance', order: byNumber(({ away }) => away) },
  delivery_time: {
    name: 'Delivery time',
    order: byNumber(({ merchant, away }) => merchant.delivery_time ?? 1000 + away),
  },
  cost_low_to_high: {
    name: 'Cost: low to high',
    order: byNumber(({ restaurant }) => restaurant.spend),
  },
  cost_high_to_low: {
    name: 'Cost: high to low',
    order: byNumber(({ restaurant }) => -restaurant.spend),
  },
};

export const sortsAndFilters: Sent<SortsAndFilters> = {
  sorts: Object.entries(SORTS).map(([id, { name }]) => ({ id, name })),
  filters: [
    {
      id: 'ordering_mode',
      name: 'Ordering Mode',
      filters: { order_type: '' },
      options: [
        { id: 'delivery', name: 'Delivery' },
        { id: 'take_away', name: 'Pickup' },
      ],
      is_multiselect: false,
      show_on_filters: true,
    },
    {
      id: 'cuisines',
      name: 'Cuisines',
      filters: { cuisines: [] },
      options: cuisineNames.map((name) => ({ id: cuisineId(name), name })),
      is_multiselect: true,
      show_on_filters: true,
    },
    ...SWITCHES.map(([key, name, chip]) => ({
      id: key,
      name,
      filters: { [key]: true },
      options: null,
      is_multiselect: false,
      show_on_filters: chip,
    })),
  ],
};

export const slotOf = (query: Query): IndiaTime | null =>
  slotTime(text(query, 'pre_order_start_time'));

const searchOf = (query: Query): string => text(query, 'search_query').trim().toLowerCase();

const matchesText = (restaurant: Restaurant, wanted: string): boolean =>
  [restaurant.name, ...restaurant.kitchen.cuisines].some((name) => beginsIn(name, wanted)) ||
  foundDishes(restaurant, wanted).length > 0;

/** All conditions that a listing's query sets, joined. */
export function filterOf(query: Query): Test {
  const tests = SWITCHES.filter(([key]) => isOn(query, key)).map(([, , , keeps]) => keeps);
  const cuisines = list(query, 'cuisines').map(Number).filter(Number.isInteger);
  if (cuisines.length > 0) {
    tests.push(({ restaurant }) =>
      restaurant.kitchen.cuisines.some((name) => cuisines.includes(cuisineId(name))),
    );
  }
  const wanted = searchOf(query);
  if (wanted) tests.push(({ restaurant }) => matchesText(restaurant, wanted));
  const chain = text(query, 'chain_id');
  if (chain) tests.push(({ restaurant }) => restaurant.chainId === Number(chain));
  const merchant = text(query, 'merchant_id');
  if (merchant) tests.push(({ restaurant }) => restaurant.id === Number(merchant));
  const slot = slotOf(query);
  if (slot) tests.push(({ restaurant }) => restaurant.takesPreOrder && isOpen(restaurant, slot));
  return (candidate) => tests.every((keeps) => keeps(candidate));
}

/** Names with words that begin so come first, then the kitchens that cook most of it. */
const bySearch = (wanted: string) => {
  const places = new Map<Restaurant, number>();
  return byNumber(({ restaurant }) => {
    const known = places.get(restaurant);
    if (known !== undefined) return known;
    const isNamed = beginsIn(restaurant.name, wanted);
    const place = (isNamed ? -1000 : 0) - foundDishes(restaurant, wanted).length;
    places.set(restaurant, place);
    return place;
  });
};

/** Out of reach comes last, whatever the order. A search recommends what fits it best. */
export function orderOf(query: Query): (a: Candidate, b: Candidate) => number {
  const chosen = SORTS[text(query, 'sort_by')] ?? SORTS.recommended!;
  const wanted = searchOf(query);
  const order = wanted && chosen === SORTS.recommended ? bySearch(wanted) : chosen.order;
  const far = ({ merchant }: Candidate) =>
    Number(orderType(query) === 'delivery' && !merchant.delivery_possible);
  return (a, b) =>
    far(a) - far(b) ||
    order(a, b) ||
    SORTS.recommended!.order(a, b) ||
    a.restaurant.id - b.restaurant.id;
}
