import { act, render, screen } from '@testing-library/react-native';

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
  touchFor(60);
  expect(face()).not.toHaveStyle({ opacity: 0.7 });
  act(() => face().props.onResponderTerminate(touch));
  act(() => jest.advanceTimersByTime(500));
  expect(face()).not.toHaveStyle({ opacity: 0.7 });

  touchFor(150);
  expect(face()).toHaveStyle({ opacity: 0.7 });
});
