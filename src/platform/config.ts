import { Platform } from 'react-native';

/**
 * Build-time settings. Expo writes `process.env.EXPO_PUBLIC_…` into the bundle, so each must be
 * named in full here; `scripts/` passes the plain names (BASE_URL …) on under that prefix.
 */
const ownOrigin = Platform.OS === 'web' ? `${globalThis.location?.origin ?? ''}/` : '';

export const config = {
  /** The backend's address, ending in a slash. A browser build talks to the origin that served it. */
  BASE_URL: process.env.EXPO_PUBLIC_BASE_URL || ownOrigin,
  X_API_KEY: process.env.EXPO_PUBLIC_X_API_KEY || '',
  /** "production" sends data of real users to the outside services; anything else is a trial. */
  ENV: process.env.EXPO_PUBLIC_ENV || 'sandbox',
  MIX_PANEL_KEY: process.env.EXPO_PUBLIC_MIX_PANEL_KEY || '',
  GROWTH_KEY: process.env.EXPO_PUBLIC_GROWTH_KEY || '',
  /** Host of the feature-flag service, without a slash at the end. */
  GROWTH_HOST: process.env.EXPO_PUBLIC_GROWTH_HOST || ownOrigin.replace(/\/$/, ''),
  SINGULAR_KEY: process.env.EXPO_PUBLIC_SINGULAR_KEY || '',
  SINGULAR_SECRET_KEY: process.env.EXPO_PUBLIC_SINGULAR_SECRET_KEY || '',
  USER_EXPERIOR_KEY: process.env.EXPO_PUBLIC_USER_EXPERIOR_KEY || '',
  FB_APP_ID: process.env.EXPO_PUBLIC_FB_APP_ID || '',
} as const;
