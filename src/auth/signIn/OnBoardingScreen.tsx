/*
 * Plays a series of full-screen pictures and then opens the login screen. An interval advances the
 * turn, from which the shown picture, the colour of the status bar and the picture to fetch ahead
 * are derived. The button leads to the same place at any moment. With reduced motion no interval
 * runs, and the last picture stands still until the button is pressed.
 */
import { Image } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';
import { useReducedMotion } from '@/platform/reducedMotion';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';

import { CTA_NAME, CTA_SOURCE, triggerCtaEvent } from './ctaEvent';

/**
 * Functions instead of images, so that an entry of the registry is read only when its picture is
 * to be shown or fetched ahead.
 */
const PICTURES = [
  () => imageRegistry.intro1,
  () => imageRegistry.intro2,
  () => imageRegistry.intro3,
  () => imageRegistry.intro4,
  () => imageRegistry.intro5,
  () => imageRegistry.intro6,
  () => imageRegistry.intro7,
  () => imageRegistry.intro8,
  () => imageRegistry.intro9,
  () => imageRegistry.intro10,
];
const LAST = PICTURES.length - 1;
/** From here on it is night. */
const FIRST_DARK = 7;
const PICTURE_MS = 800;

/**
 * What a new person sees first: a day of food and friends, which ends at the login screen. Who wants
 * no motion sees its last picture and goes on when they like.
 */
export function OnBoardingScreen({ navigation, route }: ScreenProps<'OnBoarding'>) {
  const isStill = useReducedMotion();
  const [turn, setTurn] = useState(0);
  const index = isStill ? LAST : turn;
  // The same count as turn, in a ref because the interval's callback would go on seeing the turn
  // of the render that created it. It also outlives a restart of the effect, which then continues
  // from the picture reached instead of the first.
  const shown = useRef(0);
  const { params } = route;

  useEffect(() => {
    if (isStill) return;
    const timer = setInterval(() => {
      if (shown.current < LAST) {
        shown.current += 1;
        setTurn(shown.current);
        return;
      }
      // Reached one tick after the last picture has appeared: the ninth tick, at 7200 ms, shows
      // it, and the tenth, at 8000 ms, comes here. The timer has to stop because this screen can
      // stay mounted below the next one; otherwise it would send away a person who comes back.
      clearInterval(timer);
      // Somebody who has used the button is already further on.
      if (navigation.isFocused()) navigation.navigate('Login', params);
    }, PICTURE_MS);
    return () => clearInterval(timer);
  }, [navigation, params, isStill]);

  const getStarted = () => {
    // Counted only when the last picture is showing, so a press during the earlier ones goes on
    // without an event. With reduced motion the last picture is the one shown, and a press counts.
    if (index === LAST) triggerCtaEvent(CTA_NAME.ONBOARD_INTRO, CTA_SOURCE.ONBOARD_INTRO);
    navigation.navigate('Login', params);
  };

  return (
    <View style={styles.page}>
      <ScreenStatusBar
        backgroundColor={index < FIRST_DARK ? colorPalette.white : colorPalette.black}
      />
      <Image
        source={PICTURES[index]?.()}
        style={StyleSheet.absoluteFill}
        contentFit="cover"
        transition={isStill ? null : FADE}
        priority="high"
      />
      {/* Fetched while the one before it shows, so that no picture comes late. */}
      {index < LAST && <Image source={PICTURES[index + 1]?.()} style={styles.ahead} />}
      <View style={styles.band}>
        <PrimaryButton
          next
          label={strings.lblGetStarted.toUpperCase()}
          fontSize={fontRatio(14)}
          onPress={getStarted}
        />
      </View>
    </View>
  );
}

const FADE = { duration: 200 };

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colorPalette.eggPlant },
  ahead: { position: 'absolute', width: 1, height: 1, opacity: 0 },
  band: {
    position: 'absolute',
    bottom: percentOfHeight(2),
    left: 0,
    right: 0,
    height: percentOfHeight(15.6),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
