import { isEmptyObject } from '@/core/util/values';

import { MapNote, type MapNoteLink } from './MapNote';
import type { ExploreZeroState } from './types';

interface Props {
  /** Empty while there is something to show. */
  data: ExploreZeroState;
  addFriends: () => void;
  updateLocation: () => void;
  /** Left out where saved restaurants are what was looked for. */
  setToWishlist?: () => void;
  /** It lies on white. */
  withBorder: boolean;
}

/** Says why the map or list is empty, and what helps. */
export function MapZeroState({
  data,
  addFriends,
  updateLocation,
  setToWishlist,
  withBorder,
}: Props) {
  if (isEmptyObject(data)) return null;
  const { error, error_code } = data;
  const links: MapNoteLink[] =
    error_code === 'no_pinned_friends'
      ? [{ label: 'Pin your friends on map', follow: addFriends }]
      : [
          error_code === 'no_tracked_restaurants_in_location'
            ? { label: 'Change location', follow: updateLocation }
            : { label: 'Switch to Wishlist', follow: setToWishlist },
          { label: 'Pin more friends', follow: addFriends },
        ];
  return <MapNote title={error} links={links} withBorder={withBorder} />;
}
