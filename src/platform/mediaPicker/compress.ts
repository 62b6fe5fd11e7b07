import { smallerCopy } from './smallerCopy';
import { LARGEST_SENT, mayHoldNotes, NoCopy, type Compress } from './types';

export const compress: Compress = async ({ path, type, width = 0, height = 0 }) => {
  if (type === 'video') return path;
  const mime = `image/${path.split('.').at(-1)?.toLowerCase()}`;
  const copy = await smallerCopy({ uri: path, width, height }, mime, LARGEST_SENT);
  if (!copy.path && mayHoldNotes(mime)) throw new NoCopy();
  return copy.path ?? path;
};
