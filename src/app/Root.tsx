/*
 * Wraps the app in its providers and mounts MainNavigator innermost, where it can reach the store
 * and the loader. The orientation is its key, so turning the phone mounts it anew, while store and
 * loader stand above it and keep their state.
 */
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { store } from '@/core/store/store';
import { GestureRoot } from '@/platform/gestures/GestureRoot';
import { LoaderProvider } from '@/ui/loader/LoaderProvider';

import { MainNavigator } from './MainNavigator';
import { useAttribution } from './startUp/useAttribution';
import { useOrientation } from './useOrientation';

export function Root() {
  const orientation = useOrientation();
  useAttribution();

  return (
    <GestureRoot>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <Provider store={store}>
          <LoaderProvider>
            {/* What was laid out for the other shape starts over on a turned phone. */}
            <MainNavigator key={orientation} />
          </LoaderProvider>
        </Provider>
      </SafeAreaProvider>
    </GestureRoot>
  );
}
