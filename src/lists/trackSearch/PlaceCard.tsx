/*
 * Shows a place as a card with its words on the left and the caller's buttons on the right. Two
 * nested pressables share one onPress: the inner one around the words is what assistive technology
 * and the keyboard reach, the outer one catches touches on the rest of the card. Buttons passed as
 * children handle their own presses.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isStringNonEmpty } from '@/core/util/values';
import { Press } from '@/ui/buttons/Press';
import { DotSeparatedChildren } from '@/ui/widgets/DotSeparatedChildren';

import type { TrackableRestaurant } from '../types';

/**
 * While busy, both pressables are disabled, but the children are not: the caller has to see to
 * them. An empty location is left out. So is a distance that is missing, zero or not a number,
 * since Number(distance) > 0 is then false; 2.5 gives "2.5 km away".
 */
interface Props extends Pick<TrackableRestaurant, 'name' | 'location' | 'distance'> {
  isBusy?: boolean;
  onPress: () => void;
  /** At the right end. */
  children: ReactNode;
}

/**
 * A restaurant in a list of places that somebody has been to, saved or found. A press that no button at
 * its end takes opens it.
 */
export const PlaceCard = ({ name, location, distance, isBusy, onPress, children }: Props) => (
  <Pressable
    // Whoever can't see it is told of the words.
    accessible={false}
    tabIndex={-1}
    disabled={isBusy}
    onPress={onPress}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
  >
    <Press aria-busy={isBusy} disabled={isBusy} style={styles.words} onPress={onPress}>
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
    {children}
  </Pressable>
);

/**
 * The words stretch to the card's full height and carry the padding themselves, so that their
 * press area reaches the card's edges. The card adds padding only on the right, beside the
 * buttons.
 */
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
  pressed: { opacity: 0.7 },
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
  dot: { fontSize: fontRatio(10) },
});
