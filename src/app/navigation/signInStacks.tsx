import { createStack, type StackRoute } from './createStack';

const shared: readonly StackRoute[] = [
  { name: 'Login' },
  { name: 'Verify' },
  { name: 'Details' },
  { name: 'MyWebView' },
];

const OverTabs = createStack([...shared, { name: 'OnBoarding' }, { name: 'TokenIntro' }]);

/** Signing in over the tabs, when a guest does something that needs an account. */
export const AuthStack = () => <OverTabs initial="OnBoarding" />;

const BeforeTabs = createStack([
  ...shared,
  { name: 'OnBoarding', options: { gestureEnabled: false } },
  { name: 'SearchAddressMain' },
  { name: 'AddAddressMain' },
  { name: 'LocationOnBoard' },
  { name: 'TokenIntro' },
]);

/** The way into the app for people who aren't signed in. */
export const OnBoardAuthStack = () => <BeforeTabs initial="OnBoarding" />;
