import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Dimensions, Easing, StyleSheet, View } from 'react-native';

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
  /** Where the form ends: above the safe area, and in some places above the tab bar. */
  const end = useRef<View>(null);

  useEffect(() => {
    const liftBy = (target: number, duration: number) => {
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
    };
    return onKeyboardChange(({ height, duration }) => {
      if (height === 0) return liftBy(0, duration);
      const keyboardTop = Dimensions.get('screen').height - height;
      end.current?.measureInWindow((_x, y) => liftBy(Math.max(0, y - keyboardTop), duration));
    });
  }, [lift]);

  return (
    <>
      <View ref={end} collapsable={false} style={styles.end} />
      <Animated.View
        style={[styles.footer, { transform: [{ translateY: lift }] }]}
        onLayout={({ nativeEvent }) => {
          const { height } = nativeEvent.layout;
          if (height !== footerHeight) setFooterHeight(height);
        }}
      >
        {children}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  end: { position: 'absolute', bottom: 0 },
  footer: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
