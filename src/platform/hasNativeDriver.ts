import { Platform } from 'react-native';

/**
 * The `useNativeDriver` of animations of `transform` and `opacity`: a phone then moves them even while
 * scripts are busy. A browser has no such driver, and warns when it is asked for.
 */
export const hasNativeDriver = Platform.OS !== 'web';
