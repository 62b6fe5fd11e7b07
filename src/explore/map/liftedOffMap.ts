import type { ViewStyle } from 'react-native';

/** The shadow of what floats over the map. */
export const liftedOffMap: ViewStyle = { boxShadow: '0 2px 6px rgba(0, 0, 0, 0.22)' };
