import { sameId } from '@/core/sameId';
import { useAppSelector } from '@/core/store/hooks';
import type { TrackedRestaurant } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';

/** What the person has just told of a visit to this restaurant, if they have. */
export const useToldVisit = (restaurantId: Id | null): TrackedRestaurant | undefined =>
  useAppSelector(({ homeReducer }) =>
    homeReducer.restaurantAddedInBeenToList.find(({ restaurant_id }) =>
      sameId(restaurant_id, restaurantId),
    ),
  );
