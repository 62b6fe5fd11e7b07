import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import type { PostMediaItem } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { VideoFrame } from '@/platform/video/VideoFrame';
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
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={() => navigation.goBack()}
        style={[styles.header, { top }]}
      >
        <Image source={imageRegistry.closePopupProfile} style={styles.close} />
      </Pressable>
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
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Play"
          hitSlop={20}
          onPress={onPlay}
        >
          <Image source={imageRegistry.imgPlay} contentFit="contain" style={styles.play} />
        </Pressable>
      </View>
    </>
  );
}

const CLOSE = fontRatio(32);
const PLAY = percentOfHeight(5);
const DOT = percentOfHeight(0.5);
const CURRENT_DOT = percentOfHeight(1);

const styles = StyleSheet.create({
  media: { width: WIDTH, height: HEIGHT },
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'flex-end',
    paddingVertical: fontRatio(8),
    paddingHorizontal: percentOfWidth(4),
  },
  close: { width: CLOSE, height: CLOSE },
  centre: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  // Also seen on a white picture.
  play: {
    width: PLAY,
    height: PLAY,
    borderRadius: PLAY,
    backgroundColor: colorPalette.modalBackground,
  },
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
