/*
 * Shows a score as a figure on a hexagon, coloured by the band that `getRatingColor` finds for it.
 * A lock can take the place of the figure, and a label can stand below. The same hexagon is
 * wrapped either in a button or in a plain view that screen readers take for an image, depending
 * on whether there is something to press.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

import { HexagonWithShadow } from './HexagonWithShadow';
import { getRatingColor } from './RatingUtils';

interface Props {
  rating?: number | null;
  /** There is no score yet: a lock stands in its place. */
  isLocked?: boolean;
  /** Stands under the badge. */
  label?: string | null;
  /**
   * Without it the badge is no button, and a screen reader reads it as a picture.
   */
  onPress?: (() => void) | null;
  /** A coloured figure on white, for scores that are only foretold. */
  isInverted?: boolean;
}

/** One decimal at most: 8.25 is 8.3, and 9.0 is 9. */
const figureOf = (rating: number | null | undefined): number => Math.round((rating ?? 0) * 10) / 10;

/**
 * Picks the colours of the figure and the face. A 9 is white on green, or green on white when
 * inverted. A locked badge has a white face whatever its score, so the colour doesn't tell the
 * band.
 */
function getColors({ rating, isLocked, isInverted }: Props) {
  const { color } = getRatingColor(rating);
  return isLocked || isInverted
    ? { figure: color, face: colorPalette.pureWhite }
    : { figure: colorPalette.pureWhite, face: color };
}

/** The score of a restaurant. It looks the same wherever it stands. */
export function RatingBadge({
  rating = null,
  isLocked = false,
  label = null,
  onPress = null,
  isInverted = false,
}: Props) {
  const { figure, face } = getColors({ rating, isLocked, isInverted });
  // Built from the same rounding as the figure in view, so 8.25 is read as "Rating 8.3", and a
  // missing rating as "Rating 0".
  const words = isLocked ? 'Rating locked' : `Rating ${figureOf(rating)}`;
  const hexagon = (
    <HexagonWithShadow size={SIZE} backgroundColor={face}>
      {isLocked ? (
        <Image source={imageRegistry.lockWithShadow} style={styles.lock} contentFit="contain" />
      ) : (
        <Text numberOfLines={1} style={[styles.figure, { color: figure }]}>
          {figureOf(rating)}
        </Text>
      )}
    </HexagonWithShadow>
  );
  return (
    <View style={styles.badge}>
      {onPress ? (
        <Press accessibilityLabel={words} hitSlop={4} onPress={onPress}>
          {hexagon}
        </Press>
      ) : (
        <View accessible accessibilityRole="image" accessibilityLabel={words}>
          {hexagon}
        </View>
      )}
      {!!label?.trim() && <Text style={styles.label}>{label}</Text>}
    </View>
  );
}

/**
 * The figure and the lock are fractions of this, so they scale with the hexagon.
 */
const SIZE = fontRatio(36);

const styles = StyleSheet.create({
  badge: { alignItems: 'center', alignSelf: 'center', maxWidth: percentOfWidth(20) },
  figure: {
    marginTop: fontRatio(3),
    fontFamily: fontFamilies.secondaryBold,
    fontSize: SIZE / 2.9,
  },
  lock: { width: SIZE / 2.3, height: SIZE / 2.3 },
  label: {
    marginTop: fontRatio(2),
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(10),
    textAlign: 'center',
    color: colorPalette.black,
  },
});
