/*
 * Chooses a list's title by trying sources in a fixed order and returning at the first that fits:
 * the exclusive filter, the chain, the title type, then the names of the chosen filters. The
 * general restaurant title is the last resort.
 */
import type { FilterGroup, Id } from '@/core/store/types';
import { strings } from '@/core/tables/strings';

import { chosenFilters, queryKeyOf } from './filterSelection';
import type { ListingMerchant } from './merchantTypes';

interface Opened {
  filters?: Record<string, unknown>;
  titleType?: Id;
  chain_id?: Id;
}

/** What a filtered list is called: the name of what it was opened for, never an id. */
export function listHeading(
  { filters, titleType, chain_id }: Opened,
  groups: readonly FilterGroup[],
  merchants: readonly ListingMerchant[],
): { title: string; explanation?: string } {
  const promise = groups.find((group) => queryKeyOf(group) === 'morsle_exclusive');
  // Only an explicit false turns this title off. If the groups are empty, promise is undefined and
  // the filter alone decides.
  if (filters?.morsle_exclusive && promise?.isSelected !== false) {
    return { title: strings.lblRestaurantsTagged, explanation: strings.lblWhenYourOrder };
  }

  // The chain's name comes from the first merchant, so an empty list falls through to the titles
  // below.
  const [first] = merchants;
  if (chain_id != null && first) return { title: first.chain_name || first.name };

  const chosen = chosenFilters(groups);
  if (titleType != null) {
    const named = chosen.find(({ id }) => String(id) === String(titleType));
    if (named) return { title: named.name };
    // A text like 'Goan' is not a number and can serve as the title; '7' is an id and falls
    // through.
    if (Number.isNaN(Number(titleType))) return { title: String(titleType) };
  }
  return { title: chosen.map(({ name }) => name).join(', ') || strings.lblRestaurants };
}
