/*
 * Puts together the outermost stack, which starts on Splash and has the tabs as its App route. It
 * also adds the names of these navigators to the shared route types, so that calls which open them
 * are checked.
 */
import type { AfterSignIn } from '@/auth/afterSignIn';
import type { RouteName } from '@/core/navigation/routeParams';

import { SplashScreen } from '../startUp/SplashScreen';
import { BottomTabs } from '../tabs/BottomTabs';
import { createStack } from './createStack';
import { AuthStack, OnBoardAuthStack } from './signInStacks';
import { keepOnSwipe } from './stackOptions';

/** Opens a screen within a tab, on top of the tab's first one unless `initial` says otherwise. */
type TabParams = { screen?: RouteName; params?: object; initial?: boolean } | undefined;

/**
 * An interface that is declared again for its module is merged, so these keys join those already
 * there. A key that stands in both places must have the same type.
 */
declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    HomeTab: TabParams;
    FoodTab: TabParams;
    CustomTab: TabParams;
    FeedTab: TabParams;
    ProfileTab: TabParams;
    Splash: undefined;
    OnBoardAuth: undefined;
    Auth: AfterSignIn | undefined;
    App: (TabParams & { isNewUser?: boolean }) | undefined;
  }
}

const Stack = createStack([
  { name: 'Splash', screen: SplashScreen, options: { gestureEnabled: false } },
  { name: 'ZeroState', options: keepOnSwipe },
  { name: 'LocationOnBoard', options: keepOnSwipe },
  { name: 'SearchAddressMain' },
  { name: 'AddAddressMain' },
  { name: 'OnBoardAuth', screen: OnBoardAuthStack },
  { name: 'Auth', screen: AuthStack },
  { name: 'App', screen: BottomTabs },
]);

export const RootStack = () => <Stack initial="Splash" />;
