import type { Directory, File } from 'expo-file-system';

/** What the package's types leave out of its classes. */
interface OnDevice {
  uri: string;
  /** The address by which another app may read it. */
  contentUri: string;
  exists: boolean;
  /** In bytes. */
  size: number | null;
  /** The MIME type that its ending stands for. */
  type: string | null;
  base64(): Promise<string>;
  write(text: string, options: { encoding: 'base64' }): void;
  open(mode: 'r'): { offset: number | null; readBytes(length: number): Uint8Array; close(): void };
  move(to: File, options: { overwrite: boolean }): Promise<void>;
  delete(): void;
}

export const onDevice = (item: File | Directory) => item as unknown as OnDevice;
