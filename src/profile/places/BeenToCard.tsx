/*
 * Shows a visited place as a card that opens the restaurant, with its score at the side. On
 * somebody else's profile the card also offers TrackActions, so that the viewer can track the
 * place for themselves; on one's own it is left out.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { fontRatio } from '@/core/tables/fontRatio';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { TrackActions } from '@/lists/save/TrackActions';
import { PlaceCard } from '@/lists/trackSearch/PlaceCard';
import { memo } from '@/platform/memo';
import { RatingBadge } from '@/ui/rating/RatingBadge';

import type { VisitedPlace } from './api';

interface Props {
  /**
   * The whole item goes along as merchantData when the card is opened, not just its id.
   */
  item: VisitedPlace;
  isSelfProfile: boolean;
  /** The name of the page, for reports. */
  place: string;
}

/** A place where somebody has been, with the score that it has from them. */
export const BeenToCard = memo(function BeenToCard({ item, isSelfProfile, place }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const { id, name, location, score } = item;
  const open = () =>
    navigateToRestaurantDetails(navigation, { restaurantId: id, merchantData: item });

  // The score has three cases: undefined draws no badge, null draws a locked one, and a number
  // such as 8 is shown as it is. A plain truthiness check would lose the locked badge and a score
  // of 0.
  return (
    <PlaceCard name={name} location={location} onPress={open}>
      <View style={styles.side}>
        {score !== undefined && <RatingBadge rating={score} isLocked={score === null} />}
        {!isSelfProfile && <TrackActions item={item} place={place} isSelfProfile={false} />}
      </View>
    </PlaceCard>
  );
});

const styles = StyleSheet.create({
  side: { alignItems: 'flex-end', gap: 5, paddingVertical: fontRatio(8) },
});
