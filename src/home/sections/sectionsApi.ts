import { apiEndpoints } from '@/core/net/endpoints';
import { id, listOf, needed, or, record, text, type Read } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { readExploreInfo, type CustomExploreInfo } from '@/listings/pages/exploreInfo';

export type Cuisine = Read<typeof readCuisine>;
const readCuisine = record({ id: needed(id), name: or(text, ''), image: text });
const readCuisines = record({ cuisines: needed(listOf(readCuisine)) });

/** Null when they can't be had, as with an empty reply: there is always something to cook. */
export async function fetchCuisines(signal: AbortSignal): Promise<Cuisine[] | null> {
  const { data } = await getRequestCall(apiEndpoints.GET_CUISINE, {}, 'v1/', {
    read: readCuisines,
    signal,
  });
  return data && data.cuisines.length > 0 ? data.cuisines : null;
}

/** The kinds of card that have pages of the app. */
const OWN_PAGES = ['offers', 'new', 'gourmet'] as const;
export type ExplorePage = (typeof OWN_PAGES)[number] | 'custom';

export const pageOf = ({ title = '' }: CustomExploreInfo): ExplorePage =>
  OWN_PAGES.find((kind) => kind === title.toLowerCase()) ?? 'custom';

/** The cards to explore, without those that only stand for a page elsewhere. */
export async function fetchExploreCards(signal: AbortSignal): Promise<CustomExploreInfo[] | null> {
  const { data } = await getRequestCall(apiEndpoints.CUSTOM_EXPLORE, {}, 'v1/', {
    read: listOf(readExploreInfo),
    signal,
  });
  return (
    data &&
    data.filter(
      (card) => pageOf(card) === 'custom' || card.category_type !== 'custom_explore_section',
    )
  );
}
