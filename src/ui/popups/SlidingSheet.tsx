import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { announceAnimation } from '@/core/afterInteractions';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { useRoom } from '@/core/tables/room';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { useReducedMotion } from '@/platform/reducedMotion';

import { ModalLayer } from './ModalLayer';
import { turnedStyles } from './turnedStyles';
import { Veil } from './Veil';

const SLIDE_MS = 300;
const BACKDROP_OPACITY = 0.3;

interface Props {
  isVisible: boolean;
  /** A tap on the backdrop, or the back button. */
  onDismiss: () => void;
  /** The sheet reaches the edge of the screen and keeps its content clear of the system's bar. */
  toTheEdge?: boolean;
  /** The sheet may be higher than half the screen. */
  isTall?: boolean;
  children: ReactNode;
}

/** Slides its content in from the bottom edge, and out again. It fades for who wants less motion. */
export function SlidingSheet({
  isVisible,
  onDismiss,
  toTheEdge = false,
  isTall = false,
  children,
}: Props) {
  const { height } = useWindowDimensions();
  const { isTurned } = useRoom();
  const insets = useSafeAreaInsets();
  const isStill = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));
  const [isMounted, setIsMounted] = useState(isVisible);
  if (isVisible && !isMounted) setIsMounted(true);

  useEffect(() => {
    if (!isMounted) return;
    announceAnimation(SLIDE_MS);
    const slide = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: SLIDE_MS,
      useNativeDriver: hasNativeDriver,
    });
    slide.start(({ finished }) => finished && !isVisible && setIsMounted(false));
    return () => slide.stop();
  }, [isMounted, isVisible, progress]);

  if (!isMounted) return null;

  /** Once is enough: the sheet may be on its way out. */
  const dismiss = () => {
    if (isVisible) onDismiss();
  };
  const between = (hidden: number, shown: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [hidden, shown] });
  return (
    <ModalLayer onClose={dismiss} isLeaving={!isVisible}>
      <Animated.View
        accessibilityViewIsModal
        pointerEvents={isVisible ? 'box-none' : 'none'}
        style={[
          styles.sheet,
          isTurned && [turnedStyles.card, { paddingTop: insets.top + fontRatio(10) }],
          {
            marginBottom: toTheEdge ? 0 : insets.bottom + fontRatio(10),
            ...(isStill
              ? { opacity: progress }
              : { transform: [{ translateY: between(isTall ? height : height / 2, 0) }] }),
          },
        ]}
      >
        {children}
      </Animated.View>
      {/* After the sheet, so that a browser gives the focus to the sheet's first button. */}
      <Animated.View style={[styles.backdrop, { opacity: between(0, BACKDROP_OPACITY) }]}>
        {/* A new one each time: it may have been on its way out. */}
        <Veil key={String(isVisible)} style={styles.fill} onPress={dismiss} />
      </Animated.View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, zIndex: -1, backgroundColor: colorPalette.darkBlack },
  fill: { flex: 1 },
  sheet: { marginTop: 'auto' },
});
