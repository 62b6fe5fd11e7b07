import type { PickedMedia, PostMediaItem } from '@/core/store/socialTypes';
import { getFileName } from '@/ui/media/mediaFile';

export const MAX_POST_MEDIA = 5;

/** Whatever is no photo is played. */
export const isVideo = ({ media_type: type, mime }: PostMediaItem): boolean =>
  type !== 'image' && !mime?.includes('image');

/** What a post has already, as files that needn't be sent again. */
export const storedFiles = (media: readonly PostMediaItem[] = []): PickedMedia[] =>
  media.map(({ media_name: name, media_type: type, media_url: url, thumbnail_url }) => ({
    fileName: name || getFileName(url),
    type: type === 'image' ? 'image' : 'video',
    url,
    thumbnail_url,
  }));
