// React's production build can't be tested: what the terminal has set must not choose it.
process.env.NODE_ENV = 'test';

/** Tests run as on a phone, as in a browser (`*.web.test.*`), or in Node (the sandbox and the commands). */
const shared = { moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' }, clearMocks: true };

// Packages that ship untranslated modules.
const transformIgnorePatterns = [
  '/node_modules/(?!(.pnpm|([a-z]+-)?react-native|react-freeze|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|react-navigation|@react-navigation/.*|react-native-svg|@shopify/.*|react-redux|@reduxjs/toolkit|immer|uuid|@?firebase|superstruct))',
];

/**
 * The whole app as on a phone: of the presets nothing that stands in for React Native's own code, only
 * how files are found and translated.
 */
const phoneApp = (displayName, { setupFiles: _standIns, watchPlugins: _keys, ...preset }) => ({
  ...preset,
  ...shared,
  moduleNameMapper: { ...preset.moduleNameMapper, ...shared.moduleNameMapper },
  transform: { ...preset.transform, '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
  displayName,
  testMatch: ['<rootDir>/e2e/phones/*.test.ts'],
  testEnvironment: '<rootDir>/e2e/phones/environment.ts',
  resolver: '<rootDir>/e2e/phones/resolver.js',
  transformIgnorePatterns,
});

module.exports = {
  // A screen's first test waits for all its code to be compiled, which takes long without a cache.
  testTimeout: 30_000,
  projects: [
    {
      ...shared,
      displayName: 'phone',
      preset: 'jest-expo/ios',
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}', '<rootDir>/e2e/anyOrder/**/*.test.ts'],
      testPathIgnorePatterns: ['\\.web\\.test\\.'],
      setupFiles: ['<rootDir>/jest.setup.js'],
      transformIgnorePatterns,
    },
    {
      ...shared,
      displayName: 'browser',
      preset: 'jest-expo/web',
      // Lets React's `act` finish what it sets off.
      globals: { IS_REACT_ACT_ENVIRONMENT: true },
      testMatch: ['<rootDir>/src/**/*.web.test.{ts,tsx}'],
      setupFiles: ['<rootDir>/jest.setup.js'],
      transformIgnorePatterns,
    },
    phoneApp('Android phone', require('jest-expo/android/jest-preset')),
    phoneApp('iPhone', require('jest-expo/ios/jest-preset')),
    {
      ...shared,
      displayName: 'node',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{sandbox,scripts}/**/*.test.ts'],
      transform: { '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'web' } }] },
    },
  ],
};
