import { Platform } from 'react-native';

import { config } from '../config';

/** Google's map, except in builds for iOS that are trials or have no key for it: those show Apple's. */
export const MAP_PROVIDER: 'google' | undefined =
  Platform.OS === 'ios' && (config.ENV === 'staging' || !config.GOOGLE_MAPS_KEY)
    ? undefined
    : 'google';
