import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';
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
      <IconButton
        label="Close"
        icon={imageRegistry.closePopupProfile}
        size={fontRatio(32)}
        onPress={() => navigation.goBack()}
        style={[styles.close, { top: top + fontRatio(8) }]}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', right: percentOfWidth(4) },
});
