import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';

/** The edge swipe that goes back is off on iOS; Android keeps its own gesture. */
export const keepOnSwipe: NativeStackNavigationOptions =
  Platform.OS === 'ios' ? { gestureEnabled: false } : {};

/** Fades in while rising, instead of sliding in from the right. */
export const fadeUp: NativeStackNavigationOptions = { animation: 'fade_from_bottom' };

export const slideUpOnAndroid: NativeStackNavigationOptions = {
  animation: Platform.OS === 'ios' ? 'default' : 'slide_from_bottom',
};

/** Lies over the screen beneath, which stays visible around it. */
export const modal: NativeStackNavigationOptions = {
  presentation: 'transparentModal',
  animation: Platform.OS === 'ios' ? 'slide_from_bottom' : 'none',
};

/** For a whole page that others open from. Over a modal one, an iPhone would draw them as sheets. */
export const modalPage: NativeStackNavigationOptions =
  Platform.OS === 'ios' ? { animation: 'slide_from_bottom' } : modal;
