import { readdirSync } from 'node:fs';

import type { ExpoConfig } from 'expo/config';

const given = (name: string) =>
  process.env[`EXPO_PUBLIC_${name}`] || process.env[name] || undefined;

const googleMapsKey = given('GOOGLE_MAPS_KEY');

const photosPermission = 'Morsle opens your photos, so that you can choose which ones to share.';

const fonts = readdirSync('assets/fonts').filter((file) => file.endsWith('.ttf'));

/** The product's own web addresses. Without them a build opens no links. */
const webHosts = [
  ...new Set(
    [given('ORDERING_WEB_URL'), given('SOCIAL_WEB_URL')].flatMap((address) =>
      address ? [new URL(address).hostname] : [],
    ),
  ),
];

/** The attribution service's own domain. Whatever it links to opens in the app. */
const attributionHost = given('SINGULAR_LINK_DOMAIN');

const opensLinks = { action: 'VIEW', autoVerify: true, category: ['BROWSABLE', 'DEFAULT'] };

const linkHosts = [...webHosts, ...(attributionHost ? [attributionHost] : [])];

/** What of these addresses opens in the app; all else, such as "/privacy-policy", stays on the web. */
const linkPaths = [
  ...['referral', 'restaurants', 'cart', 'track_order', 'order_details', 'filter', 'chainSearch'],
  ...['questions', 'posts', 'lists', 'feeds', 'comments', 'profiles', 'searchfeed', 'social_feeds'],
  ...['create_list', 'create_post', 'create_recco', 'order_review', 'gifting', 'tokens'],
  ...['referral_details', 'new_on_morsle', 'gourmet', 'offer', 'exploreReferral'],
];

/**
 * The native projects are generated from this file (`npx expo prebuild`) and never committed.
 * Values that differ between builds come from the environment: see `src/platform/config.ts`.
 */
const config: ExpoConfig = {
  name: 'Morsle',
  slug: 'morsle',
  scheme: 'morsle',
  version: '1.0.0',
  orientation: 'default',
  userInterfaceStyle: 'light',
  backgroundColor: '#FDFDFA',
  primaryColor: '#7520A1',
  icon: './assets/app/icon.png',
  platforms: ['android', 'ios', 'web'],
  experiments: { reactCompiler: true },
  ios: {
    bundleIdentifier: 'app.morsle',
    // Which of their pages open here, each website's own file says: see the README.
    associatedDomains:
      linkHosts.length > 0 ? linkHosts.map((host) => `applinks:${host}`) : undefined,
    supportsTablet: false,
    // HTTPS alone: the App Store would ask about it with every version.
    config: { usesNonExemptEncryption: false },
    // The share sheet and the ways to pay offer only what is installed.
    infoPlist: {
      LSApplicationQueriesSchemes: [
        ...['instagram', 'fb', 'twitter', 'whatsapp'],
        // Apps that pay by UPI.
        ...(given('RAZORPAY_KEY') ? ['tez', 'phonepe', 'paytmmp'] : []),
      ],
    },
  },
  android: {
    package: 'app.morsle',
    intentFilters: [
      // Android puts each host of a filter together with each path.
      ...(webHosts.length > 0
        ? [
            {
              ...opensLinks,
              data: [
                ...webHosts.map((host) => ({ scheme: 'https', host })),
                ...linkPaths.flatMap((page) => [{ path: `/${page}` }, { pathPrefix: `/${page}/` }]),
              ],
            },
          ]
        : []),
      ...(attributionHost
        ? [{ ...opensLinks, data: [{ scheme: 'https', host: attributionHost }] }]
        : []),
    ],
    adaptiveIcon: {
      foregroundImage: './assets/app/adaptive-foreground.png',
      monochromeImage: './assets/app/adaptive-monochrome.png',
      backgroundColor: '#7520A1',
    },
    blockedPermissions: [
      // Only the development menu draws over other apps. Development builds ask for it themselves.
      'android.permission.SYSTEM_ALERT_WINDOW',
      // Contacts are read only.
      'android.permission.WRITE_CONTACTS',
      // Videos are made by the phone's own camera app. The support chat may record by itself.
      ...(given('SUPPORT_CHAT_APP_KEY') ? [] : ['android.permission.RECORD_AUDIO']),
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  plugins: [
    [
      'expo-splash-screen',
      { image: './assets/app/splash.png', backgroundColor: '#7520A1', imageWidth: 200 },
    ],
    ['expo-font', { fonts: fonts.map((file) => `./assets/fonts/${file}`) }],
    [
      'expo-build-properties',
      {
        android: {
          extraMavenRepos: given('SUPPORT_CHAT_APP_KEY') ? ['https://maven.zohodl.com'] : [],
          manifestQueries: {
            package: [
              'com.instagram.android',
              'com.facebook.katana',
              'com.twitter.android',
              'com.whatsapp',
            ],
            // Android tells the gateway only of the apps named here: those that pay by UPI.
            intent: given('RAZORPAY_KEY')
              ? [{ action: 'VIEW', data: { scheme: 'upi', host: 'pay' } }]
              : [],
          },
        },
        // What Firebase's pods need: see `disableSPM` in nativeSettings.js.
        ios: {
          enableSceneSupport: true,
          ...(given('GOOGLE_SERVICES_PLIST') && {
            useFrameworks: 'static',
            // As a ready-made framework it keeps its macros from packages in Objective-C.
            buildReactNativeFromSource: true,
          }),
        },
      },
    ],
    // Keeps the session out of Android's backup: another phone could not decrypt it.
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-notifications', { icon: './assets/app/notification.png', color: '#7520A1' }],
    [
      'react-native-maps',
      { androidGoogleMapsApiKey: googleMapsKey, iosGoogleMapsApiKey: googleMapsKey },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission:
          'Morsle uses your location to show the restaurants around you and to deliver to the right door.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-contacts',
      {
        contactsPermission:
          'Morsle looks for your friends among your contacts once you choose to share them.',
      },
    ],
    [
      'expo-image-picker',
      {
        cameraPermission: 'Morsle uses the camera for the photos and videos that you share.',
        microphonePermission: 'Morsle records the sound of the videos that you share.',
        photosPermission,
      },
    ],
    // Shows the latest ones right away.
    [
      'expo-media-library',
      { photosPermission, savePhotosPermission: false, granularPermissions: ['photo', 'video'] },
    ],
    './src/platform/services/nativeSettings.js',
  ],
};

export default config;
