import { namesOfRestaurant, type RestaurantIds } from '@/core/marks/marks';
import { createQueue } from '@/platform/queue';

/**
 * Changes of lists and of what is saved. Those of the same list, or of the same restaurant, leave one after
 * another: the last press decides, and no list loses what the one before added. Others don't wait.
 */
const saves = createQueue();

export const changeListInTurn = <Outcome>(
  slug: string,
  change: () => Promise<Outcome>,
): Promise<Outcome> => saves.add(change, [`list ${slug}`]);

export const saveInTurn = <Outcome>(
  restaurant: RestaurantIds,
  save: () => Promise<Outcome>,
): Promise<Outcome> => saves.add(save, namesOfRestaurant(restaurant));

/** The lists that hold a restaurant are read when this has resolved. */
export const savesSettled = (restaurant: RestaurantIds): Promise<void> =>
  saves.settled(namesOfRestaurant(restaurant));
