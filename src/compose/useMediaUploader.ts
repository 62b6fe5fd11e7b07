import { useState } from 'react';

import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';
import { useIsHere } from '@/ui/frame/useIsHere';
import { withoutOversizeFiles, type MediaFile, type MediaFileType } from '@/ui/media/mediaFile';
import { showOversizeAlert } from '@/ui/media/showOversizeAlert';

import { whyUnsent } from './uploads';
import { useUploads } from './useUploads';

/** A stored photo or video, as posts and reviews carry it. */
export interface MediaItem {
  media_name: string;
  media_type?: MediaFileType;
  media_url: string;
}

const itemOf = ({ fileName, type }: MediaFile, address: string): MediaItem => ({
  media_name: fileName,
  media_type: type,
  media_url: address,
});

/** The photos and videos of a form, which are sent when the form is. */
export function useMediaUploader() {
  const [mediaFiles, setMediaFiles] = useState<MediaFile[]>([]);
  const uploadFiles = useUploadOf(mediaFiles, setMediaFiles);
  return { mediaFiles, setMediaFiles, uploadFiles };
}

/** Sends photos and videos that the form doesn't keep itself, such as those of a `piece` of writing. */
export function useUploadOf(
  mediaFiles: readonly MediaFile[],
  changeFiles: (change: (files: readonly MediaFile[]) => MediaFile[]) => void,
  piece?: { gone: AbortSignal },
): () => Promise<MediaItem[] | null> {
  const uploads = useUploads(mediaFiles, piece);
  const isHere = useIsHere();

  /**
   * Answers with the stored files, those that were stored before in front, or with null when one is
   * too large or can't be sent. People are told why.
   */
  return async function uploadFiles() {
    if (mediaFiles.some(({ isExceedingSize }) => isExceedingSize)) {
      showOversizeAlert(() => changeFiles(withoutOversizeFiles));
      return null;
    }
    const stored = mediaFiles.flatMap((file) => (file.url ? [itemOf(file, file.url)] : []));
    const others = mediaFiles.filter(({ url }) => !url);
    try {
      const addresses = await uploads.send(others);
      return [...stored, ...others.map((file, index) => itemOf(file, addresses[index]!))];
    } catch (error) {
      if (isHere()) {
        showToastMessage({ type: AlertType.Error, message: whyUnsent(error, mediaFiles) });
      }
      return null;
    }
  };
}
