const withoutThreads = require('react-native-worklets/jest/resolver');

/** Finds packages as Metro does for phones: their sources, from which the views' properties are read. */
module.exports = (path, options) =>
  withoutThreads(path, {
    ...options,
    packageFilter: (about) => ({ ...about, main: about['react-native'] ?? about.main }),
  });
