/*
 * Leads a new player through the game in five steps, darkening the screen around one part at a
 * time. The step picks an element, measuring it moves the light there and brings up the hint, and
 * the hint's button moves to the next step or ends the tour. Two states follow each other: the
 * step that is wanted, and the spot last measured, which carries the step it belongs to. The hint
 * shows only while the two agree, so it can't appear beside the wrong part.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState, type RefObject } from 'react';
import { StyleSheet, Text, View, type LayoutRectangle } from 'react-native';

import { afterInteractions } from '@/core/afterInteractions';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ModalLayer } from '@/ui/popups/ModalLayer';

import type { QuestionParts } from './GameQuestionSection';

/**
 * The order of the tour, which next follows by index. Another name here also needs an element to
 * light and an entry in INFO or SWIPES.
 */
const STEPS = ['first', 'second', 'third', 'fourth', 'fifth'] as const;
type Step = (typeof STEPS)[number];

/** Tells where an element lies once its screen has come in. Returns what calls it off. */
function measureAtRest(element: View | null, tell: (spot: LayoutRectangle) => void): () => void {
  // Measurements come back later, so calling off has to silence one that is already under way,
  // besides the look that has not begun.
  let isWanted = true;
  const look = (lastX?: number) =>
    element?.measureInWindow((x, y, width, height) => {
      if (!isWanted) return;
      // An element is at rest when two looks in a row find the same x. The first look has nothing
      // to compare with, so there are at least two: an x of 300, 120, 0 and 0 takes four looks and
      // tells at the last. Only x is compared, so movement up or down is not waited for, and a
      // height of 0 tells nothing.
      if (x !== lastX) requestAnimationFrame(() => look(x));
      else if (height > 0) tell({ x, y, width, height });
    });
  const callOff = afterInteractions(() => look());
  return () => {
    isWanted = false;
    callOff();
  };
}

interface Props extends QuestionParts {
  pill: RefObject<View | null>;
  onEnd: () => void;
  /** The back button: the tour starts over with the next game. */
  onLeave: () => void;
}

/** Explains the first game, one part of it after another in the light. */
export function CoachMarkSection({ text, cards, whole, pill, onEnd, onLeave }: Props) {
  const [step, setStep] = useState<Step>('first');
  /** The light stays with the part before until the next one is measured. */
  const [spot, setSpot] = useState<LayoutRectangle & { step: Step }>();
  const elements = {
    first: text,
    second: cards,
    third: cards,
    fourth: whole,
    fifth: pill,
  };

  // As an effect event it sees the current step and refs without making them dependencies of the
  // effect below.
  const measure = useEffectEvent(() =>
    measureAtRest(elements[step].current, (found) => setSpot({ ...found, step })),
  );
  // Hands on the function that calls the measuring off, so a new step or unmounting stops the one
  // before.
  useEffect(() => measure(), [step]);

  const next = () => {
    // After the fifth step, index 4 + 1 is past the end of the array and gives undefined, which
    // ends the tour.
    const following = STEPS[STEPS.indexOf(step) + 1];
    if (following) setStep(following);
    else onEnd();
  };

  // Before the first measurement the layer is empty, with neither light nor hint.
  return (
    <ModalLayer animationType="fade" onClose={onLeave}>
      {spot && (
        <>
          <View
            style={[
              styles.light,
              {
                top: spot.y - MARGIN,
                left: spot.x - MARGIN,
                width: spot.width + 2 * MARGIN,
                height: spot.height + 2 * MARGIN,
              },
            ]}
          />
          {spot.step === step && <Hint step={step} spot={spot} onPress={next} />}
        </>
      )}
    </ModalLayer>
  );
}

interface HintProps<Of extends Step> {
  step: Of;
  spot: LayoutRectangle;
  onPress: () => void;
}

/**
 * The comparison also narrows the type, so each box gets only the steps its own table has.
 */
const Hint = ({ step, ...hint }: HintProps<Step>) =>
  step === 'first' || step === 'fifth' ? (
    <InfoBox step={step} {...hint} />
  ) : (
    <SwipeHint step={step} {...hint} />
  );

const INFO = {
  first: {
    text: 'Your fellow foodies are searching for\n recommendations! 👀',
    arrow: { left: 0 },
  },
  fifth: {
    text: 'Earn points for every question and recommendation!',
    arrow: { right: percentOfWidth(25) },
  },
};

/**
 * Stands below the lit part: one at y 100 with a height of 60 ends at 160, and the box begins
 * fontRatio(25) under that.
 */
function InfoBox({ step, spot, onPress }: HintProps<keyof typeof INFO>) {
  const { text, arrow } = INFO[step];
  return (
    <View style={[styles.info, { top: spot.y + spot.height + fontRatio(25) }]}>
      <View style={styles.box}>
        <Image source={imageRegistry.gameCoachmarkArrow} style={[styles.arrow, arrow]} />
        <Text style={styles.infoText}>{text}</Text>
      </View>
      <PrimaryButton label="OKAY, GOT IT!" width={BUTTON} onPress={onPress} />
    </View>
  );
}

const SWIPES = {
  second: { title: 'Swipe right', text: 'to like & upvote', picture: 'swipeRight' },
  third: { title: 'Swipe left', text: 'If not for you?', picture: 'swipeLeft' },
  fourth: { title: 'Swipe down', text: 'to Skip to the next question', picture: 'swipeLeft' },
} as const;

function SwipeHint({ step, spot, onPress }: HintProps<keyof typeof SWIPES>) {
  const { title, text, picture } = SWIPES[step];
  // On small phones, half the card is less than the picture: its words would lie on the card.
  const aside = spot.y + Math.max(spot.height / 2, spot.height - PICTURE);
  // Take a picture 150 high. Beside a card of 400 the hint starts 250 down, so the picture ends
  // level with the card; beside one of 240 it starts at half, 120, and the picture reaches 30
  // below it.
  const places = {
    second: { top: aside, left: spot.x + spot.width - fontRatio(180) },
    third: { top: aside, left: 0 },
    fourth: { top: spot.y + spot.height - fontRatio(160), left: 0, width: percentOfWidth(100) },
  };
  return (
    <View style={[styles.hint, places[step]]}>
      <Image
        source={imageRegistry[picture]}
        contentFit="contain"
        style={step === 'fourth' ? styles.down : styles.aside}
      />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
      <PrimaryButton label="OKAY!" width={BUTTON} onPress={onPress} />
    </View>
  );
}

/**
 * These have to stand above the styles, which read PICTURE as soon as the module loads. The
 * components further up read them only when they draw.
 */
const MARGIN = fontRatio(5);
const BUTTON = fontRatio(124);
const PICTURE = fontRatio(150);

/**
 * The picture for swiping down is the one for swiping left, turned a quarter counterclockwise. A
 * transform leaves the layout as it was, so a box of 150 by 200 looks 200 by 150 and has 25 bare
 * at its top and bottom; the negative margin draws the words up towards it.
 */
const styles = StyleSheet.create({
  light: {
    position: 'absolute',
    borderRadius: fontRatio(8),
    // Everything else lies in its shadow.
    boxShadow: `0 0 0 ${2 * percentOfHeight(100)}px rgba(0, 0, 0, 0.8)`,
  },
  info: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'flex-end',
    gap: fontRatio(14),
    width: percentOfWidth(85),
  },
  box: {
    width: '100%',
    padding: fontRatio(12),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
  },
  arrow: {
    position: 'absolute',
    top: -fontRatio(12),
    width: fontRatio(20),
    height: fontRatio(20),
  },
  infoText: { ...textStyles.body, textAlign: 'center' },
  hint: { position: 'absolute', alignItems: 'center', gap: fontRatio(4), width: fontRatio(200) },
  aside: { width: fontRatio(200), height: PICTURE },
  down: {
    width: fontRatio(150),
    height: fontRatio(200),
    marginBottom: -fontRatio(40),
    transform: [{ rotate: '-90deg' }],
  },
  title: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
    color: colorPalette.pureWhite,
  },
  text: {
    marginBottom: fontRatio(8),
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(18),
    lineHeight: fontRatio(24),
    textAlign: 'center',
    color: colorPalette.pureWhite,
  },
});
