/*
 * Draws one entry of a post's media at a given size: an image directly, anything else as a player
 * that gets the thumbnail as its still picture.
 */
import type { PostMediaItem } from '@/core/store/socialTypes';
import { memo } from '@/platform/memo';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { PlayingVideo } from '@/ui/media/PlayingVideo';

import { mediaAddress } from '../mediaAddress';

interface Props {
  mediaData: PostMediaItem;
  width: number;
  height: number;
  /** In view on the card that plays. */
  active: boolean;
}

/** A photo or video of the strip. */
export const MediaItem = memo(function MediaItem({ mediaData, width, height, active }: Props) {
  const size = { width, height };
  const address = mediaAddress(mediaData);
  // Images are cropped to fill the box; a video's still uses 'contain', the same fit as the
  // player.
  const picture = (uri: string | undefined, contentFit: 'cover' | 'contain') => (
    <GumletScaledImage
      source={{ uri }}
      placeHolderImageType="post"
      contentFit={contentFit}
      style={size}
    />
  );
  // Any type other than 'image' goes to the player.
  if (mediaData.media_type === 'image') return picture(address, 'cover');
  return (
    <PlayingVideo
      uri={address}
      isActive={active}
      fit="contain"
      still={picture(mediaData.thumbnail_url, 'contain')}
      style={size}
    />
  );
});
