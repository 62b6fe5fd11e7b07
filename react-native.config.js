/**
 * The native parts of the outside services go into a build only when the build has their keys:
 * most of them refuse to start, or even to compile, without. Same names as in
 * `src/platform/services/keys.ts` and `src/platform/config.ts`.
 */
const NEEDS = {
  'mixpanel-react-native': 'MIX_PANEL_KEY',
  'react-native-get-random-values': 'MIX_PANEL_KEY',
  'clevertap-react-native': 'CLEVERTAP_ACCOUNT_ID',
  'singular-react-native': 'SINGULAR_KEY',
  '@react-native-firebase/app': 'GOOGLE_SERVICES_FILE',
  '@react-native-firebase/analytics': 'GOOGLE_SERVICES_FILE',
  'react-native-zohosalesiq-mobilisten': 'SUPPORT_CHAT_APP_KEY',
};

const isGiven = (name) => Boolean(process.env[`EXPO_PUBLIC_${name}`] || process.env[name]);

const leftOut = Object.keys(NEEDS).filter((name) => !isGiven(NEEDS[name]));

module.exports = {
  dependencies: Object.fromEntries(
    leftOut.map((name) => [name, { platforms: { android: null, ios: null } }]),
  ),
};
