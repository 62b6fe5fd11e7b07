/*
 * Fetches a picture's content by its path and has the browser make a smaller copy where one is
 * due.
 */
import { smallerCopy } from './browserFile';
import { LARGEST_SENT, NoCopy, type Compress } from './types';

export const compress: Compress = async ({ path, type }) => {
  if (type === 'video') return path;
  const content = await (await fetch(path)).blob();
  // Whatever fails in copying ends as NoCopy; a failed fetch keeps its own error.
  const copy = await smallerCopy(content, LARGEST_SENT).catch(() => {
    throw new NoCopy();
  });
  return copy.path ?? path;
};
