/*
 * Gives the path of a smaller picture to send, or the given path for videos and where smallerCopy
 * names none.
 */
import { smallerCopy } from './smallerCopy';
import { LARGEST_SENT, type Compress } from './types';

export const compress: Compress = async ({ path, type, width = 0, height = 0 }) => {
  if (type === 'video') return path;
  const copy = await smallerCopy({ uri: path, width, height }, LARGEST_SENT);
  return copy.path ?? path;
};
