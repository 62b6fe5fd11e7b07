/*
 * Renders one toast host at the root and, at times, a second inside a popup, then sends messages
 * through the shared toast functions. The tests check which host draws, that a message passes from
 * one host to the other, and what ends it: time, a newer message or forgetError.
 */
import { act, render, screen, within } from '@testing-library/react-native';
import { AccessibilityInfo, View } from 'react-native';

import { AlertType } from '@/core/tables/enums';
import { forgetError, showToastMessage } from '@/core/util/toast';

import { ToastHost } from './ToastHost';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The popup's host comes second in the tree, so it registers last and is the one to draw.
 */
const App = ({ hasPopup }: { hasPopup: boolean }) => (
  <>
    <ToastHost />
    {hasPopup && (
      <View testID="popup">
        <ToastHost />
      </View>
    )}
  </>
);

test('a toast shows once, over the popup that is open, outlives it and goes by itself', async () => {
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  render(<App hasPopup />);
  act(() => showToastMessage({ type: AlertType.Success, message: 'Earlier' }));
  act(() => showToastMessage({ type: AlertType.Success, message: 'Saved' }));
  expect(screen.queryByText('Earlier')).toBeNull();
  // getByText throws on two matches, so this also proves that the root host draws nothing
  // meanwhile.
  expect(screen.getByText('Saved')).toBe(within(screen.getByTestId('popup')).getByText('Saved'));

  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.rerender(<App hasPopup={false} />);
  // It stays no longer than it was to.
  await act(() => jest.advanceTimersByTimeAsync(1900));
  // By now 2900 ms have passed since the toast came up, 1900 of them in the root host. The 500
  // below must cover the rest of its time and the slide out.
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  expect(said.mock.calls.map(([text]) => text)).toEqual(['Earlier', 'Saved']);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.queryByText('Saved')).toBeNull();
});

test('a popup that closes with the message, or opens over it, hides none', () => {
  render(<App hasPopup />);
  // Both happen in one act, so the popup's host goes away in the same batch that brings the
  // message.
  act(() => {
    showToastMessage({ type: AlertType.Error, message: 'The total has changed' });
    screen.rerender(<App hasPopup={false} />);
  });
  expect(screen.getByText('The total has changed')).toBeOnTheScreen();

  screen.rerender(<App hasPopup />);
  expect(within(screen.getByTestId('popup')).getByText('The total has changed')).toBeOnTheScreen();
});

test('who tries again hears no more of what went wrong before', () => {
  render(<ToastHost />);
  act(() => showToastMessage({ type: AlertType.Success, message: 'Saved' }));
  // Clears errors only, so the success message has to survive it.
  act(forgetError);
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  act(() => showToastMessage({ type: AlertType.Error, message: 'No connection' }));
  act(forgetError);
  expect(screen.queryByText('No connection')).toBeNull();
});
