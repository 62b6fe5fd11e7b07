import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { onKeyboardChange } from '@/platform/keyboard/keyboard';

/** The curve of the iPhone's keyboard. */
const KEYBOARD_EASING = Easing.bezier(0.38, 0.7, 0.125, 1);

interface Props {
  children: ReactNode;
  footerHeight: number;
  setFooterHeight: (height: number) => void;
}

/** A form's footer on an iPhone: lies over the end of the form and rides up on the keyboard. */
export function AnimatedFooter({ children, footerHeight, setFooterHeight }: Props) {
  const [lift] = useState(() => new Animated.Value(0));
  const lifted = useRef(0);
  const { bottom } = useSafeAreaInsets();

  useEffect(
    () =>
      onKeyboardChange(({ height, duration }) => {
        // The footer's container already ends above the safe area.
        const target = Math.max(0, height - bottom);
        if (target === lifted.current) return;
        lifted.current = target;
        if (target === 0) {
          lift.stopAnimation();
          lift.setValue(0);
          return;
        }
        Animated.timing(lift, {
          toValue: -target,
          duration,
          easing: KEYBOARD_EASING,
          useNativeDriver: true,
        }).start();
      }),
    [bottom, lift],
  );

  return (
    <Animated.View
      style={[styles.footer, { transform: [{ translateY: lift }] }]}
      onLayout={({ nativeEvent }) => {
        const { height } = nativeEvent.layout;
        if (height !== footerHeight) setFooterHeight(height);
      }}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  footer: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
