/* Device facilities that don't exist in a test run, replaced by the packages' own stand-ins. */
require('react-native-gesture-handler/jestSetup');

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('expo-secure-store', () =>
  jest.requireActual('@/platform/tokenStore/secureStoreInMemory'),
);
jest.mock('expo-video', () => ({ useVideoPlayer: () => ({}), VideoView: () => null }));
// It moves on a thread of its own, which a test run lacks: what a swipe uncovers is there at once.
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => {
  const { createElement, Fragment } = require('react');
  const Swipeable = ({ renderRightActions, children }) =>
    createElement(Fragment, null, renderRightActions(), children);
  return Swipeable;
});
// Browsers ask for the address of a packaged picture. Here it is the place of its file.
jest.mock('expo-asset', () => ({
  ...jest.requireActual('expo-asset'),
  Asset: { fromModule: ({ testUri }) => ({ uri: testUri }) },
}));
// The preset's stand-in for text fields can't move the cursor.
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () => {
  const standIn = jest.requireActual('@react-native/jest-preset/jest/mocks/TextInput');
  standIn.default.prototype.setSelection = () => undefined;
  return standIn;
});
