import { fetchPlaceDetails } from '@/compose/mentions/api';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { Id } from '@/core/store/types';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import { within } from '@/platform/within';

import { changeDraft, listDraft } from '../draft';
import { findRestaurant, withFoundPlace, withoutRestaurant, withRestaurant } from '../draftRules';
import type { ListSearchRestaurant } from '../types';

/** Where a row was found, for analytics. */
interface Found {
  position: number;
  searchText: string;
}

/** Puts a restaurant in the list that is being made, or takes it out. */
export function toggleRestaurant(
  slug: string | undefined,
  row: ListSearchRestaurant,
  found: Found,
): void {
  const picked = findRestaurant(listDraft(slug).restaurants, row);
  if (picked) return changeDraft(slug, (draft) => withoutRestaurant(draft, picked.key));

  changeDraft(slug, (draft) => withRestaurant(draft, row));
  if (row.restaurant_id !== undefined) reportPick(row, found);
  else if (row.place_id !== undefined) awaitPlace(lookUp(slug, row.place_id, found));
}

/** Finds the restaurant that a place has become. Without one the place can't stay. */
async function lookUp(slug: string | undefined, placeId: string, found: Found): Promise<void> {
  const details = await fetchPlaceDetails(placeId);
  const before = listDraft(slug);
  const after = withFoundPlace(before, placeId, details);
  // It was taken out meanwhile.
  if (after === before) return;
  changeDraft(slug, () => after);
  if (details) return reportPick(details, found);
  showToastMessage({
    type: AlertType.Error,
    title: strings.lblAlert,
    message: strings.somethingWentWrong,
  });
}

const lookUps = new Set<Promise<void>>();
const LONGEST_WAIT_MS = 10_000;

function awaitPlace(running: Promise<void>): void {
  lookUps.add(running);
  void running.finally(() => lookUps.delete(running));
}

/** Once every place is known as a restaurant, or won't be. */
export async function placesSettled(): Promise<void> {
  if (lookUps.size > 0) await within(LONGEST_WAIT_MS, Promise.all(lookUps), null);
}

function reportPick(
  { merchant_id: id = '', name }: { merchant_id?: Id; name: string },
  { position, searchText }: Found,
): void {
  void combinedEvents('list_restaurant_selected', {
    Search_term: searchText,
    Merchant_ID: id,
    Chain_ID: '',
    Merchant_name: name,
    Restaurant_card_position: position,
  });
}
