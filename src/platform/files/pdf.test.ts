/*
 * Runs `downloadPdf` and `forgetPdfs` against a file system that is one map from place to text.
 * The mocked package writes into that map, and each test empties and fills it before it acts, then
 * compares what is left. So a forgotten `.part` file would show up just as a lost document would.
 */
import { forgetPdfs } from './forgetPdfs';
import { downloadPdf } from './pdf';

/** What lies on the device, by place; what the next download brings. */
const mockFiles = new Map<string, string>();
let mockReply = '';

// Jest lifts this call above the imports, and lets the factory use outer variables only if their
// names begin with `mock`. They are read when a method runs, by which time they have their values.
jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    static async downloadFileAsync(_address: string, to: File) {
      mockFiles.set(to.uri, mockReply);
      // The bytes are stored before the failure, so the clean-up in `downloadPdf` has a partial
      // file to delete.
      if (mockReply.endsWith('broke off')) throw new Error('Connection lost');
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    open() {
      const bytes = Uint8Array.from(mockFiles.get(this.uri)!, (letter) => letter.charCodeAt(0));
      return { readBytes: (length: number) => bytes.subarray(0, length), close: () => undefined };
    }
    async move(to: File) {
      mockFiles.set(to.uri, mockFiles.get(this.uri)!);
      mockFiles.delete(this.uri);
    }
    delete() {
      mockFiles.delete(this.uri);
    }
    get name() {
      return this.uri.split('/').at(-1);
    }
  }
  class Directory {
    uri: string;
    constructor(uri: string) {
      this.uri = uri;
    }
    list() {
      const within = [...mockFiles.keys()].filter((uri) => uri.startsWith(`${this.uri}/`));
      return within.map((uri) => new File(uri));
    }
  }
  return { File, Directory, Paths: { cache: 'cache', document: 'documents' } };
});

test.each([
  ['a whole PDF replaces the one before', '%PDF-1.7 new', '%PDF-1.7 new'],
  ['half of one leaves the one before', '%PDF-1.7 broke off', '%PDF-1.7 old'],
  ['so does a page', '<html></html>', '%PDF-1.7 old'],
])('%s', async (_name, reply, kept) => {
  mockFiles.clear();
  mockFiles.set('documents/order_1.pdf', '%PDF-1.7 old');
  mockReply = reply;
  const { signal } = new AbortController();
  const place = await downloadPdf({ address: '', headers: {}, name: 'order_1.pdf', signal });
  // Only in the first row are reply and kept text equal; the other two must give null and leave
  // the old text.
  expect(place).toBe(reply === kept ? 'documents/order_1.pdf' : null);
  expect([...mockFiles]).toEqual([['documents/order_1.pdf', kept]]);
});

test('what was kept for one person is gone before the next, and nothing else', async () => {
  mockFiles.clear();
  for (const place of ['documents/order_1.pdf', 'documents/settings', 'documents/order_2.pdf']) {
    mockFiles.set(place, '%PDF-');
  }
  await forgetPdfs();
  expect([...mockFiles.keys()]).toEqual(['documents/settings']);
});
