import { useEffect, useState } from 'react';

import type { MediaFile } from '@/ui/media/mediaFile';

import { uploadsUntil, type Uploads } from './uploads';

/**
 * The uploads of a form with these files. They end with the `piece` that the form writes, or else with the
 * form, and its copies of the files go, too.
 */
export function useUploads(files: readonly MediaFile[], piece?: { gone: AbortSignal }): Uploads {
  const [form] = useState(() => new AbortController());
  const uploads = uploadsUntil(piece?.gone ?? form.signal);
  useEffect(() => uploads.keep(files), [uploads, files]);
  useEffect(() => () => form.abort(), [form]);
  return uploads;
}
