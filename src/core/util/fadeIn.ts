import { Easing, withTiming, type SharedValue } from 'react-native-reanimated';

/** Moves an opacity to 1 within 300 ms. */
export function fadeInAnimation(opacity: SharedValue<number>): SharedValue<number> {
  opacity.set(withTiming(1, { duration: 300, easing: Easing.linear }));
  return opacity;
}
