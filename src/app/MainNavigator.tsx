/*
 * Sets up the navigation container and follows which screen is in focus. onReady starts the
 * services and passes the first route to meetRoute; from then on onStateChange compares the
 * focused route with the one kept in last, and passes on a new one together with its predecessor.
 * While something loads the container is covered, whereas link handling, toasts and the offline
 * overlay stand beside the cover.
 */
import {
  DefaultTheme,
  NavigationContainer,
  type NavigationState,
  type Route,
} from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { colorPalette } from '@/core/tables/colors';
import { DeeplinkHandling } from '@/notifications/DeeplinkHandling';
import { expectPresses, leaveScreensWithBackButton } from '@/platform/backButton/backButton';
import { Covered } from '@/platform/covered/Covered';
import { laterCode } from '@/platform/laterCode/laterCode';
import { startServices } from '@/platform/services/firstScreen';
import { useLoader } from '@/ui/loader/LoaderProvider';
import { ToastHost } from '@/ui/toast/ToastHost';

import { RootStack } from './navigation/RootStack';
import { meetRoute } from './navigation/routeChecks';
import { screensToLeave } from './navigation/screensToLeave';
import { OfflineOverlay } from './overlays/OfflineOverlay';

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colorPalette.white },
};

type Focused = Pick<Route<string>, 'name' | 'params'>;

/** The root of all navigation, and what lies over every screen. */
export function MainNavigator() {
  // A ref rather than state, because remembering the route must not render the navigator again.
  const last = useRef<Focused>(undefined);
  const { isLoading } = useLoader();

  useEffect(() => {
    leaveScreensWithBackButton(() => {
      // Without this check goBack would be sent on the first screen, where no navigator can handle
      // it.
      if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
      navigationRef.goBack();
      return true;
    });
  }, []);

  function onReady() {
    startServices();
    // The next screen then opens without a wait. It fetches the code itself should this fail.
    afterInteractions(() => void laterCode().catch(() => undefined));
    // Sets the starting point for onStateChange; without it the first change would be reported
    // with no previous route.
    last.current = navigationRef.getCurrentRoute();
    if (last.current) meetRoute(last.current);
  }

  function onStateChange(state: NavigationState | undefined) {
    // Stands before the early return, since the state can change while the name of the focused
    // route stays the same.
    expectPresses(screensToLeave(state));
    const current = navigationRef.getCurrentRoute();
    const previous = last.current;
    // Routes are compared by name, so moving from one slug to another within HorizontalFeed
    // reports nothing. Going from Home to Tokens and back reports twice, the second time with
    // Tokens as the previous route.
    if (!current || current.name === previous?.name) return;
    last.current = current;
    meetRoute(current, previous);
  }

  return (
    <>
      <Covered isCovered={isLoading}>
        <NavigationContainer
          ref={navigationRef}
          theme={theme}
          navigationInChildEnabled
          documentTitle={{ formatter: () => 'Morsle' }}
          onReady={onReady}
          onStateChange={onStateChange}
        >
          <RootStack />
        </NavigationContainer>
      </Covered>
      <DeeplinkHandling />
      <ToastHost />
      <OfflineOverlay />
    </>
  );
}
