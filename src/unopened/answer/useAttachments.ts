import { useUploads } from '@/compose/useUploads';
import type { PostMediaItem } from '@/core/store/socialTypes';
import { getFileName, withoutFiles, type MediaFile } from '@/ui/media/mediaFile';

/** A photo or video of an answer. It has a `url` once it can be seen by everybody. */
export interface Attachment extends MediaFile {
  /** It couldn't be sent. */
  hasFailed?: boolean;
}

type Files = readonly Attachment[];

interface Options {
  files: Files;
  setFiles: (update: (held: Files) => Files) => void;
  /** The answer, with which they go. */
  piece: { gone: AbortSignal };
}

/** The photos and videos of an answer: they are sent while it is still being written. */
export function useAttachments({ files, setFiles, piece }: Options) {
  const uploads = useUploads(files, piece);

  const change = ({ fileName }: Attachment, changes: Partial<Attachment>) =>
    setFiles((held) =>
      held.map((file) => (file.fileName === fileName ? { ...file, ...changes } : file)),
    );

  function send(picked: Files): void {
    // One request asks for all their addresses; after that each file goes its own way.
    uploads.send(picked).catch(() => {});
    for (const file of picked) {
      uploads.send([file]).then(
        ([url]) => change(file, { url, hasFailed: false }),
        () => change(file, { hasFailed: true }),
      );
    }
  }

  return {
    files,
    add(picked: readonly MediaFile[]): void {
      setFiles((held) => [...held, ...picked]);
      send(picked);
    },
    retry(file: Attachment): void {
      change(file, { hasFailed: false });
      send([file]);
    },
    remove: ({ fileName }: Attachment) => setFiles((held) => withoutFiles(held, [fileName])),
    /** All of them as the answer carries them, once they are there; null when one can't be sent. */
    async stored(): Promise<PostMediaItem[] | null> {
      const addresses = await uploads.send(files).catch(() => null);
      return (
        addresses &&
        addresses.map((address, index) => ({
          media_name: getFileName(address),
          media_type: files[index]!.type ?? 'image',
          media_url: address,
        }))
      );
    },
  };
}

export type Attachments = ReturnType<typeof useAttachments>;
