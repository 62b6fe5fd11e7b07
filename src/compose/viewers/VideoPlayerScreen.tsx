import { Image } from 'expo-image';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight } from '@/core/tables/windowShare';
import { VideoWithControls } from '@/platform/video/VideoWithControls';
import { Page } from '@/ui/frame/Page';

/** One video, with all of the screen to itself. */
export default function VideoPlayerScreen({ navigation, route }: ScreenProps<'VideoPlayer'>) {
  const { top } = useSafeAreaInsets();
  const uri = route.params?.videoURL;
  return (
    <Page color={colorPalette.darkBlack}>
      {!!uri && <VideoWithControls uri={uri} style={StyleSheet.absoluteFill} />}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        hitSlop={10}
        onPress={() => navigation.goBack()}
        style={[styles.close, { top: top + fontRatio(12) }]}
      >
        <Image source={imageRegistry.imgClose} contentFit="contain" style={styles.cross} />
      </Pressable>
    </Page>
  );
}

const CROSS = percentOfHeight(2.5);

const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    right: fontRatio(16),
    padding: fontRatio(6),
    borderRadius: CROSS,
    backgroundColor: colorPalette.pureWhite,
  },
  cross: { width: CROSS, height: CROSS },
});
