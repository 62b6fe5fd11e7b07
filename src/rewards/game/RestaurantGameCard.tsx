/*
 * Draws one card of the pile and moves it. A single animated offset carries the drag, the spring
 * back and the flight, and the tilt is derived from it. The card doesn't decide anything itself: a
 * long enough swipe is reported through `onSwipe`, and the flight starts when the owner answers
 * with `actionType`. A decision made by a button arrives the same way, without a swipe before it.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { panX } from '@/ui/carousel/panStyles';
import { useAxisDrag } from '@/ui/carousel/useAxisDrag';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { SmallPicture } from '@/ui/images/SmallPicture';

import { PHASE_MS, type CardAction } from './playGame';
import type { GameRestaurant } from './types';

/** A card that is let go nearer to its place than this goes back there. */
const SWIPE = 40;
/**
 * Where the flight ends, to either side. In a window of 400, with 56 taken off, it is 2 * 344 =
 * 688.
 */
const FAR = 2 * (percentOfWidth(100) - fontRatio(56));
/** How far a card moves while it turns by a degree. */
const POINTS_PER_DEGREE = 12;
/**
 * The tilt at the end of the flight: 688 / 12 is about 57 degrees. Since it grows evenly with the
 * offset, a card dragged by 120 is turned by 10.
 */
const TURN = `${FAR / POINTS_PER_DEGREE}deg`;

interface Props {
  item: GameRestaurant;
  side: number;
  isOnTop: boolean;
  /** What was decided about it: then it flies. */
  actionType?: CardAction;
  onSwipe: (action: CardAction) => void;
}

/** A recommended restaurant, to be swiped to the right or to the left. */
export function RestaurantGameCard({ item, side, isOnTop, actionType, onSwipe }: Props) {
  // Made once and kept for the life of the card; a new value on a later rendering would cut the
  // drag off from what is drawn.
  const [offset] = useState(() => new Animated.Value(0));
  // A ref, because it is only read when the flight starts and needn't draw the card again.
  const wasSwiped = useRef(false);

  // The flight starts from wherever the finger left the card, as only the target is given. It
  // lasts as long as the game's `flying` phase, after which the game turns to the next card, so
  // both must keep using the same length. Nothing here puts the offset back to 0.
  useEffect(() => {
    if (!actionType) return;
    Animated.timing(offset, {
      toValue: actionType === 'skip' ? -FAR : FAR,
      duration: PHASE_MS.flying,
      // A swipe goes on; a button first shows what it does.
      easing: wasSwiped.current ? Easing.out(Easing.quad) : Easing.in(Easing.quad),
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [actionType, offset]);

  const drag = useAxisDrag({
    horizontal: true,
    onDrag: (travel) => offset.setValue(travel),
    onRelease(travel) {
      // Set before `onSwipe` is called, so that the effect finds it when `actionType` arrives. A
      // travel of exactly 40 springs back, 41 is an upvote and -41 a skip.
      wasSwiped.current = Math.abs(travel) > SWIPE;
      if (wasSwiped.current) onSwipe(travel < 0 ? 'skip' : 'upvote');
      else Animated.spring(offset, { toValue: 0, useNativeDriver: hasNativeDriver }).start();
    },
  });

  // The two ends mirror each other, so the card leans to the side it is moved to and stands
  // upright at 0.
  const rotate = offset.interpolate({ inputRange: [-FAR, FAR], outputRange: [`-${TURN}`, TURN] });
  // Only the top card can be dragged, and only until it is decided: a grab during the flight would
  // set the offset against the running animation. The cards below are hidden from screen readers.
  return (
    <Animated.View
      {...(isOnTop && !actionType && drag)}
      aria-hidden={!isOnTop}
      style={[
        styles.card,
        panX,
        { width: side, height: side, transform: [{ translateX: offset }, { rotate }] },
      ]}
    >
      <GumletScaledImage
        source={{ uri: item.image_url }}
        contentFit="cover"
        style={{ width: side, height: side }}
      />
      <LinearGradient colors={SHADE} style={styles.texts}>
        <Text
          accessibilityRole="header"
          numberOfLines={2}
          style={[styles.name, item.name.length > LONG_NAME && styles.longName]}
        >
          {item.name}
        </Text>
        <Text numberOfLines={1} style={styles.cuisines}>
          {item.cuisines.join(', ')}
        </Text>
      </LinearGradient>
      <View accessible accessibilityLabel={`${item.total_upvotes} upvotes`} style={styles.upvotes}>
        <SmallPicture source={imageRegistry.upvoteProfile} style={styles.arrow} />
        <Text style={styles.count}>{item.total_upvotes}</Text>
      </View>
      {actionType && (
        <View style={styles.decision}>
          <Image
            source={actionType === 'skip' ? imageRegistry.swipeUnselect : imageRegistry.swipeSelect}
            style={styles.mark}
          />
        </View>
      )}
    </Animated.View>
  );
}

/** More letters than one line holds at their full size. */
const LONG_NAME = 16;
/**
 * Runs from dark at the top to clear at the bottom of the upper half, so that white letters can be
 * read on a bright picture.
 */
const SHADE = ['rgba(0, 0, 0, 0.85)', 'rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0)'] as const;

/**
 * Cards are placed absolutely, so those of one pile cover each other, and `overflow` cuts the
 * square picture to the round corners. `longName` comes after `name` in the style list and thus
 * wins: 16 letters keep the full size, 17 get the smaller one.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    overflow: 'hidden',
    borderRadius: fontRatio(16),
    backgroundColor: colorPalette.black,
  },
  texts: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: '50%',
    alignItems: 'center',
    paddingTop: fontRatio(14),
    paddingHorizontal: fontRatio(14),
  },
  name: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(28),
    lineHeight: fontRatio(34),
    color: colorPalette.pureWhite,
  },
  longName: { fontSize: fontRatio(22), lineHeight: fontRatio(27), textAlign: 'center' },
  cuisines: {
    fontFamily: fontFamilies.sofiaRegular,
    fontSize: fontRatio(16),
    lineHeight: fontRatio(21),
    color: colorPalette.pureWhite,
  },
  upvotes: {
    position: 'absolute',
    right: fontRatio(12),
    bottom: fontRatio(12),
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(4),
    paddingVertical: fontRatio(5),
    paddingHorizontal: fontRatio(10),
    borderRadius: fontRatio(20),
    backgroundColor: colorPalette.pureWhite,
  },
  arrow: { width: fontRatio(16), height: fontRatio(16) },
  count: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
    color: colorPalette.black,
  },
  decision: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  mark: { width: fontRatio(110), height: fontRatio(110) },
});
