import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';

import { imageRegistry } from '@/core/tables/images';
import { reachability } from '@/platform/reachability/reachability';

import { GumletScaledImage } from './GumletScaledImage';

/**
 * Throws unless exactly one Image is drawn, so it also guards against a second one beside it.
 */
const drawn = () => screen.UNSAFE_getByType(Image).props;

test.each([undefined, null, 7, {}, { uri: null }, { uri: '' }])(
  'a source without an address (%p) draws the placeholder of its kind',
  (source) => {
    render(<GumletScaledImage source={source} />);
    expect(drawn().source).toBe(imageRegistry.imgPlaceHolder);
    // A second render makes screen point to the new tree, so the next line reads this picture and
    // not the first.
    render(<GumletScaledImage source={source} placeHolderImageType="post" />);
    expect(drawn().source).toBe(imageRegistry.imgPlaceHolderPost);
  },
);

test('a picture that fails gives way to its stand-in, and the next address is tried again', () => {
  jest.spyOn(reachability, 'current').mockReturnValue(true);
  // Keeps hold of the listener that is registered after the failure, so that the test can call it
  // below.
  const subscribe = jest.spyOn(reachability, 'subscribe');
  const onError = jest.fn();
  const picture = (uri: string) => (
    <GumletScaledImage
      testID="picture"
      source={{ uri }}
      defaultSource={imageRegistry.ic_profile}
      onError={onError}
    />
  );
  render(picture('https://example.com/gone.jpg'));
  expect(drawn().source).toMatchObject({ uri: 'https://example.com/gone.jpg' });

  fireEvent(screen.getByTestId('picture'), 'error', { nativeEvent: { error: 'gone' } });
  expect(drawn().source).toBe(imageRegistry.ic_profile);
  expect(onError).toHaveBeenCalledTimes(1);
  // Perhaps there was no connection.
  act(() => subscribe.mock.lastCall![0]());
  expect(drawn().source).toMatchObject({ uri: 'https://example.com/gone.jpg' });

  screen.rerender(picture('https://example.com/there.jpg'));
  expect(drawn().source).toMatchObject({ uri: 'https://example.com/there.jpg' });
});

test('on a dark ground the copy that was seen before stands in, and never the placeholder', () => {
  const source = { uri: 'https://example.com/dosa.jpg' };
  render(<GumletScaledImage source={source} seenAt={{ width: 200, height: 100 }} />);
  // The placeholder also carries request headers, which toMatchObject lets pass.
  expect(drawn().placeholder).toMatchObject(source);
  screen.rerender(<GumletScaledImage source={source} seenAt={null} />);
  // Null says that there is no seen copy. Were seenAt left out, the packaged placeholder would be
  // drawn instead.
  expect(drawn().placeholder).toBeNull();
});
