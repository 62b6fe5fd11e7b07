import type { DiscardFile, SendFile } from './types';

export const sendFile: SendFile = async (path, address, signal) => {
  const content = await (await fetch(path, { signal })).blob();
  // The copy has no type, so that the browser adds no header for it.
  const { status } = await fetch(address, { method: 'PUT', body: content.slice(), signal });
  return status;
};

export const discardFile: DiscardFile = (path) => URL.revokeObjectURL(path.split('#')[0]!);
