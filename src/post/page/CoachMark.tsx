/*
 * Shows a hint over a post's page that one can swipe on, and remembers in the key-value store that
 * a kind of post has had it. An effect waits for running interactions, looks up the kind's key,
 * and only if nothing is stored there starts a timer that sets `isShown`. Rendering then decides
 * by itself whether the hint may cover the page right now, so a popup or a hold puts it off
 * without losing it.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { afterInteractions } from '@/core/afterInteractions';
import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { keyValueStore } from '@/platform/keyValueStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ModalLayer } from '@/ui/popups/ModalLayer';
import { useUncovered } from '@/ui/popups/useUncovered';

interface Props {
  postType: string;
  /** Asks for it; lists and questions show it unasked. */
  coachMarkVisible?: boolean;
  /** It waits while something else has the screen. */
  isHeld: boolean;
}

const DELAY_MS = 1000;

/** Tells once for each kind of post that one can swipe to the next. */
export function CoachMark({ postType, coachMarkVisible = false, isHeld }: Props) {
  const [isShown, setShown] = useState(false);
  const hasPopup = useAppSelector(({ tokenReducer }) => tokenReducer.isTokenEarnedModalVisible);
  const { isTurned } = useRoom();
  // A 'list' qualifies with `coachMarkVisible` left at false, a 'simple_post' only with it set.
  // Turning the device makes this false, which runs the effect's cleanup and calls off a hint
  // still to come.
  const isWanted =
    !isTurned && (coachMarkVisible || postType === 'list' || postType === 'question');

  useEffect(() => {
    if (!isWanted) return;
    // The kind is part of the key, so 'PostCoachMarklist' being stored doesn't keep the hint from
    // questions.
    const key = `PostCoachMark${postType}`;
    let isGone = false;
    let timer: ReturnType<typeof setTimeout>;
    const callOff = afterInteractions(async () => {
      // The cleanup may run while the store is being read, when there is no timer yet to clear.
      // `isGone` is therefore checked after the await, and nothing is awaited between that check
      // and the timer's start.
      if ((await keyValueStore.get(key)) || isGone) return;
      void keyValueStore.set(key, 'shown');
      timer = setTimeout(() => setShown(true), DELAY_MS);
    });
    return () => {
      isGone = true;
      callOff();
      clearTimeout(timer);
    };
  }, [isWanted, postType]);

  // `isShown` stays true while this returns null; only `close` resets it.
  if (!useUncovered(isShown && !hasPopup && !isHeld)) return null;
  const close = () => setShown(false);
  return (
    <ModalLayer animationType="fade" onClose={close}>
      <View style={styles.backdrop}>
        {/* The page below has texts there, too. */}
        <LinearGradient
          colors={['transparent', '#000000d9']}
          locations={[0.5, 0.75]}
          pointerEvents="none"
          style={StyleSheet.absoluteFill}
        />
        <Image source={imageRegistry.swipeLeft} style={styles.hand} contentFit="contain" />
        <Text style={styles.small}>{strings.swipeLeft}</Text>
        <Text style={styles.large}>{strings.toSeeNextPost}</Text>
        <PrimaryButton width={fontRatio(124)} label={strings.btnOkayGotIt} onPress={close} />
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'flex-end',
    paddingHorizontal: percentOfWidth(5),
    paddingBottom: percentOfHeight(10),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  hand: { width: percentOfWidth(50), height: percentOfWidth(50) },
  small: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(12),
    color: colorPalette.white,
  },
  large: {
    marginBottom: fontRatio(12),
    fontFamily: fontFamilies.secondaryExtraBold,
    fontSize: fontRatio(18),
    color: colorPalette.white,
  },
});
