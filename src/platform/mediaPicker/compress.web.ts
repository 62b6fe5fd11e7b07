import { smallerCopy } from './browserFile';
import { LARGEST_SENT, type Compress } from './types';

export const compress: Compress = async ({ path, type }) => {
  if (type === 'video') return path;
  try {
    const content = await (await fetch(path)).blob();
    const picture = await createImageBitmap(content);
    const copy = await smallerCopy(content, picture, LARGEST_SENT);
    picture.close();
    return copy?.path ?? path;
  } catch {
    return path;
  }
};
