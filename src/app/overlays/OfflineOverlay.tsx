import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { pressBackButton } from '@/platform/backButton/backButton';
import { useReachable } from '@/platform/reachability/useReachable';
import { useWatched } from '@/platform/watched';
import { WindowLayer } from '@/platform/windowLayer/WindowLayer';
import { NoDataFound } from '@/ui/frame/NoDataFound';
import { TroublePage } from '@/ui/frame/TroublePage';
import { useBriefly } from '@/ui/frame/useBriefly';
import { layersShown } from '@/ui/popups/layers';

const BUSY_MS = 3000;

/** The pictures of the first screens come before those that hardly anybody sees. */
const PICTURES_AFTER_MS = 4000;

/**
 * Covers the app, its pop-ups too, while the device has no connection. It goes by itself when there is
 * one again. The back button is meant for what lies beneath.
 */
export function OfflineOverlay() {
  const shown = useWatched(layersShown);
  if (useReachable() === false) {
    return (
      <WindowLayer key={shown} onRequestClose={pressBackButton}>
        <OfflinePage />
      </WindowLayer>
    );
  }
  return Platform.OS === 'web' && <PicturesAhead />;
}

/** Draws the offline page's pictures unseen, since a browser can't fetch them once it is offline. */
function PicturesAhead() {
  const [isTime, setIsTime] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsTime(true), PICTURES_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    isTime && (
      <View aria-hidden style={styles.ahead}>
        <NoDataFound />
        {/* Tinted pictures are fetched in another way. */}
        <Image source={imageRegistry.refresh} tintColor={colorPalette.white} style={styles.icon} />
      </View>
    )
  );
}

function OfflinePage() {
  const [busy, showBusy] = useBriefly(BUSY_MS);
  return (
    <TroublePage
      title={strings.lblNoInternetLine1}
      subtitles={[strings.lblNoInternetLine2]}
      text={strings.lblNoInternetLine3}
      busy={busy}
      onRefresh={showBusy}
    />
  );
}

const styles = StyleSheet.create({
  icon: { width: 1, height: 1 },
  ahead: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
});
