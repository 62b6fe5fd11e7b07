import type { View } from 'react-native';

/** Needed in a browser only: see `takeLostFocus.web.ts`. */
export const takeLostFocus = (_button: View | null): void => undefined;
