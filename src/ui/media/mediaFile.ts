import type { PickedFile } from '@/platform/mediaPicker/types';

export const MEDIA_SOURCE_TYPE = { CAMERA: 1, GALLERY: 2 } as const;
export type MediaSource = (typeof MEDIA_SOURCE_TYPE)[keyof typeof MEDIA_SOURCE_TYPE];

const MEDIA_FILE_TYPE = { image: 'image', video: 'video' } as const;
export type MediaFileType = keyof typeof MEDIA_FILE_TYPE;

/** A picked or already stored photo or video. */
export interface MediaFile {
  /** The file's identity: lists are keyed by it and files are removed by it. */
  fileName: string;
  /** Where it lies on the device. */
  path?: string;
  /** Where it lies on the server. */
  url?: string;
  type?: MediaFileType;
  /** Too large or too long to be sent. Such files stay in the list until the person clears them. */
  isExceedingSize?: boolean;
  width?: number;
  height?: number;
  /** A photo's content in Base64, when the picker was asked for it. */
  data?: string;
}

const LARGEST_IMAGE_BYTES = 25_000_000;
const LONGEST_VIDEO_MS = 120_000;

const getMediaType = (mime: string | null | undefined): MediaFileType =>
  mime?.includes('video') ? MEDIA_FILE_TYPE.video : MEDIA_FILE_TYPE.image;

export const getFileName = (path: string | null | undefined): string =>
  path?.split('/').at(-1) ?? '';

/** Photos are limited by their size, videos by their length alone. */
export function toMediaFile({ mime, size, duration = 0, ...rest }: PickedFile): MediaFile {
  const type = getMediaType(mime);
  return {
    ...rest,
    type,
    fileName: getFileName(rest.path),
    isExceedingSize: type === 'video' ? duration > LONGEST_VIDEO_MS : size > LARGEST_IMAGE_BYTES,
  };
}

export const withoutFiles = (files: readonly MediaFile[], names: readonly string[]): MediaFile[] =>
  files.filter(({ fileName }) => !names.includes(fileName));

export const withoutOversizeFiles = (files: readonly MediaFile[]): MediaFile[] =>
  files.filter(({ isExceedingSize }) => !isExceedingSize);
