/*
 * Draws the two buttons of a restaurant's row, one to save it and one to tell of a visit, and
 * leaves a single disabled tick once the restaurant is marked as visited. That state is read from
 * the shared marks and not kept here, so a visit told elsewhere changes the row as well. A press
 * reports the event, stores the page it came from, and opens the form only for somebody signed in.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { isSignedIn } from '@/auth/socialGate';
import { useHasBeenTo } from '@/core/marks/marks';
import type { AppNavigation } from '@/core/navigation/screens';
import { setActivePlaceForTrackRestaurant } from '@/core/store/homeSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { SaveRestaurant } from '@/listings/SaveRestaurant';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

import { eventForTrackRestaurant } from '../track/eventForTrackRestaurant';
import type { TrackableRestaurant } from '../types';

interface Props {
  item: TrackableRestaurant;
  /** The name of the page, for reports. */
  place: string;
  /** Words beside the icons, in boxes. */
  withText?: boolean;
  /**
   * Goes into the reported event only; nothing on screen depends on it.
   */
  isSelfProfile: boolean;
}

/** What a row offers to somebody who hasn't been there: to save the restaurant, or to tell of a visit. */
export function TrackActions({ item, place, withText = false, isSelfProfile }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const dispatch = useAppDispatch();
  // A place that only the map service knows has no restaurant’s id yet.
  const { id, place_id, restaurant_id = place_id ? undefined : id } = item;
  // An item with `id` 71014 and no `place_id` is looked up as restaurant 71014. One whose `id` and
  // `place_id` are both `gp-7` has an undefined `restaurant_id`, so the id of a place never passes
  // for a restaurant's.
  const hasBeenTo = useHasBeenTo({ ...item, restaurant_id });

  // The event and the page's name go out before the sign-in is checked, so a guest's press is
  // counted too. The guest ends up on the Auth screen instead of the form.
  const tell = () => {
    eventForTrackRestaurant('been_to_cta_clicked', {
      Place: place,
      Restaurant_Id: id,
      Restaurant_Name: item.name,
      Self_Profile: isSelfProfile,
    });
    dispatch(setActivePlaceForTrackRestaurant(place));
    if (isSignedIn(navigation)) navigation.navigate('AddRestaurantPopup', { merchant: item });
  };

  // After a visit the save button is gone altogether, while the other one stays as a tick that
  // can't be pressed. An item without a name gets the label “Been to”, as `trim` takes off the
  // space left at its end.
  return (
    <View style={styles.row}>
      {!hasBeenTo && (
        <SaveRestaurant
          fromPostDetails
          merchantData={{ ...item, restaurant_id }}
          place={place}
          fontSize={fontRatio(14)}
          saveImageStyles={styles.icon}
          saveImagePadding={0}
          horizontal={withText}
          showText={withText}
          withBorder={withText}
          containerStyle={withText && styles.box}
        />
      )}
      <Press
        accessibilityLabel={hasBeenTo ? 'You have been there' : `Been to ${item.name ?? ''}`.trim()}
        disabled={hasBeenTo}
        hitSlop={10}
        onPress={tell}
        style={withText && [styles.box, styles.border]}
      >
        <SmallPicture
          source={hasBeenTo ? imageRegistry.tickCircle : imageRegistry.addRestaurantButton}
          style={styles.icon}
        />
        {withText && <Text style={styles.label}>Been to</Text>}
      </Press>
    </View>
  );
}

/**
 * Two boxes of 43 percent and a gap of 2 take 88 percent of the window's width, so margins around
 * the row can take up to 12. `border` is apart from `box` because the save button gets its border
 * through `withBorder`.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: percentOfWidth(2),
  },
  icon: { width: fontRatio(24), height: fontRatio(24) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: percentOfWidth(2),
    width: percentOfWidth(43),
    minHeight: fontRatio(44),
    borderRadius: percentOfWidth(2),
    backgroundColor: colorPalette.pureWhite,
  },
  border: { borderWidth: 1, borderColor: colorPalette.silverWithOpacity },
  label: {
    fontFamily: fontFamilies.secondaryBold,
    fontSize: fontRatio(14),
    color: colorPalette.black,
  },
});
