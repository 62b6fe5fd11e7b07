import type { PostMediaItem } from '@/core/store/socialTypes';

/** Where a photo or video can be had, without its query: the image service adds one of its own. */
export const mediaAddress = ({ media_url: address }: PostMediaItem): string =>
  address.split('?')[0]!;
