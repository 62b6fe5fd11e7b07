import type { ScreenProps } from '@/core/navigation/screens';

/** Tells that somebody has been to a restaurant, and how it was. */
export default function AddRestaurantPopup(_props: ScreenProps<'AddRestaurantPopup'>) {
  return null;
}
