import { Platform, type ViewStyle } from 'react-native';

/** A style that only browsers know. Phones get nothing of it. */
export const browserStyle = (style: Record<string, string>): ViewStyle | undefined =>
  Platform.OS === 'web' ? (style as ViewStyle) : undefined;
