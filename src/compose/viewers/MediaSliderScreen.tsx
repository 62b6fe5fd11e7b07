import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import type { PostMediaItem } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { VideoFrame } from '@/platform/video/VideoFrame';
import { IconButton } from '@/ui/buttons/IconButton';
import { Pager } from '@/ui/carousel/Pager';
import { Page } from '@/ui/frame/Page';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import { isVideo } from '../postMedia';

const WIDTH = percentOfWidth(100);
const HEIGHT = percentOfHeight(100);

/** The photos and videos of a post or comment, one to a page. Videos play on a screen of their own. */
export default function MediaSliderScreen({ navigation, route }: ScreenProps<'MediaSlider'>) {
  const { arrMediaFiles: files = [], currentIndex = 0 } = route.params ?? {};
  const { top, bottom } = useSafeAreaInsets();
  const [index, setIndex] = useState(Math.max(0, Math.min(currentIndex, files.length - 1)));

  return (
    <Page color={colorPalette.darkBlack} clearOf={[]}>
      <Pager width={WIDTH} height={HEIGHT} index={index} onIndexChange={setIndex}>
        {files.map((file, position) => (
          <View key={position} style={styles.media}>
            {Math.abs(position - index) <= 1 && (
              <Media
                file={file}
                onPlay={() => navigation.navigate('VideoPlayer', { videoURL: file.media_url })}
              />
            )}
          </View>
        ))}
      </Pager>
      <IconButton
        label="Close"
        icon={imageRegistry.closePopupProfile}
        size={fontRatio(32)}
        onPress={() => navigation.goBack()}
        style={[styles.close, { top: top + fontRatio(8) }]}
      />
      {files.length > 1 && (
        <View style={[styles.dots, { bottom: bottom + 20 }]}>
          <ScrollView horizontal contentContainerStyle={styles.dotRow}>
            {files.map((_, position) => (
              <View key={position} style={[styles.dot, position === index && styles.currentDot]} />
            ))}
          </ScrollView>
        </View>
      )}
    </Page>
  );
}

function Media({ file, onPlay }: { file: PostMediaItem; onPlay: () => void }) {
  const { media_url: uri } = file;
  if (!isVideo(file)) {
    return (
      <GumletScaledImage
        source={{ uri: uri.split('?')[0] }}
        accessibilityLabel="Photo"
        contentFit="contain"
        style={styles.media}
      />
    );
  }
  return (
    <>
      <VideoFrame uri={uri} fit="contain" style={styles.media} />
      <View style={styles.centre}>
        <IconButton
          label="Play"
          icon={imageRegistry.imgPlay}
          size={PLAY}
          onPress={onPlay}
          style={styles.play}
        />
      </View>
    </>
  );
}

const PLAY = percentOfHeight(5);
const DOT = percentOfHeight(0.5);
const CURRENT_DOT = percentOfHeight(1);

const styles = StyleSheet.create({
  media: { width: WIDTH, height: HEIGHT },
  close: { position: 'absolute', right: percentOfWidth(4) },
  centre: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  // Also seen on a white picture.
  play: { borderRadius: PLAY, backgroundColor: colorPalette.modalBackground },
  dots: { position: 'absolute', left: 0, right: 0 },
  dotRow: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: percentOfWidth(2),
    minHeight: CURRENT_DOT,
    paddingHorizontal: percentOfWidth(5),
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT, backgroundColor: colorPalette.pureWhite },
  currentDot: { width: CURRENT_DOT, height: CURRENT_DOT },
});
