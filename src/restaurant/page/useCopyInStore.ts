import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { setRestaurantId, setRestaurantInfo } from '@/core/store/feedSlice';
import { useAppDispatch } from '@/core/store/hooks';
import type { Id } from '@/core/store/types';

import type { RestaurantSocialDetails } from '../types';

/**
 * Tells the rest of the app, such as reports, which restaurant somebody looks at. The page in view writes
 * it, and nothing on a page reads it.
 */
export function useCopyInStore(
  restaurantId: Id | null,
  details: RestaurantSocialDetails | undefined,
): void {
  const dispatch = useAppDispatch();
  const isInView = useIsFocused();

  useEffect(() => {
    if (isInView) dispatch(setRestaurantId(restaurantId));
  }, [dispatch, isInView, restaurantId]);

  const { id, name, merchant_id, merchant_info } = details ?? {};
  const chain_id = merchant_info?.chain_id;
  useEffect(() => {
    if (!isInView || id === undefined) return;
    dispatch(setRestaurantInfo({ id, restaurant_id: id, merchant_id, chain_id, name }));
  }, [dispatch, isInView, id, name, merchant_id, chain_id]);
}
