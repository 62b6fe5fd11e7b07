import { useEffect, useRef } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { showDialog } from '@/platform/dialogs/dialogs';
import type { PickedFile } from '@/platform/mediaPicker/types';

import type { MediaFile, MediaSource } from './mediaFile';
import { openPicker, takePicked } from './openPicker';

interface Options {
  mediaFiles: readonly MediaFile[];
  /** False when they are turned down. */
  updateFiles: (files: MediaFile[]) => void | boolean;
  maxMediaCount: number;
  /** True from the choice until its files are at hand. */
  onReading?: (isReading: boolean) => void;
}

interface MediaSelector {
  openSelectionPicker: (source: MediaSource) => void;
  /** Adds what was pasted into the page. */
  addPasted: (pasted: Promise<PickedFile[]>) => void;
}

/** Opens the picker for the places that are still free in a list, and adds what was picked. */
export function useMediaSelector({
  mediaFiles,
  updateFiles,
  maxMediaCount,
  onReading,
}: Options): MediaSelector {
  // The list may change while the picker is open, for one when an upload ends.
  const latest = useRef({ mediaFiles, updateFiles });
  useEffect(() => {
    latest.current = { mediaFiles, updateFiles };
  });

  function add(picked: MediaFile[]): void {
    const held = latest.current.mediaFiles;
    const files = [...held, ...picked];
    const isTaken = latest.current.updateFiles(files.slice(0, maxMediaCount)) !== false;
    if (isTaken && files.length > maxMediaCount)
      afterInteractions(() => sayWhatWasSaved(maxMediaCount - held.length));
  }

  const handlers = {
    onMediaSelection: add,
    onError: (title: string, message: string) => showDialog({ title, message }),
    onReading,
  };
  return {
    openSelectionPicker: (sourceType) =>
      openPicker({
        sourceType,
        config: { maxFiles: maxMediaCount - mediaFiles.length },
        ...handlers,
      }),
    addPasted: (pasted) => {
      onReading?.(true);
      void takePicked(pasted, handlers);
    },
  };
}

function sayWhatWasSaved(count: number): void {
  showDialog({
    title: 'Upload limit exceeded',
    message:
      count === 1 ? 'Only the first item was saved.' : `Only the first ${count} items were saved.`,
  });
}
