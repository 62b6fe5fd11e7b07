import type { FilterGroup, Id } from '@/core/store/types';
import { strings } from '@/core/tables/strings';

import { chosenFilters, openSelection, type Opened } from '../filters/filterSelection';
import type { ListingMerchant } from '../merchantTypes';

interface Named extends Opened {
  titleType?: string;
  chain_id?: Id;
}

/**
 * What a filtered list is called: the name of what it was opened for, as long as that is chosen.
 * What the user adds to it changes nothing.
 */
export function listHeading(
  opened: Named,
  groups: readonly FilterGroup[],
  merchants: readonly ListingMerchant[],
): { title: string; explanation?: string } {
  const [first] = merchants;
  if (opened.chain_id != null && first) return { title: first.chain_name || first.name };
  if (opened.titleType) return { title: opened.titleType };

  const chosen = new Set(chosenFilters(groups).map(({ id }) => id));
  const purpose = chosenFilters(openSelection(groups, opened));
  const names = purpose.filter(({ id }) => chosen.has(id)).map(({ name }) => name);
  if (opened.filters?.morsle_exclusive && (names.length > 0 || groups.length === 0)) {
    return { title: strings.lblRestaurantsTagged, explanation: strings.lblWhenYourOrder };
  }
  return { title: names.join(', ') || strings.lblRestaurants };
}
