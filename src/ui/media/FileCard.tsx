/*
 * Draws one square of the media strip: a video's frame or a photo, with a pressable layer over it
 * that carries the play icon for videos. The press is left to the caller.
 */
import { Image } from 'expo-image';
import { View } from 'react-native';

import { imageRegistry } from '@/core/tables/images';
import { memo } from '@/platform/memo';
import { VideoFrame } from '@/platform/video/VideoFrame';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import type { MediaFileType } from './mediaFile';
import { mediaListStyles } from './mediaListStyles';

interface Props {
  type?: MediaFileType;
  uri: string | undefined;
  onPress: () => void;
}

/**
 * A missing type counts as a photo. A video without a uri falls to the image branch too, but keeps
 * its play icon and its label.
 */
export const FileCard = memo(function FileCard({ type, uri, onPress }: Props) {
  const isVideo = type === 'video';
  return (
    <View style={mediaListStyles.card}>
      {isVideo && uri ? (
        <VideoFrame uri={uri} style={mediaListStyles.card} />
      ) : (
        <GumletScaledImage source={{ uri }} style={mediaListStyles.card} />
      )}
      <Press
        accessibilityLabel={isVideo ? 'Video' : 'Photo'}
        onPress={onPress}
        style={[mediaListStyles.cardOverlay, mediaListStyles.videoOverlay]}
      >
        {isVideo && <Image source={imageRegistry.imgPlay} style={mediaListStyles.playIcon} />}
      </Press>
    </View>
  );
});
