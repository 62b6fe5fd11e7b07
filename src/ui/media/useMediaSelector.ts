import { useEffect, useRef } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { showDialog } from '@/platform/dialogs/dialogs';

import type { MediaFile, MediaSource } from './mediaFile';
import { openPicker } from './openPicker';

interface Options {
  mediaFiles: MediaFile[];
  updateFiles: (files: MediaFile[]) => void;
  maxMediaCount: number;
  /** Whether the gallery lets people choose several files at once. */
  multiple?: boolean;
}

/** Opens the picker for the places that are still free in a list, and adds what was picked. */
export function useMediaSelector({
  mediaFiles,
  updateFiles,
  maxMediaCount,
  multiple = true,
}: Options): { openSelectionPicker: (source: MediaSource) => void } {
  // The list may change while the picker is open, for one when an upload ends.
  const latest = useRef({ mediaFiles, updateFiles });
  useEffect(() => {
    latest.current = { mediaFiles, updateFiles };
  });

  function add(picked: MediaFile[]): void {
    const held = latest.current.mediaFiles;
    const files = [...held, ...picked];
    latest.current.updateFiles(files.slice(0, maxMediaCount));
    if (files.length > maxMediaCount)
      afterInteractions(() => sayWhatWasSaved(maxMediaCount - held.length));
  }

  return {
    openSelectionPicker: (sourceType) =>
      openPicker({
        sourceType,
        config: { maxFiles: maxMediaCount - mediaFiles.length, multiple },
        onMediaSelection: add,
        onError: (title, message) => showDialog({ title, message }),
      }),
  };
}

function sayWhatWasSaved(count: number): void {
  showDialog({
    title: 'Upload limit exceeded',
    message:
      count === 1 ? 'Only the first item was saved.' : `Only the first ${count} items were saved.`,
  });
}
