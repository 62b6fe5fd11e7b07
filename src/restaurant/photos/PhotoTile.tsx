/*
 * Draws one square tile in layers: the picture, a darkening gradient for videos, a pressable
 * cover, and a play button for videos. The later layers lie on top, so their order decides what
 * receives a touch. A press on the button calls onPlay, and one elsewhere on the tile calls
 * onPress.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import type { PostMediaItem } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { VideoFrame } from '@/platform/video/VideoFrame';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { ringInside } from '@/ui/buttons/ringInside';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

interface Props {
  media: PostMediaItem;
  /**
   * Side of the square. It also limits the play button, which takes at most half of it: a size of
   * 40 allows no more than 20.
   */
  size: number;
  onPress: () => void;
  /** The button on a video. */
  onPlay: () => void;
}

/** A photo or the still picture of a video, as one of many. */
export function PhotoTile({ media, size, onPress, onPlay }: Props) {
  const { media_url, media_type, thumbnail_url } = media;
  // A video with a missing or empty thumbnail_url gets its picture from VideoFrame, which is given
  // the video's own address. GumletScaledImage only receives a video's thumbnail, never the video.
  const isVideo = media_type === 'video';
  const square = { width: size, height: size };
  return (
    <View style={[styles.tile, square]}>
      {isVideo && !thumbnail_url ? (
        <VideoFrame uri={media_url} style={square} />
      ) : (
        <GumletScaledImage
          source={{ uri: isVideo ? thumbnail_url : media_url }}
          placeHolderImageType="post"
          contentFit="cover"
          style={square}
        />
      )}
      {isVideo && (
        <LinearGradient
          colors={['#0000001a', '#0000004d', '#00000080', '#000000b3']}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Press
        {...ringInside}
        accessibilityLabel={isVideo ? 'Video' : 'Photo'}
        style={({ pressed }) => [styles.cover, pressed && styles.pressed]}
        onPress={onPress}
      />
      {isVideo && (
        <View style={styles.centre}>
          <IconButton
            label="Play"
            icon={imageRegistry.playIc}
            size={Math.min(percentOfWidth(10), size / 2)}
            onPress={onPlay}
          />
        </View>
      )}
    </View>
  );
}

/** On the page of a restaurant. */
export const PHOTO_SIDE = percentOfWidth(41);

/**
 * The box-none on centre matters: that view spans the whole tile above the cover, and without it
 * would swallow the touches around the play button that are meant for onPress.
 */
const styles = StyleSheet.create({
  tile: {
    overflow: 'hidden',
    borderRadius: percentOfWidth(1),
    backgroundColor: colorPalette.accent,
  },
  cover: StyleSheet.absoluteFill,
  pressed: { backgroundColor: '#ffffff4d' },
  centre: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
