/*
 * Takes the loader through one wait, from the open page through changing messages and back, and
 * checks what is found and announced.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';

import { FullScreenLoader } from './FullScreenLoader';

test('screen readers hear how far it is, and find the page again afterwards', () => {
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  // No message means that nothing is loading; an empty one still loads, but without words.
  const page = (message?: string) => (
    <FullScreenLoader isLoading={message !== undefined} message={message}>
      <Text>How was it?</Text>
    </FullScreenLoader>
  );
  render(page());
  expect(screen.getByText('How was it?')).toBeOnTheScreen();
  for (const message of ['', 'Photo 1 of 2', 'Photo 2 of 2']) {
    screen.rerender(page(message));
    expect(screen.queryByText('How was it?')).toBeNull();
  }
  screen.rerender(page());
  expect(screen.getByText('How was it?')).toBeOnTheScreen();
  // Three messages cover the page, yet the empty one is not announced.
  expect(said.mock.calls.map(([text]) => text)).toEqual(['Photo 1 of 2', 'Photo 2 of 2']);
});
