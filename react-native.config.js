/**
 * The native parts of the outside services go into a build only when the build has their keys:
 * most of them refuse to start, or even to compile, without. Same names as in
 * `src/platform/services/keys.ts` and `src/platform/config.ts`.
 */
const FIREBASE = { android: 'GOOGLE_SERVICES_JSON', ios: 'GOOGLE_SERVICES_PLIST' };
const NEEDS = {
  'mixpanel-react-native': 'MIX_PANEL_KEY',
  'react-native-get-random-values': 'MIX_PANEL_KEY',
  'clevertap-react-native': 'CLEVERTAP_ACCOUNT_ID',
  'singular-react-native': 'SINGULAR_KEY',
  '@react-native-firebase/app': FIREBASE,
  '@react-native-firebase/analytics': FIREBASE,
  'react-native-zohosalesiq-mobilisten': 'SUPPORT_CHAT_APP_KEY',
  'react-native-customui': 'RAZORPAY_KEY',
};

const isGiven = (name) => Boolean(process.env[`EXPO_PUBLIC_${name}`] || process.env[name]);

/** Null takes a package out of a platform's build. */
const platformsOf = (need) =>
  Object.fromEntries(
    ['android', 'ios']
      .filter((platform) => !isGiven(need[platform] ?? need))
      .map((platform) => [platform, null]),
  );

module.exports = {
  dependencies: Object.fromEntries(
    Object.entries(NEEDS).map(([name, need]) => [name, { platforms: platformsOf(need) }]),
  ),
};
