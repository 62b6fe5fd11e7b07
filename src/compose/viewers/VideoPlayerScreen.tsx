/*
 * Fills a dark page with the video whose address arrives in the route's `videoURL`, and lays a
 * close button over it that goes back to the screen before. The button stands after the video in
 * the tree, so it is drawn above it and stays within reach.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight } from '@/core/tables/windowShare';
import { VideoWithControls } from '@/platform/video/VideoWithControls';
import { IconButton } from '@/ui/buttons/IconButton';
import { Page } from '@/ui/frame/Page';

/** One video, with all of the screen to itself. */
export default function VideoPlayerScreen({ navigation, route }: ScreenProps<'VideoPlayer'>) {
  // The button is placed absolutely, so the inset has to be added by hand to keep it below a
  // status bar or notch.
  const { top } = useSafeAreaInsets();
  // Without an address the page stays dark, but the button is still there to leave by.
  const uri = route.params?.videoURL;
  return (
    <Page color={colorPalette.darkBlack}>
      {!!uri && <VideoWithControls uri={uri} style={StyleSheet.absoluteFill} />}
      <IconButton
        label="Close"
        icon={imageRegistry.imgClose}
        size={CROSS}
        box={CROSS + fontRatio(12)}
        onPress={() => navigation.goBack()}
        style={[styles.close, { top: top + fontRatio(12) }]}
      />
    </Page>
  );
}

/**
 * The component reads this when it renders, after the module has run; `styles` reads it at once,
 * so it must stay above them.
 */
const CROSS = percentOfHeight(2.5);

const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    right: fontRatio(16),
    borderRadius: CROSS,
    backgroundColor: colorPalette.pureWhite,
  },
});
