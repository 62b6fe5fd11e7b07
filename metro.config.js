const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/**
 * Nothing here looks different below a mouse. Pressables would still draw themselves anew whenever
 * one lies over them, also while a list scrolls past below it.
 */
const useHover = {
  type: 'sourceFile',
  filePath: require.resolve('./scripts/web/useHover.js'),
};

/** 200 kB, for gestures that a browser has without them. */
const FOR_PHONES = /^react-native-(gesture-handler|reanimated|worklets)\b/;

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && FOR_PHONES.test(name)) {
    throw new Error(`${name} is for phones: give its adapter a browser twin without it.`);
  }
  return platform === 'web' && name.endsWith('/modules/useHover')
    ? useHover
    : context.resolveRequest(context, name, platform);
};

module.exports = config;
