import type { ExpoConfig } from 'expo/config';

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
  icon: './assets/app/icon.png',
  platforms: ['android', 'ios', 'web'],
  experiments: { reactCompiler: true },
  ios: {
    bundleIdentifier: 'app.morsle',
    supportsTablet: false,
  },
  android: {
    package: 'app.morsle',
    adaptiveIcon: {
      foregroundImage: './assets/app/adaptive-foreground.png',
      monochromeImage: './assets/app/adaptive-monochrome.png',
      backgroundColor: '#7520A1',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  plugins: [
    [
      'expo-splash-screen',
      { image: './assets/app/splash.png', backgroundColor: '#7520A1', imageWidth: 200 },
    ],
  ],
};

export default config;
