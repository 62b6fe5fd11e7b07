/*
 * Slides a hint card, with an arrow at its end, in from the right. Two entrances start counting at
 * the mount: one moves the whole row, the other only the texts within the card, so that the texts
 * arrive last. Both come from `useEntrance`, which turns a progress from 0 to 1 into an opacity
 * and a shift.
 */
import { Animated, Easing, StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { SolidShadowWrapper } from '@/ui/buttons/SolidShadowWrapper';
import { useMoveTo } from '@/ui/frame/useMoveTo';
import { SmallPicture } from '@/ui/images/SmallPicture';

export interface Hint {
  title: string;
  text: string;
}

/**
 * The card moves from 500 to 850 ms and the texts from 800 to 1150 ms, so the texts set off 50 ms
 * before the card rests. Changing one delay alone changes this overlap.
 */
const [CARD_AFTER_MS, TEXTS_AFTER_MS, SLIDE_MS] = [500, 800, 350];

/** Slides in beside the button that it points at. */
export function CoachMarkCard({ title, text }: Hint) {
  const card = useEntrance(CARD_AFTER_MS);
  const texts = useEntrance(TEXTS_AFTER_MS);
  return (
    <Animated.View style={[styles.row, card]}>
      <Animated.View style={styles.fill}>
        <SolidShadowWrapper shadowRadius={CORNER} shadowWidth={fontRatio(3)}>
          <Animated.View style={styles.card}>
            <Animated.View style={texts}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.text}>{text}</Text>
            </Animated.View>
          </Animated.View>
        </SolidShadowWrapper>
      </Animated.View>
      <SmallPicture source={imageRegistry.rightArrowWithShadow} style={styles.arrow} />
    </Animated.View>
  );
}

/** From the right, after a while. */
function useEntrance(delay: number) {
  const easing = Easing.out(Easing.cubic);
  const progress = useMoveTo(1, { from: 0, delay, duration: SLIDE_MS, easing });
  // A progress of 0 means 40 percent of the width to the right, 0.5 means 20 percent, and 1 means
  // in place. The shift of the texts adds to that of the row they sit in.
  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [percentOfWidth(40), 0],
  });
  return { opacity: progress, transform: [{ translateX }] };
}

const CORNER = fontRatio(8);

/**
 * `overflow: 'hidden'` on `card` keeps the texts within its round corners while they are still
 * shifted to the right.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  fill: { flex: 1 },
  card: {
    overflow: 'hidden',
    padding: fontRatio(12),
    borderRadius: CORNER,
    backgroundColor: colorPalette.eggPlant,
  },
  title: {
    fontFamily: fontFamilies.sofiaExtraBold,
    fontSize: fontRatio(20),
    lineHeight: fontRatio(24),
    color: colorPalette.pureWhite,
  },
  text: {
    marginTop: fontRatio(4),
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(15),
    color: colorPalette.pureWhite,
  },
  arrow: { width: fontRatio(28), height: fontRatio(24), marginBottom: fontRatio(12) },
});
