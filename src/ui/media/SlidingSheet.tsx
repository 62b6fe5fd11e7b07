/*
 * Slides its children up from below over a darkening backdrop, inside a modal. One animated value
 * from 0 to 1 drives both the backdrop's opacity and the sheet's offset. The caller's isVisible
 * sets the direction, while isMounted keeps the modal alive until the way out has ended.
 * Dismissals are only reported: the sheet leaves when the caller turns isVisible off.
 */
import { useEffect, useState, type ReactNode } from 'react';
import {
  Animated,
  Modal,
  Platform,
  Pressable,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { announceAnimation } from '@/core/afterInteractions';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { onBackButton } from '@/platform/backButton/backButton';

const SLIDE_MS = 300;
/**
 * Reached at progress 1; halfway the backdrop stands at 0.15.
 */
const BACKDROP_OPACITY = 0.3;

interface Props {
  isVisible: boolean;
  /** A tap on the backdrop, or the back button. */
  onDismiss: () => void;
  children: ReactNode;
}

/** A modal sheet that slides in from the bottom edge. */
export function SlidingSheet({ isVisible, onDismiss, children }: Props) {
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const [progress] = useState(() => new Animated.Value(0));
  const [isMounted, setIsMounted] = useState(isVisible);
  // Set during render, so the modal is there before the effect starts the slide in.
  if (isVisible && !isMounted) setIsMounted(true);

  useEffect(() => {
    if (!isMounted) return;
    announceAnimation(SLIDE_MS);
    const slide = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: SLIDE_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    // A slide that was stopped reports finished as false. Reopening halfway out therefore doesn't
    // unmount the sheet.
    slide.start(({ finished }) => finished && !isVisible && setIsMounted(false));
    return () => slide.stop();
  }, [isMounted, isVisible, progress]);

  // Listens only while visible, not during the slide out. A new onDismiss registers the listener
  // again.
  useEffect(() => {
    if (!isVisible) return;
    return onBackButton(() => {
      onDismiss();
      return true;
    });
  }, [isVisible, onDismiss]);

  if (!isMounted) return null;
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onDismiss}>
      <Animated.View
        style={[
          styles.backdrop,
          {
            opacity: progress.interpolate({
              inputRange: [0, 1],
              outputRange: [0, BACKDROP_OPACITY],
            }),
          },
        ]}
      >
        <Pressable aria-hidden tabIndex={-1} style={styles.fill} onPress={onDismiss} />
      </Animated.View>
      <Animated.View
        accessibilityViewIsModal
        style={[
          styles.sheet,
          {
            width: width - fontRatio(32),
            marginBottom: Math.max(insets.bottom, fontRatio(16)),
            transform: [
              {
                translateY: progress.interpolate({
                  inputRange: [0, 1],
                  outputRange: [height / 2, 0],
                }),
              },
            ],
          },
        ]}
      >
        {children}
      </Animated.View>
    </Modal>
  );
}

/**
 * The automatic top margin pushes the sheet to the bottom edge.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colorPalette.darkBlack },
  fill: { flex: 1 },
  sheet: { marginTop: 'auto', alignSelf: 'center' },
});
