import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isStringNonEmpty } from '@/core/util/values';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { TrackActions } from '@/lists/save/TrackActions';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';
import { RatingBadge } from '@/ui/rating/RatingBadge';

import type { VisitedPlace } from './api';

interface Props {
  item: VisitedPlace;
  isSelfProfile: boolean;
  /** The name of the page, for reports. */
  place: string;
}

/** A place where somebody has been, with the score that it has from them. */
export const BeenToCard = memo(function BeenToCard({ item, isSelfProfile, place }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const { id, name, location, score } = item;

  return (
    <View style={styles.card}>
      <Press
        style={styles.words}
        onPress={() =>
          navigateToRestaurantDetails(navigation, { restaurantId: id, merchantData: item })
        }
      >
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {isStringNonEmpty(location) && (
          <Text numberOfLines={1} style={textStyles.detail}>
            {location}
          </Text>
        )}
      </Press>
      <View style={styles.side}>
        {score !== undefined && <RatingBadge rating={score} isLocked={score === null} />}
        {!isSelfProfile && <TrackActions item={item} place={place} isSelfProfile={false} />}
      </View>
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
  words: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: fontRatio(2),
    padding: percentOfWidth(3),
  },
  name: {
    fontFamily: fontFamilies.sofiaExtraBold,
    fontSize: fontRatio(14),
    lineHeight: fontRatio(18),
    color: colorPalette.black,
  },
  side: { alignItems: 'flex-end', gap: 5, paddingVertical: fontRatio(8) },
});
