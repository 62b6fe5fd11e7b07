/*
 * Presses the delete button until the viewer is empty and compares the lists handed to the opener,
 * each written as the joined names of its files.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/core/navigation/renderScreen';
import type { MediaFile } from '@/ui/media/mediaFile';

import FullScreenMediaViewer from './FullScreenMediaViewer';

const file = (fileName: string, index: number): MediaFile => ({
  fileName,
  path: `file:///${index}/${fileName}`,
});

const left: string[] = [];
const onDelete = (files: MediaFile[]) => left.push(files.map(({ fileName }) => fileName).join(''));

const open = (names: string, initialIndex: number, canDelete = true) =>
  renderScreen({ Home: null, FullScreenMediaViewer }, 'FullScreenMediaViewer', {
    mediaFiles: [...names].map(file),
    initialIndex,
    onDelete: canDelete ? onDelete : undefined,
  });

const deleteFile = () => fireEvent.press(screen.getByRole('button', { name: 'Delete' }));

beforeEach(() => (left.length = 0));

// The index stays put after a deletion: from `abc` at 1, `b` goes, then `c` has moved to 1, then
// `a` is the last one left. In `aba` the first press takes both files named `a`, since they are
// removed by name.
test.each([
  ['abc', 1, ['ac', 'a', '']],
  ['abc', 2, ['ab', 'a', '']],
  ['aba', 0, ['b', '']],
])('deletes from %s at %d what is in view, and hands back the rest', (names, index, expected) => {
  open(names, index);
  expected.forEach(deleteFile);
  expect(left).toEqual(expected);
  expect(screen.getByText('Nothing to preview')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
});

test('nothing can be deleted unless the opener takes what is left', () => {
  open('abc', 1, false);
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
});
