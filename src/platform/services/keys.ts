import { Platform } from 'react-native';

/**
 * Build-time keys that only the adapters of outside services need; `react-native.config.js` reads the
 * same names. A service without its key is left out of the native build and never called.
 * Browser builds import nothing from here: whoever opens the page could read it.
 */
export const keys = {
  CLEVERTAP_ACCOUNT_ID: process.env.EXPO_PUBLIC_CLEVERTAP_ACCOUNT_ID || '',
  /** Path of this platform's settings file for Firebase; only whether there is one counts here. */
  GOOGLE_SERVICES_FILE:
    (Platform.OS === 'ios'
      ? process.env.EXPO_PUBLIC_GOOGLE_SERVICES_PLIST
      : process.env.EXPO_PUBLIC_GOOGLE_SERVICES_JSON) || '',
  SINGULAR_KEY: process.env.EXPO_PUBLIC_SINGULAR_KEY || '',
  SINGULAR_SECRET_KEY: process.env.EXPO_PUBLIC_SINGULAR_SECRET_KEY || '',
  SUPPORT_CHAT_APP_KEY: process.env.EXPO_PUBLIC_SUPPORT_CHAT_APP_KEY || '',
  SUPPORT_CHAT_ACCESS_KEY: process.env.EXPO_PUBLIC_SUPPORT_CHAT_ACCESS_KEY || '',
} as const;
