import { watchShownRows } from './watchShownRows';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('tells a row once it has stayed, and again when it comes back', () => {
  let inView = ['a', 'b'];
  const told: string[] = [];
  const { wake, stop } = watchShownRows<string>({
    inView: () => inView.map((item, index) => ({ item, index })),
    keyOf: ({ item }) => item,
    tell: (rows) => told.push(rows.map(({ item }) => item).join()),
  });
  const moveTo = (...rows: string[]) => {
    inView = rows;
    wake();
  };

  wake();
  jest.advanceTimersByTime(300);
  expect(told).toEqual([]);
  // "b" has only flown past.
  moveTo('a', 'c');
  jest.advanceTimersByTime(2000);
  expect(told).toEqual(['a', 'c']);

  moveTo('c');
  jest.advanceTimersByTime(2000);
  moveTo('a', 'c');
  jest.advanceTimersByTime(2000);
  expect(told).toEqual(['a', 'c', 'a']);
  expect(jest.getTimerCount()).toBe(0);

  moveTo('d');
  stop();
  jest.advanceTimersByTime(2000);
  expect(told).toHaveLength(3);
});
