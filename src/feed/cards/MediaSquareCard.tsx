import { StyleSheet } from 'react-native';

import type { PostMediaItem } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { percentOfWidth } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';
import { VideoFrame } from '@/platform/video/VideoFrame';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import type { MediaFile } from '@/ui/media/mediaFile';
import { PlayingVideo } from '@/ui/media/PlayingVideo';

/** A stored photo or video, or one that was just picked. */
type ShownMedia = Partial<
  Pick<PostMediaItem, 'media_url' | 'media_type' | 'thumbnail_url'> &
    Pick<MediaFile, 'path' | 'url' | 'type'>
>;

interface Props {
  item: ShownMedia;
  /** In view, as the page of its row that one looks at. */
  active: boolean;
  /** While a post is written, its videos wait for a press. */
  fromCreatePost?: boolean;
}

export const MEDIA_SIDE = percentOfWidth(90);

/** A photo, or a video that plays without sound. */
export const MediaSquareCard = memo(function MediaSquareCard({
  item,
  active,
  fromCreatePost = false,
}: Props) {
  const { media_url: stored, path, url, thumbnail_url: thumbnail } = item;
  const uri = stored || path || url || '';
  if ((item.media_type || item.type) === 'image') return <Picture uri={uri} />;

  // A file on the device needs no thumbnail.
  const isFile = !thumbnail && !stored && uri !== '';
  return (
    <PlayingVideo
      // What is remembered of a video must not go over to the next one in its place.
      key={uri}
      uri={uri}
      isActive={active}
      waitsForPress={fromCreatePost}
      hasProgress
      isVeiled
      still={isFile ? <VideoFrame uri={uri} style={styles.square} /> : <Picture uri={thumbnail} />}
      style={styles.square}
    />
  );
});

const Picture = ({ uri }: { uri: string | undefined }) => (
  <GumletScaledImage
    source={{ uri }}
    placeHolderImageType="post"
    contentFit="cover"
    style={styles.square}
  />
);

const styles = StyleSheet.create({
  square: { width: MEDIA_SIDE, height: MEDIA_SIDE, backgroundColor: colorPalette.ligthGrey },
});
