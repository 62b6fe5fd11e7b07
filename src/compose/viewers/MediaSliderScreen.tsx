import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Page } from '@/ui/frame/Page';
import { MediaPages } from '@/ui/media/MediaPages';

import { isVideo } from '../postMedia';

/** The photos and videos of a post or comment, one to a page. Videos play on a screen of their own. */
export default function MediaSliderScreen({ navigation, route }: ScreenProps<'MediaSlider'>) {
  const { arrMediaFiles: files = [], currentIndex = 0 } = route.params ?? {};
  const { top, bottom } = useSafeAreaInsets();
  const [index, setIndex] = useState(Math.max(0, Math.min(currentIndex, files.length - 1)));

  return (
    <Page color={colorPalette.darkBlack} clearOf={[]}>
      <MediaPages
        media={files.map((file) =>
          isVideo(file)
            ? { uri: file.media_url, isVideo: true }
            : // The image service adds a query of its own.
              { uri: file.media_url.split('?')[0] },
        )}
        index={index}
        onIndexChange={setIndex}
        onPlay={(position) =>
          navigation.navigate('VideoPlayer', { videoURL: files[position]!.media_url })
        }
        dotsAt={bottom + 20}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={() => navigation.goBack()}
        style={[styles.header, { top }]}
      >
        <Image source={imageRegistry.closePopupProfile} style={styles.close} />
      </Pressable>
    </Page>
  );
}

const CLOSE = fontRatio(32);

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'flex-end',
    paddingVertical: fontRatio(8),
    paddingHorizontal: percentOfWidth(4),
  },
  close: { width: CLOSE, height: CLOSE },
});
