import type { PostMediaItem } from '@/core/store/socialTypes';

/** Whatever is no photo is played. */
export const isVideo = ({ media_type: type, mime }: PostMediaItem): boolean =>
  type !== 'image' && !mime?.includes('image');
