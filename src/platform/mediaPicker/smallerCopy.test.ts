import { manipulateAsync } from 'expo-image-manipulator';

import { smallerCopy } from './smallerCopy';
import { LARGEST_SENT } from './types';

jest.mock('expo-image-manipulator', () => ({
  manipulateAsync: jest.fn(async () => ({})),
  SaveFormat: {},
}));

// Some phones report the sides of a photo the wrong way round.
test.each([
  [3000, 4000, [{ resize: { height: 2000 } }]],
  [4000, 3000, [{ resize: { width: 2000 } }]],
])(
  'a photo of %s × %s keeps its proportions, whatever they are',
  async (width, height, actions) => {
    await smallerCopy({ uri: 'file:///a.jpg', width, height }, 'image/jpeg', LARGEST_SENT);
    expect(manipulateAsync).toHaveBeenCalledWith('file:///a.jpg', actions, expect.anything());
  },
);

test('what a camera wrote is sent as a copy, whatever its size: it may name the place', async () => {
  const send = (mime: string) =>
    smallerCopy({ uri: 'file:///a', width: 900, height: 900 }, mime, LARGEST_SENT);
  await send('image/png');
  expect(manipulateAsync).not.toHaveBeenCalled();
  await send('image/jpg');
  expect(manipulateAsync).toHaveBeenCalledWith('file:///a', [], expect.anything());
});
