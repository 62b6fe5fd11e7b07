/*
 * Checks how a picked file becomes a photo or video and when it is marked as too large.
 */
import { toMediaFile } from './mediaFile';

const MB_25 = 25_000_000;
const MINUTES_2 = 120_000;

// The limits themselves still pass. A video of 100 MB passes too, and so does one of unknown
// length.
test.each([
  ['image/jpeg', MB_25, undefined, 'image', false],
  ['image/jpeg', MB_25 + 1, undefined, 'image', true],
  ['video/mp4', MB_25 * 4, MINUTES_2, 'video', false],
  ['video/mp4', 10, MINUTES_2 + 1, 'video', true],
  ['video/quicktime', MB_25 * 4, undefined, 'video', false],
])('%s of %d bytes and %p ms', (mime, size, duration, type, isExceedingSize) => {
  expect(toMediaFile({ path: 'file:///cache/one.bin', mime, size, duration, width: 4 })).toEqual({
    fileName: 'one.bin',
    path: 'file:///cache/one.bin',
    type,
    isExceedingSize,
    width: 4,
  });
});
