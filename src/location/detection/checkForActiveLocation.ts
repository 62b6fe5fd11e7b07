import { navigate } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { stack } from '@/core/tables/routes';

/** What is shown or ordered there depends on the place. */
const ordering: readonly string[] = [
  stack.HOME,
  stack.SEARCH_ITEM,
  stack.FILTER,
  stack.SEARCH_CUISINE,
  stack.RESTAURANT_DETAILS,
  stack.CART_SCREEN,
  stack.OFFERS_DEALS_SCREEN,
  stack.EXPLORE_LIST_SCREEN,
];

function isPlaceInDoubt(route: string): boolean {
  const { activeLocation, isLocationConfirmedByUser } = store.getState().addressReducer;
  const [place] = activeLocation;
  if (isLocationConfirmedByUser || place?.isCurrentLocationServiceable) return false;
  if (!ordering.includes(route)) return false;
  if (route !== stack.HOME) return true;
  // These lead on from here by themselves: a link, no place, and one where nobody delivers.
  const link = store.getState().homeReducer.deepLinking;
  return (
    (!link || link.params.page === stack.HOME) && place !== undefined && place.serviceable !== false
  );
}

/**
 * Called with every route that comes into view. On the way to an order it asks whether the last place
 * still holds, unless the app has found the person there or the person has said so in this run.
 */
export function checkForActiveLocation(route: string): void {
  if (isPlaceInDoubt(route)) navigate('LocationUpdateModal');
}
