/**
 * Build-time keys that only the adapters in this folder need; `react-native.config.js` reads the
 * same names. A service without its key is left out of the native build and never called.
 */
export const keys = {
  CLEVERTAP_ACCOUNT_ID: process.env.EXPO_PUBLIC_CLEVERTAP_ACCOUNT_ID || '',
  /** Path of Firebase's settings file; only whether there is one counts here. */
  GOOGLE_SERVICES_FILE: process.env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE || '',
  SUPPORT_CHAT_APP_KEY: process.env.EXPO_PUBLIC_SUPPORT_CHAT_APP_KEY || '',
  SUPPORT_CHAT_ACCESS_KEY: process.env.EXPO_PUBLIC_SUPPORT_CHAT_ACCESS_KEY || '',
} as const;
