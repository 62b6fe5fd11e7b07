import type { PickedMedia } from '@/core/store/socialTypes';
import type { PickedFile } from '@/platform/mediaPicker/types';

export const MEDIA_SOURCE_TYPE = { CAMERA: 1, GALLERY: 2 } as const;
export type MediaSource = (typeof MEDIA_SOURCE_TYPE)[keyof typeof MEDIA_SOURCE_TYPE];

export type MediaFileType = NonNullable<PickedMedia['type']>;

/** A picked or already stored photo or video. */
export interface MediaFile extends PickedMedia {
  /** A photo's content in Base64, when the picker was asked for it. */
  data?: string;
}

const LARGEST_IMAGE_BYTES = 25_000_000;
const LONGEST_VIDEO_MS = 120_000;

export const getFileName = (path: string | null | undefined): string =>
  path?.split('/').at(-1) ?? '';

/** Photos are limited by their size, videos by their length alone. */
export function toMediaFile({ mime, size, name, duration = 0, ...rest }: PickedFile): MediaFile {
  const type = mime.includes('video') ? 'video' : 'image';
  return {
    ...rest,
    type,
    fileName: name ?? getFileName(rest.path),
    isExceedingSize: type === 'video' ? duration > LONGEST_VIDEO_MS : size > LARGEST_IMAGE_BYTES,
  };
}

export const withoutFiles = (files: readonly MediaFile[], names: readonly string[]): MediaFile[] =>
  files.filter(({ fileName }) => !names.includes(fileName));

export const withoutOversizeFiles = (files: readonly MediaFile[]): MediaFile[] =>
  files.filter(({ isExceedingSize }) => !isExceedingSize);
