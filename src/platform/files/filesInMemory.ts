/**
 * For tests, in place of the package that reads the device's storage:
 *
 *     jest.mock('expo-file-system', () => jest.requireActual('@/platform/files/filesInMemory'));
 */

interface SentFile {
  path: string;
  address: string;
  signal: AbortSignal;
  reply: (status: number) => void;
}

export const sentFiles: SentFile[] = [];
export const deletedFiles: string[] = [];
/** Statuses of the next replies. Without one the upload waits for the test. */
export const nextReplies: number[] = [];

/** By path. All other files are empty. */
export const contents = new Map<string, Uint8Array>();
/** The content of a picture that can be sent as it is. */
export const PLAIN_PNG = Uint8Array.from('\x89PNG', (letter) => letter.charCodeAt(0));

export const Paths = { cache: { uri: 'file:///cache/' } };

export class File {
  path: string;

  constructor(path: string) {
    this.path = path;
  }

  upload(address: string, { signal }: { signal: AbortSignal }) {
    return new Promise((resolve, reject) => {
      const reply = (status: number) => resolve({ status });
      signal.addEventListener('abort', () => reject(new Error('Aborted')));
      sentFiles.push({ path: this.path, address, signal, reply });
      const status = nextReplies.shift();
      if (status) reply(status);
    });
  }

  open() {
    const content = contents.get(this.path) ?? new Uint8Array();
    return {
      offset: 0,
      readBytes(length: number) {
        return content.slice(this.offset, this.offset + length);
      },
      close: () => undefined,
    };
  }

  delete() {
    deletedFiles.push(this.path);
  }
}
