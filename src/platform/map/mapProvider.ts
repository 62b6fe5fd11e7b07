import { Platform } from 'react-native';

import { config } from '../config';

/**
 * Whose map a phone shows. Google's needs a key, without which the first map would end the app on
 * Android: there is none then. An iPhone has Apple's, which staging builds show as well.
 */
export function mapProvider(): 'google' | 'apple' | null {
  const hasKey = config.GOOGLE_MAPS_KEY !== '';
  if (Platform.OS === 'ios') return hasKey && config.ENV !== 'staging' ? 'google' : 'apple';
  return hasKey ? 'google' : null;
}
