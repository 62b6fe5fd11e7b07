/*
 * Drives the watcher with fake timers and a view that the tests swap by hand. A move only wakes
 * it; what counts is what `inView` returns at each look, 250 ms apart.
 */
import { watchShownRows } from './watchShownRows';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('tells a row once it has stayed, and again when it comes back', () => {
  let inView: string[] | undefined;
  const told: string[] = [];
  const { use, wake, stop } = watchShownRows<string>();
  use({
    inView: () => inView?.map((item, index) => ({ item, index })),
    keyOf: ({ item }) => item,
    tell: (rows) => told.push(rows.map(({ item }) => item).join()),
  });
  const moveTo = (rows?: string[]) => {
    inView = rows;
    wake();
  };

  moveTo(['a', 'b']);
  jest.advanceTimersByTime(300);
  // The look at 250 starts both rows at 0 ms, so the one at 500 is the first that can tell any.
  expect(told).toEqual([]);
  // "b" has only flown past.
  moveTo(['a', 'c']);
  jest.advanceTimersByTime(2000);
  expect(told).toEqual(['a', 'c']);

  // Another screen lay over the list.
  moveTo(undefined);
  jest.advanceTimersByTime(2000);
  moveTo(['a', 'c']);
  jest.advanceTimersByTime(2000);
  // A look at a hidden list leaves the counts alone, so neither row is new afterwards.
  expect(told).toEqual(['a', 'c']);

  moveTo(['c']);
  jest.advanceTimersByTime(2000);
  moveTo(['a', 'c']);
  jest.advanceTimersByTime(2000);
  // The looks that found only "c" dropped the count of "a", which therefore starts over.
  expect(told).toEqual(['a', 'c', 'a']);
  expect(jest.getTimerCount()).toBe(0);

  moveTo(['d']);
  stop();
  jest.advanceTimersByTime(2000);
  expect(told).toHaveLength(3);
});

test('waits as long as it is told to, and names all that have stayed', () => {
  let inView = ['a', 'b'];
  const tell = jest.fn();
  const { use, wake } = watchShownRows<string>();
  use({
    inView: () => inView.map((item, index) => ({ item, index })),
    keyOf: ({ item }) => item,
    tell: (rows, all) => tell([rows, all].map((shown) => shown.map(({ item }) => item).join())),
    stayMs: 2000,
  });

  wake();
  jest.advanceTimersByTime(1500);
  inView = ['b', 'c'];
  jest.advanceTimersByTime(500);
  expect(tell).not.toHaveBeenCalled();
  jest.advanceTimersByTime(2000);
  // "b" is told at 2250, 2000 after the first look; "c", first seen at 1750, follows at 3750.
  expect(tell.mock.calls).toEqual([[['b', 'b']], [['c', 'b,c']]]);
});

test('rows count once somebody sees the list', () => {
  const tell = jest.fn();
  const { use, wake } = watchShownRows<string>();
  const watch = { inView: () => [{ item: 'a', index: 0 }], keyOf: () => 'a' };
  use(watch);
  wake();
  jest.advanceTimersByTime(2000);
  // Without `tell` the look before counted nothing and set no further timer, so "a" starts from 0
  // here.
  use({ ...watch, tell });
  wake();
  jest.advanceTimersByTime(2000);
  expect(tell).toHaveBeenCalledTimes(1);
});
