import { useEffect, useRef, useState } from 'react';

import { discardFile } from '@/platform/files/files';
import type { MediaFile } from '@/ui/media/mediaFile';

import { createUploads, type Uploads } from './uploads';

/** The uploads of a form with these files. When the form goes they end, and its copies of the files go, too. */
export function useUploads(files: readonly MediaFile[]): Uploads {
  const [uploads] = useState(createUploads);
  const paths = useRef(new Set<string>());

  useEffect(() => {
    for (const { path } of files) if (path) paths.current.add(path);
  }, [files]);

  useEffect(() => {
    const { current: held } = paths;
    return () => {
      uploads.stop();
      held.forEach(discardFile);
    };
  }, [uploads]);

  return uploads;
}
