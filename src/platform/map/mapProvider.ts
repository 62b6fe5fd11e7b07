import { Platform } from 'react-native';

import { config } from '../config';

/** Google's map, except on iPhones in staging builds or without a key for it: those show Apple's. */
export const MAP_PROVIDER: 'google' | undefined =
  Platform.OS === 'ios' && (config.ENV === 'staging' || !config.GOOGLE_MAPS_KEY)
    ? undefined
    : 'google';
