import { Image } from 'expo-image';
import { Platform, Pressable, View } from 'react-native';

import { imageRegistry } from '@/core/tables/images';
import { memo } from '@/platform/memo';
import { VideoFrame } from '@/platform/video/VideoFrame';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import type { MediaFileType } from './mediaFile';
import { mediaListStyles } from './mediaListStyles';

interface Props {
  /** The file's name. */
  id: string;
  type?: MediaFileType;
  uri: string | undefined;
  onPress: () => void;
}

/** Android's image view reads the first frame of a video on the device, without a player. */
const imageViewShows = (uri: string) => Platform.OS === 'android' && !/^https?:/.test(uri);

export const FileCard = memo(function FileCard({ type, uri, onPress }: Props) {
  const isVideo = type === 'video';
  return (
    <View style={mediaListStyles.card}>
      {isVideo && uri && !imageViewShows(uri) ? (
        <VideoFrame uri={uri} style={mediaListStyles.card} />
      ) : (
        <GumletScaledImage source={{ uri }} style={mediaListStyles.card} />
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={isVideo ? 'Video' : 'Photo'}
        onPress={onPress}
        style={[mediaListStyles.cardOverlay, mediaListStyles.videoOverlay]}
      >
        {isVideo && <Image source={imageRegistry.imgPlay} style={mediaListStyles.playIcon} />}
      </Pressable>
    </View>
  );
});
