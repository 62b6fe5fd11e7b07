/*
 * Plays the rotating text on fake timers and checks which of the sample strings is drawn after set
 * stretches of time. One test lays a second screen over the text and takes it away again; the
 * other goes from a single string to an empty list.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';

import { renderOnScreen } from '@/core/navigation/renderScreen';

import { AnimatedText } from './AnimatedText';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const inScreen = (strings: string[]) => (
  <NavigationContainer>
    <AnimatedText strings={strings} />
  </NavigationContainer>
);
const shown = () => ['Dosa', 'Momo', 'Cake'].filter((text) => screen.queryByText(text));

test('shows the texts in turn, and keeps the one in view while another screen lies on top', () => {
  const { cover, uncover } = renderOnScreen(<AnimatedText strings={['Dosa', 'Momo', 'Cake']} />);
  // Fades take no time in a test run: this is the time that a text stands still.
  const seen = [0, 1, 2, 3].map(() => {
    const texts = shown();
    pass(3100);
    return texts;
  });
  expect(seen).toEqual([['Dosa'], ['Momo'], ['Cake'], ['Dosa']]);

  // Four passes of 3100 ms leave the fifth turn, 4 % 3 = 1 or "Momo", about 400 ms into its hold;
  // this makes it 2400. Had the hold not started over, "Cake" would come 600 ms after the return.
  pass(2000);
  cover();
  pass(60_000);
  uncover();
  // The text gets its whole time again.
  pass(2900);
  expect(shown()).toEqual(['Momo']);
  pass(200);
  expect(shown()).toEqual(['Cake']);
});

test('a single text keeps coming back, and without texts nothing runs', () => {
  const { rerender } = render(inScreen(['Dosa']));
  pass(10_000);
  expect(shown()).toEqual(['Dosa']);
  expect(jest.getTimerCount()).toBeGreaterThan(0);
  rerender(inScreen([]));
  pass(1000);
  expect([shown(), jest.getTimerCount()]).toEqual([[], 0]);
});
