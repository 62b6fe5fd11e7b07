/*
 * Joins the wishlist of a person to the shared page and draws each place as a RestaurantItem.
 */
import type { ScreenProps } from '@/core/navigation/screens';
import { RestaurantItem } from '@/lists/trackSearch/RestaurantItem';

import { PlacesPage } from './PlacesPage';
import { useWishlist } from './useWishlist';

/** The places that somebody wants to try. */
export default function WishlistScreen({ route }: ScreenProps<'Wishlist'>) {
  // The flag goes both to the hook and to each row; left out, it means somebody else's profile.
  const { userId, isSelfProfile = false } = route.params;
  const list = useWishlist({ userId, isSelfProfile });
  return (
    <PlacesPage
      title="Wishlist"
      list={list}
      renderPlace={(item) => (
        <RestaurantItem item={item} isSelfProfile={isSelfProfile} place="Wishlist Page" />
      )}
    />
  );
}
