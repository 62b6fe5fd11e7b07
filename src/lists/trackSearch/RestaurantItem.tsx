/*
 * Connects a place card with its track buttons and with the way to the details page. An item
 * without a place_id opens at once with the data at hand. One with a place_id is looked up first,
 * and the page opens with the id and data from that reply.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { fetchPlaceDetails } from '@/compose/mentions/api';
import type { AppNavigation } from '@/core/navigation/screens';
import { isStringNonEmpty } from '@/core/util/values';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { memo } from '@/platform/memo';
import { Loader } from '@/ui/loader/Loader';

import { TrackActions } from '../save/TrackActions';
import type { TrackableRestaurant } from '../types';
import { BeenToNudge } from './BeenToNudge';
import { PlaceCard } from './PlaceCard';

interface Props {
  item: TrackableRestaurant;
  /** Says below the row what its buttons are for. */
  beenToNudgeVisible?: boolean;
  isSelfProfile?: boolean;
  /** The name of the page, for reports. */
  place: string;
}

/** A restaurant that can be saved, or marked as visited. */
export const RestaurantItem = memo(function RestaurantItem({
  item,
  beenToNudgeVisible = false,
  isSelfProfile = false,
  place,
}: Props) {
  const navigation = useNavigation<AppNavigation>();
  // True only during the lookup. It disables the card, so a second press cannot start another
  // lookup, and shows the loader.
  const [isLookingUp, setLookingUp] = useState(false);
  const { id, place_id, name, location, distance } = item;

  async function open() {
    // An empty place_id counts as none, and the item's own id is used.
    if (!isStringNonEmpty(place_id)) {
      return navigateToRestaurantDetails(navigation, { restaurantId: id, merchantData: item });
    }
    setLookingUp(true);
    const details = await fetchPlaceDetails(place_id);
    setLookingUp(false);
    // Without details the row simply becomes usable again. The focus check matters because the
    // person may have gone elsewhere during the await, and a late reply must not pull them to
    // another page.
    if (!details || !navigation.isFocused()) return;
    navigateToRestaurantDetails(navigation, {
      restaurantId: details.restaurant_id,
      merchantData: details,
    });
  }

  return (
    <View>
      <PlaceCard
        name={name}
        location={location}
        distance={distance}
        isBusy={isLookingUp}
        onPress={() => void open()}
      >
        <TrackActions item={item} place={place} isSelfProfile={isSelfProfile} />
      </PlaceCard>
      {beenToNudgeVisible && <BeenToNudge />}
      {isLookingUp && <Loader loading />}
    </View>
  );
});
