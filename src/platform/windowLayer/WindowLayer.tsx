import {
  Fragment,
  useEffect,
  useEffectEvent,
  useInsertionEffect,
  useState,
  type ComponentType,
  type PropsWithChildren,
} from 'react';
import { Animated, Modal, Platform, StyleSheet, useWindowDimensions } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { dismissKeyboard } from '../keyboard/keyboard';
import type { WindowLayerProps } from './types';

const ENTERS_MS = 250;

/** Or a list in the pop-up would leave its scrolling to the one that the pop-up was opened from. */
const WithListsOfItsOwn =
  (Modal as { Context?: ComponentType<PropsWithChildren> }).Context ?? Fragment;

/** Lies over every screen and the system's bars, for as long as it is mounted. */
export const WindowLayer = (props: WindowLayerProps) =>
  Platform.OS === 'ios' ? (
    <OverlayOfWindow {...props} />
  ) : (
    <Modal transparent statusBarTranslucent navigationBarTranslucent {...props} />
  );

/**
 * An iPhone refuses a second `Modal`, also while the first still goes, and two that close together
 * leave a window behind that takes every touch. Layers of the app's own window know no such order.
 */
function OverlayOfWindow({
  animationType = 'none',
  onRequestClose,
  onShow,
  children,
}: WindowLayerProps) {
  const { height } = useWindowDimensions();
  const [shown] = useState(() => new Animated.Value(animationType === 'none' ? 1 : 0));

  // Of a field beneath. Before one in here takes the focus.
  useInsertionEffect(() => dismissKeyboard(), []);

  useEffect(() => {
    const enter = Animated.timing(shown, {
      toValue: 1,
      duration: ENTERS_MS,
      useNativeDriver: true,
    });
    enter.start();
    return () => enter.stop();
  }, [shown]);

  const tell = useEffectEvent(() => onShow?.());
  useEffect(() => tell(), []);

  // Touches fall through what is wholly transparent.
  const opacity = shown.interpolate({ inputRange: [0, 1], outputRange: [0.02, 1] });
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <FullWindowOverlay>
      <Animated.View
        collapsable={false}
        // No touch reaches what the pop-up was opened from.
        onStartShouldSetResponder={() => true}
        onAccessibilityEscape={onRequestClose}
        style={[
          styles.layer,
          animationType === 'slide' ? { transform: [{ translateY }] } : { opacity },
        ]}
      >
        <WithListsOfItsOwn>{children}</WithListsOfItsOwn>
      </Animated.View>
    </FullWindowOverlay>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
