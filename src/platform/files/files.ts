import { File, Paths } from 'expo-file-system';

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

/** What the package's types leave out of its classes. */
interface OnDevice {
  uri: string;
  delete: () => void;
}
const onDevice = (item: unknown) => item as OnDevice;

export const discardFile: DiscardFile = (path) => {
  if (!path.startsWith(onDevice(Paths.cache).uri)) return;
  try {
    onDevice(new File(path)).delete();
  } catch {
    // The system empties the folder when it needs the room.
  }
};
