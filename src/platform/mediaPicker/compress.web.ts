import { smallerCopy } from './browserFile';
import { LARGEST_SENT, mayHoldNotes, NoCopy, type Compress } from './types';

async function copyOf(content: Blob): Promise<string | undefined> {
  const picture = await createImageBitmap(content);
  const copy = await smallerCopy(content, picture, LARGEST_SENT);
  picture.close();
  return copy?.path;
}

export const compress: Compress = async ({ path, type }) => {
  if (type === 'video') return path;
  const content = await (await fetch(path)).blob();
  const copy = await copyOf(content).catch(() => undefined);
  if (!copy && mayHoldNotes(content.type)) throw new NoCopy();
  return copy ?? path;
};
