import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { afterInteractions } from '@/core/afterInteractions';
import { isFlagOn } from '@/core/analytics/flagClient';
import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { mixPanelUXCamEvent } from '@/core/analytics/profiles';
import { useFlagsReady } from '@/core/analytics/useFlag';
import { resetAppStack, resetRoot } from '@/core/navigation/resetAppStack';
import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { setReastaurantFilters } from '@/core/store/filterSlice';
import { store } from '@/core/store/store';
import type { FilterGroup } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { sessionRecorder } from '@/platform/services/sessionRecorder';
import { supportChat } from '@/platform/services/supportChat';

import { findFirstRoute } from './firstRoute';

async function fetchFilters(): Promise<void> {
  const reply = await getRequestCall<{ filters?: FilterGroup[] }>(apiEndpoints.GET_HOME_FILTER);
  if (reply.status && reply.data?.filters) {
    store.dispatch(setReastaurantFilters(reply.data.filters));
  }
}

/** Stands while the app finds out who is here and where, then gives way to the first real screen. */
export function SplashScreen() {
  const flagsReady = useFlagsReady();

  useEffect(() => {
    void supportChat.initialise();
    void fetchFilters();
  }, []);

  useEffect(() => {
    if (!flagsReady) return;
    let gone = false;
    if (isFlagOn(FEATURE_FLAG_KEY.uxcam_enabled)) {
      sessionRecorder.start((session_url) => mixPanelUXCamEvent({ session_url }));
    }
    const callOff = afterInteractions(() => {
      void findFirstRoute().then((route) => {
        if (gone) return;
        if (route === 'App') resetAppStack();
        else resetRoot(route);
      });
    });
    return () => {
      gone = true;
      callOff();
    };
  }, [flagsReady]);

  return (
    <View style={styles.page}>
      <Image source={imageRegistry.splashLoader} style={styles.picture} contentFit="contain" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colorPalette.white,
  },
  picture: { width: percentOfWidth(200), height: percentOfWidth(200) },
});
