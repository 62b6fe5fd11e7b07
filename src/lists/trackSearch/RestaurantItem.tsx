import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fetchPlaceDetails } from '@/compose/mentions/api';
import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isStringNonEmpty } from '@/core/util/values';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';
import { Loader } from '@/ui/loader/Loader';
import { DotSeparatedChildren } from '@/ui/widgets/DotSeparatedChildren';

import { TrackActions } from '../save/TrackActions';
import type { TrackableRestaurant } from '../types';
import { BeenToNudge } from './BeenToNudge';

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
  const [isLookingUp, setLookingUp] = useState(false);
  const { id, place_id, name, location, distance } = item;

  async function open() {
    if (!isStringNonEmpty(place_id)) {
      return navigateToRestaurantDetails(navigation, { restaurantId: id, merchantData: item });
    }
    setLookingUp(true);
    const details = await fetchPlaceDetails(place_id);
    setLookingUp(false);
    if (!details || !navigation.isFocused()) return;
    navigateToRestaurantDetails(navigation, {
      restaurantId: details.restaurant_id,
      merchantData: details,
    });
  }

  return (
    <View>
      <View style={styles.card}>
        <Press disabled={isLookingUp} style={styles.words} onPress={() => void open()}>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          <DotSeparatedChildren fontStyle={styles.dot}>
            {isStringNonEmpty(location) && (
              <Text numberOfLines={1} style={textStyles.detail}>
                {location}
              </Text>
            )}
            {Number(distance) > 0 && <Text style={textStyles.detail}>{distance} km away</Text>}
          </DotSeparatedChildren>
        </Press>
        <TrackActions item={item} place={place} isSelfProfile={isSelfProfile} />
      </View>
      {beenToNudgeVisible && <BeenToNudge />}
      {isLookingUp && <Loader loading />}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: percentOfWidth(3),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: 8,
    backgroundColor: colorPalette.pureWhite,
  },
  words: { flex: 1, gap: fontRatio(2), padding: percentOfWidth(3) },
  name: {
    fontFamily: fontFamilies.sofiaExtraBold,
    fontSize: fontRatio(14),
    lineHeight: fontRatio(18),
    color: colorPalette.black,
  },
  dot: { fontSize: fontRatio(10) },
});
