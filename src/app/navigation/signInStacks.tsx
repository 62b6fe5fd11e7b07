import type { ScreenProps } from '@/core/navigation/screens';

import { createStack, type StackRoute } from './createStack';

const shared: readonly StackRoute[] = [
  { name: 'Login' },
  { name: 'Verify' },
  { name: 'Details' },
  { name: 'MyWebView' },
];

const OverTabs = createStack([...shared, { name: 'OnBoarding' }, { name: 'TokenIntro' }]);

/** Signing in over the tabs, when a guest does something that needs an account. */
export const AuthStack = ({ route }: ScreenProps<'Auth'>) => (
  <OverTabs initial="OnBoarding" params={route.params} />
);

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

const InFeed = createStack([
  { name: 'SocialLoginScreen' },
  { name: 'VerifySocialScreen' },
  { name: 'MyWebView' },
  { name: 'OnboardProfile' },
  { name: 'ProfileFollowersFollowing' },
]);

/** Signing in without leaving the feed's tab. */
export const SocialAuthStack = () => <InFeed initial="SocialLoginScreen" />;
