const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/**
 * Nothing here looks different below a mouse. Pressables would still draw themselves anew whenever
 * one lies over them, also while a list scrolls past below it.
 */
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && name.endsWith('/modules/useHover')
    ? { type: 'sourceFile', filePath: require.resolve('./scripts/web/useHover.js') }
    : context.resolveRequest(context, name, platform);

module.exports = config;
