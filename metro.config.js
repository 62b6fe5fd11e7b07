const { getDefaultConfig } = require('expo/metro-config');

// What Gradle and Xcode run for a release. It would be an app without a backend.
const isRelease = process.argv.includes('export:embed') && process.env.NODE_ENV === 'production';
if (isRelease && !process.env.EXPO_PUBLIC_BASE_URL) {
  throw new Error(
    'A release needs EXPO_PUBLIC_BASE_URL, best in .env.local: see "For the stores" in README.md.',
  );
}

const config = getDefaultConfig(__dirname);

/** What browsers get in place of a package's own file. */
const inBrowsers = {
  // Nothing here looks different below a mouse. Pressables would still draw themselves anew whenever
  // one lies over them, also while a list scrolls past below it.
  '/modules/useHover': require.resolve('./scripts/web/useHover.js'),
  'expo-image': require.resolve('./src/platform/image/Image.web.tsx'),
};

/** 200 kB, for gestures that a browser has without them. */
const FOR_PHONES = /^react-native-(gesture-handler|reanimated|worklets)\b/;

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && FOR_PHONES.test(name)) {
    throw new Error(`${name} is for phones: give its adapter a browser twin without it.`);
  }
  const replaced = platform === 'web' && Object.keys(inBrowsers).find((end) => name.endsWith(end));
  return replaced
    ? { type: 'sourceFile', filePath: inBrowsers[replaced] }
    : context.resolveRequest(context, name, platform);
};

module.exports = config;
