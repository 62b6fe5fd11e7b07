import { File, Paths } from 'expo-file-system';

import { onDevice } from './onDevice';
import type { DiscardFile, SendFile } from './types';

/** Streamed from the device's storage. Given up after a minute in which nothing moves. */
export const sendFile: SendFile = async (path, address, signal) => {
  const { status } = await new File(path).upload(address, {
    httpMethod: 'PUT',
    // In the background iOS would go on trying for days.
    sessionType: 'foreground',
    signal,
  });
  return status;
};

export const discardFile: DiscardFile = (path) => {
  if (!path.startsWith(onDevice(Paths.cache).uri)) return;
  try {
    onDevice(new File(path)).delete();
  } catch {
    // The system empties the folder when it needs the room.
  }
};
