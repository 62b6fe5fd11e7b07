/*
 * Shows a navigation container with a stack of three sign-in screens, starting at OnBoarding, and
 * lets the back button leave screens through navigationRef.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';

import { navigationRef } from '@/core/navigation/navigationRef';
import { leaveScreensWithBackButton } from '@/platform/backButton/backButton';

import { createStack } from './navigation/createStack';

const RootStack = createStack([{ name: 'OnBoarding' }, { name: 'Login' }, { name: 'Verify' }]);

export function App() {
  useEffect(() => {
    leaveScreensWithBackButton(() => {
      // False tells the caller that no screen was left, as on the first screen or before the
      // container is ready.
      if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
      navigationRef.goBack();
      return true;
    });
  }, []);

  return (
    <NavigationContainer ref={navigationRef} navigationInChildEnabled>
      <RootStack initial="OnBoarding" />
    </NavigationContainer>
  );
}
