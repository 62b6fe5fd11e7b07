import { Platform } from 'react-native';

import { config } from '../config';

/** Google's map everywhere, except that trial builds for iOS do without its key. */
export const MAP_PROVIDER: 'google' | undefined =
  Platform.OS === 'ios' && config.ENV === 'staging' ? undefined : 'google';
