import { useAppSelector } from '@/core/store/hooks';

/** "Pune’s best restaurants", for the end of a sentence. A saved address doesn't know its city. */
export function useBestRestaurants(): string {
  const city = useAppSelector(({ addressReducer }) => addressReducer.activeLocation[0]?.city);
  return city ? `${city}’s best restaurants` : 'the best restaurants near you';
}
