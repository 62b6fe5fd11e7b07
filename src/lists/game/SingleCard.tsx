/*
 * Draws one restaurant as a pressable card for either side of a pair: `left` picks the direction
 * of the shadow, mirrors the pattern and is what a press reports. Without an item the card keeps
 * its size, but it can't be pressed and is hidden from screen readers. The layers lie in the order
 * they are written: the green that grows with `backgroundScale`, the pattern, the loader dots, and
 * the texts on top.
 */
import { Image } from 'expo-image';
import { Animated, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';
import { Press } from '@/ui/buttons/Press';
import { SolidShadowWrapper } from '@/ui/buttons/SolidShadowWrapper';

import type { ComparedRestaurant } from '../types';

interface Props {
  /** Nothing is a card whose restaurant is still to come. */
  item?: ComparedRestaurant;
  left?: boolean;
  /** From 0 to 1: how much of the card is green, from the middle on. */
  backgroundScale?: Animated.Value;
  /**
   * Gets the `left` of this card, so one handler can serve both cards.
   */
  onClick?: (isLeft: boolean) => void;
  cardWidth: number;
  cardHeight: number;
  /**
   * Only adds the dots: whether the card can be pressed depends on `item` alone.
   */
  isLoading?: boolean;
}

/**
 * Shared by the shadow, the face and the green layer, so that their corners match.
 */
const RADIUS = percentOfWidth(7);

/** A restaurant to choose. */
export function SingleCard({
  item,
  left = true,
  backgroundScale,
  onClick,
  cardWidth,
  cardHeight,
  isLoading = false,
}: Props) {
  const size = { width: cardWidth, height: cardHeight };
  // Judged by height alone: it cuts the name from three lines to two, and shrinks both texts.
  const isSmall = cardHeight <= percentOfWidth(20);
  /** Outlets of one name differ at its end. */
  const isLong = (item?.restaurant_name ?? '').length > LONG_NAME;
  return (
    <SolidShadowWrapper
      shadowWidth={3}
      shadowRadius={RADIUS}
      shadowDirection={left ? 'left' : 'right'}
    >
      <Press
        accessibilityLabel={
          item && [item.restaurant_name, item.location].filter(Boolean).join(', ')
        }
        aria-hidden={!item}
        disabled={!item}
        onPress={() => onClick?.(left)}
        // It turns green instead of pale.
        style={() => [styles.face, size]}
      >
        {backgroundScale && (
          <Animated.View style={[styles.chosen, { transform: [{ scale: backgroundScale }] }]} />
        )}
        <Image
          source={imageRegistry.dotBg}
          tintColor={colorPalette.black}
          style={[styles.pattern, !left && styles.mirrored]}
        />
        {isLoading && <VectorAnimation source={imageRegistry.loaderDots} style={styles.dots} />}
        {item && (
          <View style={styles.texts}>
            <Text
              numberOfLines={isSmall ? 2 : 3}
              style={[
                styles.name,
                (isSmall || isLong) && styles.smallName,
                isSmall && isLong && styles.tightName,
              ]}
            >
              {item.restaurant_name}
            </Text>
            {item.location !== '' && (
              <Text numberOfLines={1} style={[styles.location, isSmall && styles.smallLocation]}>
                {item.location}
              </Text>
            )}
          </View>
        )}
      </Press>
    </SolidShadowWrapper>
  );
}

/**
 * The name's other sizes are fractions of this. If it comes to 18, a short name on a large card
 * gets 18, a small card or a long name 14.4, and both together 12.6. Twenty letters are not yet
 * long, 21 are. Later styles win, so `tightName` has to stay last in the array.
 */
const NAME = fontRatio(18);
/** More letters than two lines hold at their full size. */
const LONG_NAME = 20;
/**
 * On a small card the size and the line height both shrink to four fifths: 10 and 15 would become
 * 8 and 12.
 */
const LOCATION = fontRatio(10);

/**
 * The face clips what it holds, which keeps the pattern inside the round corners. The pattern's
 * opacity is 17 / 255, about 7 percent.
 */
const styles = StyleSheet.create({
  face: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colorPalette.darkBlack,
    borderRadius: RADIUS,
    backgroundColor: colorPalette.newLightYellow,
  },
  chosen: {
    ...StyleSheet.absoluteFill,
    borderRadius: RADIUS,
    backgroundColor: colorPalette.green,
  },
  pattern: { ...StyleSheet.absoluteFill, opacity: 0x11 / 0xff },
  mirrored: { transform: [{ scaleX: -1 }] },
  dots: { width: percentOfWidth(20), height: percentOfWidth(20) },
  // The badge between the cards lies over their edges.
  texts: { maxWidth: '100%', paddingHorizontal: percentOfWidth(4) },
  name: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: NAME,
    lineHeight: NAME * 1.2,
    textAlign: 'center',
    color: colorPalette.black,
  },
  smallName: { fontSize: NAME * 0.8, lineHeight: NAME * 0.95 },
  // Clear of the round corners.
  tightName: { fontSize: NAME * 0.7, lineHeight: NAME * 0.85 },
  location: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: LOCATION,
    lineHeight: LOCATION * 1.5,
    textAlign: 'center',
    color: colorPalette.black,
  },
  smallLocation: { fontSize: LOCATION * 0.8, lineHeight: LOCATION * 1.2 },
});
