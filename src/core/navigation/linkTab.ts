import type { RootState } from '../store/store';
import { stack } from '../tables/routes';

/**
 * The tab whose screens can open what a link or notification asked for; null while nothing is asked
 * for.
 */
export function linkTab({ homeReducer, cartReducer }: RootState) {
  if (!homeReducer.deepLinking) return null;
  const { route, params } = homeReducer.deepLinking;
  // Restaurants are there for everybody; for all else the feed's gate first asks for a profile.
  const isForAll = route === stack.TAB_FOOD && Object.keys(params).length === 0;
  const isOpen = isForAll || cartReducer.userProfile?.profile_completed === true;
  if (!isOpen || route === stack.TAB_FEED) return stack.TAB_FEED;
  return route === stack.TAB_PROFILE ? stack.TAB_PROFILE : stack.TAB_FOOD;
}
