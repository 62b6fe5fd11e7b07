/*
 * Drives `Press` through its responder handlers and through plain presses, to pin down when it
 * fades and how it behaves while a promise from `onPress` is pending.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Press } from './Press';

const touch = { persist: () => {}, nativeEvent: { pageX: 0, pageY: 0, touches: [{}] } };
const face = () => screen.getByRole('button');

test('what is pressed fades, but not under a finger that goes on to scroll', () => {
  jest.useFakeTimers();
  render(<Press style={{ width: 50 }} onPress={() => {}} />);

  const touchFor = (ms: number) => {
    act(() => face().props.onResponderGrant(touch));
    act(() => jest.advanceTimersByTime(ms));
  };
  // 60 ms is less than the 100 ms that `Press` waits, so this touch ends before any fade; the 150
  // ms one below outlasts the wait.
  touchFor(60);
  expect(face()).not.toHaveStyle({ opacity: 0.7 });
  act(() => face().props.onResponderTerminate(touch));
  act(() => jest.advanceTimersByTime(500));
  expect(face()).not.toHaveStyle({ opacity: 0.7 });

  touchFor(150);
  expect(face()).toHaveStyle({ opacity: 0.7 });
});

test('what a press began shows until it is done, and takes no second press', async () => {
  let finish = (): void => {};
  const follow = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  render(<Press onPress={follow} />);
  fireEvent.press(face());
  fireEvent.press(face());
  expect(follow).toHaveBeenCalledTimes(1);
  expect(face()).toBeBusy();
  expect(face()).toHaveStyle({ opacity: 0.4 });

  finish();
  // Lets the callbacks of the settled promise run inside `act`, so the button has been drawn again
  // before it is checked.
  await act(async () => undefined);
  expect(face()).not.toBeBusy();
  fireEvent.press(face());
  expect(follow).toHaveBeenCalledTimes(2);
});
