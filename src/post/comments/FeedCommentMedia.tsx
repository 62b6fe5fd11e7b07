/*
 * Shows media in a pager with the shape 16:9, under a dark shade that carries one dot for each
 * item. The `index` kept here ties the parts together: the pager sets it, the dots mark it, and a
 * press opens the full screen at it. It starts at the first item whenever the component is
 * mounted.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import type { PostMediaItem } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { Pager } from '@/ui/carousel/Pager';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

interface Props {
  media_data: readonly PostMediaItem[];
  /** On a profile, where it has more room. */
  standalone?: boolean;
}

/** The photos and videos of a comment, one at a time. A press opens them full screen. */
export function FeedCommentMedia({ media_data: media, standalone = false }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const [index, setIndex] = useState(0);
  // Within a row of comments, the padding takes 5 on either side and the writer's picture 6, which
  // leaves 84 less a gap; 78 fits into that.
  const width = percentOfWidth(standalone ? 90 : 78);
  // A width of 320 gives a height of 180. Strip, pager and pictures share this size, so that one
  // item fills one page.
  const size = { width, height: (width * 9) / 16 };
  // Hands over the whole list, so that one can leaf on from the item in view.
  const open = () =>
    navigation.navigate('MediaSlider', { arrMediaFiles: media, currentIndex: index });

  // The shade comes after the pager and so lies on top of it; without `pointerEvents="none"` it
  // would catch the presses meant for the media.
  return (
    <View style={[styles.strip, size]}>
      <Pager {...size} index={index} onIndexChange={setIndex}>
        {media.map((item, position) => {
          // A video isn't played here: its thumbnail stands in for it, with the play picture on
          // top. Every other type is drawn as a photo.
          const isVideo = item.media_type === 'video';
          return (
            <Press
              key={position}
              accessibilityLabel={isVideo ? 'Play video' : 'Open photo'}
              onPress={open}
            >
              <GumletScaledImage
                source={{ uri: isVideo ? item.thumbnail_url : item.media_url }}
                placeHolderImageType={isVideo ? 'post' : undefined}
                contentFit="cover"
                style={size}
              />
              {isVideo && (
                <Image source={imageRegistry.playIc} contentFit="contain" style={styles.play} />
              )}
            </Press>
          );
        })}
      </Pager>
      <LinearGradient
        pointerEvents="none"
        colors={['transparent', colorPalette.darkBlack]}
        style={styles.shade}
      >
        {media.length > 1 &&
          media.map((_, position) => (
            <View key={position} style={[styles.dot, position === index && styles.current]} />
          ))}
      </LinearGradient>
    </View>
  );
}

/**
 * Half the size as radius makes a circle: 6 wide and high, with a radius of 3.
 */
const dot = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });
/**
 * Half of it goes into the negative margins below, which put the middle of the picture, not its
 * corner, on the given point.
 */
const PLAY = percentOfHeight(5);

/**
 * `current` comes after `dot` where they are used: it replaces the size and radius and leaves the
 * colour.
 */
const styles = StyleSheet.create({
  strip: { marginVertical: fontRatio(8), borderRadius: fontRatio(8), overflow: 'hidden' },
  play: {
    position: 'absolute',
    top: percentOfWidth(20),
    left: '50%',
    width: PLAY,
    height: PLAY,
    marginLeft: -PLAY / 2,
    marginTop: -PLAY / 2,
  },
  shade: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: percentOfWidth(20),
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: fontRatio(4),
    paddingBottom: fontRatio(8),
  },
  dot: { ...dot(percentOfHeight(0.6)), backgroundColor: colorPalette.pureWhite },
  current: dot(percentOfHeight(1)),
});
