/*
 * Switches `isVisible` on and off under fake timers, to show when a sheet accepts touches: not
 * while it leaves, and not from a tap beside it just after it opens.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { WindowLayer } from '@/platform/windowLayer/WindowLayer';

import { SlidingSheet } from './SlidingSheet';

test('a sheet that is on its way out takes no more touches, and is gone in the end', () => {
  jest.useFakeTimers();
  const onDismiss = jest.fn();
  const choose = jest.fn();
  const sheet = (isVisible: boolean) => (
    <SlidingSheet isVisible={isVisible} onDismiss={onDismiss}>
      <Text onPress={choose}>Camera</Text>
    </SlidingSheet>
  );
  const pressAll = () => {
    fireEvent.press(screen.getByText('Camera'));
    // While the sheet leaves, `ModalLayer` passes this request on to `pressBackButton`, so
    // `onDismiss` stays at one call.
    fireEvent(screen.UNSAFE_getByType(WindowLayer), 'requestClose');
  };

  render(sheet(true));
  pressAll();
  screen.rerender(sheet(false));
  pressAll();
  expect(choose).toHaveBeenCalledTimes(1);
  expect(onDismiss).toHaveBeenCalledTimes(1);

  // Longer than the slide of 300 ms, whose end unmounts the sheet.
  act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByText('Camera')).toBeNull();
  jest.useRealTimers();
});

test('a double tap on what opens a sheet leaves it open', () => {
  jest.useFakeTimers();
  const onDismiss = jest.fn();
  const sheet = (isVisible: boolean) => (
    <SlidingSheet isVisible={isVisible} onDismiss={onDismiss}>
      {null}
    </SlidingSheet>
  );
  // Finds the veil by its `tabIndex`, and takes the last match because several nodes may carry
  // that prop.
  const tapBeside = () => fireEvent.press(screen.UNSAFE_getAllByProps({ tabIndex: -1 }).at(-1)!);
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  render(sheet(true));
  tapBeside();
  expect(onDismiss).not.toHaveBeenCalled();
  pass(500);
  tapBeside();
  expect(onDismiss).toHaveBeenCalledTimes(1);

  // Opened anew while it still slides out.
  screen.rerender(sheet(false));
  // Only 100 of the 300 ms have passed, so the sheet is still mounted. The veil's key changes with
  // `isVisible`, which gives the reopened sheet a new veil that ignores an early tap again.
  pass(100);
  screen.rerender(sheet(true));
  tapBeside();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
