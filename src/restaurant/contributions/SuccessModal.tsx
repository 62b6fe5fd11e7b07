/*
 * Fades a message in, holds it, fades it out and then tells the parent to drop it. One animated
 * opacity drives all of this, and the effect restarts it when the message or the duration changes.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { useAnnounced } from '@/ui/frame/useAnnounced';
import { SmallPicture } from '@/ui/images/SmallPicture';

const FADE_MS = 200;

interface Props {
  message: string;
  /** How long it stays, in milliseconds. */
  duration?: number;
  onDismiss: () => void;
}

/** Thanks somebody for what they added, at the foot of the page. It goes by itself. */
export function SuccessModal({ message, duration = 2500, onDismiss }: Props) {
  // Made once through the initializer, so later renders go on with the same value.
  const [opacity] = useState(() => new Animated.Value(0));
  // Calls the latest `onDismiss` without being a dependency. `Contributions` passes a new function
  // at each render, which would otherwise restart the fade.
  const dismiss = useEffectEvent(onDismiss);
  useAnnounced(message);

  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: FADE_MS,
        useNativeDriver: hasNativeDriver,
      });
    // With a duration of 3000 it takes 200 + 3000 + 200 = 3400 ms.
    const showing = Animated.sequence([fade(1), Animated.delay(duration), fade(0)]);
    // A stopped animation reports `finished` as false, so unmounting early doesn't dismiss. The
    // parent keeps the message and can show it again.
    showing.start(({ finished }) => finished && dismiss());
    return () => {
      showing.stop();
      // The next message fades in from nothing, not from where this one stopped.
      opacity.setValue(0);
    };
  }, [message, duration, opacity]);

  return (
    <Animated.View style={[styles.box, { opacity }]}>
      <SmallPicture source={imageRegistry.imgCheckCircle} style={styles.check} />
      <Text style={styles.text}>{message}</Text>
    </Animated.View>
  );
}

/**
 * Touches go through the box to the page under it.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    right: 50,
    bottom: percentOfHeight(4),
    left: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 10,
    borderRadius: 5,
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '1px 2px 6px rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
  check: { width: fontRatio(13.5), height: fontRatio(13.5) },
  text: { ...textStyles.strongBody, flexShrink: 1 },
});
