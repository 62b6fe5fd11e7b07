/*
 * Checks both debounce hooks on fake timers, where time passes only when a test advances it, so
 * one millisecond can separate waiting from running.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useDebounce, useSearchDebounce } from './debounce';

beforeEach(() => jest.useFakeTimers());

test('only the last call of a burst runs, also when the component is drawn again in between', () => {
  const calls: string[] = [];
  const { result, rerender, unmount } = renderHook(
    ({ name }: { name: string }) => useDebounce((text: string) => calls.push(name + text), 500),
    { initialProps: { name: 'first ' } },
  );
  result.current('a');
  rerender({ name: 'second ' });
  jest.advanceTimersByTime(499);
  // Comes 499 ms after the first call, cancels it and starts a full 500 ms anew, now with the
  // action of the second render.
  result.current('b');
  jest.advanceTimersByTime(499);
  expect(calls).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(calls).toEqual(['second b']);

  result.current('c');
  unmount();
  jest.runAllTimers();
  expect(calls).toEqual(['second b']);
});

test('a search text follows when typing pauses', () => {
  const { result } = renderHook(() => useSearchDebounce());
  // Each text restarts the 350 ms wait, so 349 ms is never enough.
  for (const text of ['p', 'pi', 'piz']) {
    act(() => result.current[1](text));
    act(() => void jest.advanceTimersByTime(349));
    expect(result.current[0]).toBeNull();
  }
  act(() => void jest.advanceTimersByTime(1));
  expect(result.current[0]).toBe('piz');
});
