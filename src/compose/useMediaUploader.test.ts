/*
 * Runs the uploader hook against a backend, a file system and an image manipulator that are all
 * replaced, so what leaves the device can be read from `requests`, `sentFiles` and `deletedFiles`.
 * `openForm` renders the hook, gives it files and turns its answer into plain addresses. An upload
 * takes its status from `nextReplies` when one is queued there, or else waits until the test calls
 * its `reply`. The tests share these lists, so they are emptied in place before each one.
 */
import { act, renderHook } from '@testing-library/react-native';

import { settle } from '@/core/net/settle';
import { answerRequests, type SentRequest } from '@/core/net/testBackend';
import { toasts } from '@/core/util/toast';
import {
  contents,
  deletedFiles,
  nextReplies,
  PLAIN_PNG,
  sentFiles,
} from '@/platform/files/filesInMemory';
import type { MediaFile } from '@/ui/media/mediaFile';

import { useMediaUploader } from './useMediaUploader';

jest.mock('expo-file-system', () => jest.requireActual('@/platform/files/filesInMemory'));
// A copy is told from its original by the `.copy` at its end. A path with `broken` in it gets no
// copy, which is how the tests reach the cases where a photo can't be converted.
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg', PNG: 'png' },
  manipulateAsync: async (path: string) => {
    if (path.includes('broken')) throw new Error('Unreadable');
    return { uri: `${path}.copy`, width: 1, height: 1 };
  },
}));
const alert: jest.SpyInstance = jest
  .spyOn(jest.requireActual('react-native').Alert, 'alert')
  .mockImplementation(() => undefined);

const photo = (name: string, more: Partial<MediaFile> = {}): MediaFile => ({
  fileName: name,
  path: `file:///cache/${name}`,
  type: 'image',
  ...more,
});

const namesIn = ({ body }: SentRequest) => (body as { media_files: string[] }).media_files;

/** A form with these files. `missing` says how many addresses the backend forgets. */
function openForm(files: MediaFile[], { missing = 0 } = {}) {
  const requests = answerRequests((request) => ({
    status: 200,
    body: {
      presigned_urls: namesIn(request)
        .slice(missing)
        .map((name) => ({
          presigned_url: `https://store/${requests.length}/${name}?signature=1&x=?`,
        })),
    },
  }));
  const { result, unmount } = renderHook(useMediaUploader);
  act(() => result.current.setMediaFiles(files));
  // Reads `result.current` only when called, so it uses the files of the latest render. A failed
  // upload stays null.
  const addresses = async () =>
    (await result.current.uploadFiles())?.map(({ media_url: address }) => address) ?? null;
  return { form: result, requests, addresses, unmount };
}

beforeEach(() => {
  sentFiles.length = 0;
  deletedFiles.length = 0;
  nextReplies.length = 0;
});

test('sends what is not stored yet, all at once, and names stored files first', async () => {
  contents.set('file:///cache/broken.png', PLAIN_PNG);
  const { form, requests, unmount } = openForm([
    photo('a.jpg', { width: 4000, height: 3000 }),
    photo('old.jpg', { path: undefined, url: 'https://store/old.jpg?size=2' }),
    photo('b.mp4', { type: 'video', width: 4000, height: 3000 }),
    photo('broken.png', { width: 4000, height: 3000 }),
    photo('c.HEIC', { width: 900, height: 900 }),
  ]);
  const result = form.current.uploadFiles();
  await settle();
  expect(requests.map(namesIn)).toEqual([['a.jpg', 'b.mp4', 'broken.png', 'c.HEIC']]);
  // A photo travels as a smaller copy, or one that everybody can see, unless there is none.
  expect(sentFiles.map(({ path }) => path).sort()).toEqual([
    'file:///cache/a.jpg.copy',
    'file:///cache/b.mp4',
    'file:///cache/broken.png',
    'file:///cache/c.HEIC.copy',
  ]);
  // The last one to be sent is the first to arrive.
  sentFiles.toReversed().forEach(({ reply }) => reply(204));
  expect(await result).toEqual([
    { media_name: 'old.jpg', media_type: 'image', media_url: 'https://store/old.jpg?size=2' },
    { media_name: 'a.jpg', media_type: 'image', media_url: 'https://store/1/a.jpg' },
    { media_name: 'b.mp4', media_type: 'video', media_url: 'https://store/1/b.mp4' },
    { media_name: 'broken.png', media_type: 'image', media_url: 'https://store/1/broken.png' },
    { media_name: 'c.HEIC', media_type: 'image', media_url: 'https://store/1/c.HEIC' },
  ]);
  // Checked before `unmount`, which also discards the form's own files in the cache. `b.mp4` and
  // `broken.png` went out from their own paths, so there was no copy to remove.
  expect(deletedFiles.sort()).toEqual(['file:///cache/a.jpg.copy', 'file:///cache/c.HEIC.copy']);
  unmount();
});

test.each([
  ['no files', []],
  ['stored files only', [photo('old', { url: 'https://store/old' })]],
])('asks for nothing with %s', async (_, files) => {
  // The stored file has a path too: its `url` alone keeps it from being sent.
  const { requests, addresses } = openForm(files);
  expect(await addresses()).toEqual(files.map(({ url }) => url));
  expect(requests).toEqual([]);
});

test('after a refusal only the refused file is sent again, and the order stays', async () => {
  // The same name twice: the files differ.
  const { requests, addresses } = openForm([
    photo('a.jpg'),
    photo('a.jpg', { path: 'file:///cache/2/a.jpg' }),
    photo('c.jpg'),
  ]);
  // The replies are used up in the order of the files, so the 403 hits the second `a.jpg`. Its
  // path alone leaves the map of uploads, and the next call signs and sends just that one.
  nextReplies.push(200, 403, 200);
  expect(await addresses()).toBeNull();
  await settle();

  nextReplies.push(200);
  expect(await addresses()).toEqual([
    'https://store/1/a.jpg',
    'https://store/2/a.jpg',
    'https://store/1/c.jpg',
  ]);
  expect(requests.map(namesIn)).toEqual([['a.jpg', 'a.jpg', 'c.jpg'], ['a.jpg']]);
  expect(sentFiles.at(-1)!.path).toBe('file:///cache/2/a.jpg.copy');
});

test('a photo that can only go as the camera wrote it stays here, and its writer hears which one', async () => {
  const told: unknown[] = [];
  const stop = toasts.listen(({ message }) => told.push(message));
  const { addresses } = openForm([photo('a.jpg'), photo('broken.jpg')]);
  nextReplies.push(200, 200);
  expect(await addresses()).toBeNull();
  stop();
  expect(told).toEqual([expect.stringMatching(/^Photo 2 /)]);
  expect(sentFiles.map(({ path }) => path)).toEqual(['file:///cache/a.jpg.copy']);
});

test('a second press joins the uploads that are on their way', async () => {
  const { addresses } = openForm([photo('a.jpg')]);
  // Both calls run before any reply. The first has put its promise under the path by the time the
  // second looks there, so they share one upload.
  const results = Promise.all([addresses(), addresses()]);
  await settle();
  expect(sentFiles).toHaveLength(1);
  sentFiles[0]!.reply(200);
  expect(await results).toEqual([['https://store/1/a.jpg'], ['https://store/1/a.jpg']]);
});

test('sends nothing with an address too few: all could belong to others', async () => {
  // Two names get one address, that of `b.jpg`, and the uploader gives up before it sends
  // anything.
  const { addresses } = openForm([photo('a.jpg'), photo('b.jpg')], { missing: 1 });
  expect(await addresses()).toBeNull();
  expect(sentFiles).toEqual([]);
});

test('files over the limit are refused with an alert that takes them out', async () => {
  const { form, requests, addresses } = openForm([
    photo('a.jpg'),
    photo('huge.jpg', { isExceedingSize: true }),
    photo('c.jpg'),
  ]);
  expect(await addresses()).toBeNull();
  expect(requests).toEqual([]);
  const [title, , buttons] = alert.mock.calls[0]!;
  expect(title).toBe('Media file(s) too large');
  act(() => buttons[0].onPress());
  expect(form.current.mediaFiles.map(({ fileName }) => fileName)).toEqual(['a.jpg', 'c.jpg']);
});

test('a form that goes takes its uploads and copies along, but never the photos of the gallery', async () => {
  const { form, addresses, unmount } = openForm([
    photo('a.jpg'),
    photo('b.jpg', { path: 'file:///storage/DCIM/b.jpg' }),
  ]);
  const result = addresses();
  await settle();
  // The files taken out here were already noted as the form's copies, so `a.jpg` still goes from
  // the cache when the form does.
  act(() => form.current.setMediaFiles([]));
  unmount();
  expect(sentFiles.map(({ signal }) => signal.aborted)).toEqual([true, true]);
  // No reply was given: the abort alone ends the wait.
  expect(await result).toBeNull();
  expect(deletedFiles.sort()).toEqual(['file:///cache/a.jpg', 'file:///cache/a.jpg.copy']);
});
