/**
 * The native parts of the outside services go into a build only when the build has their keys:
 * most of them refuse to start, or even to compile, without. Same names as in
 * `src/platform/services/keys.ts` and `src/platform/config.ts`.
 */
/* global __dirname */
const FIREBASE = { android: 'GOOGLE_SERVICES_JSON', ios: 'GOOGLE_SERVICES_PLIST' };
const NEEDS = {
  'mixpanel-react-native': 'MIX_PANEL_KEY',
  'react-native-get-random-values': 'MIX_PANEL_KEY',
  'clevertap-react-native': 'CLEVERTAP_ACCOUNT_ID',
  'singular-react-native': 'SINGULAR_KEY',
  '@react-native-firebase/app': FIREBASE,
  '@react-native-firebase/analytics': FIREBASE,
  // On Android it would take the messages away from those that show them.
  '@react-native-firebase/messaging': { ios: FIREBASE.ios },
  'react-native-zohosalesiq-mobilisten': 'SUPPORT_CHAT_APP_KEY',
  'react-native-customui': 'RAZORPAY_KEY',
};

/** Gradle and Xcode ask here too, who know nothing of `.env.local`. */
const expo = require.resolve('expo/package.json');
const { parseProjectEnv } = require(require.resolve('@expo/env', { paths: [expo] }));
const settings = { ...parseProjectEnv(__dirname, { silent: true }).env, ...process.env };

const isGiven = (name) => Boolean(name && (settings[`EXPO_PUBLIC_${name}`] || settings[name]));

/** Null takes a package out of a platform's build. */
const platformsOf = (need) =>
  Object.fromEntries(
    ['android', 'ios']
      .filter((platform) => !isGiven(typeof need === 'string' ? need : need[platform]))
      .map((platform) => [platform, null]),
  );

module.exports = {
  dependencies: Object.fromEntries(
    Object.entries(NEEDS).map(([name, need]) => [name, { platforms: platformsOf(need) }]),
  ),
};
