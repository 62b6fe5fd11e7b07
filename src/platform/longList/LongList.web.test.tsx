/*
 * Runs the list in a DOM that lays nothing out. The sizes it asks for are answered from `page` and
 * from the elements it has drawn, so its own measuring and arithmetic run as they are. Tests alter
 * `page` and then send the event that makes the list look, as the change alone goes unnoticed.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { LongList } from './LongList';

/** Nothing has a size in a test run. Here the list is 800 high and each row 100. */
const page = { scrollTop: 0, height: 800, resized() {} };
beforeEach(() => {
  Object.assign(page, { scrollTop: 0, height: 800 });
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * The spacer before the rows has `roomAbove` as its inline height, and nothing else here takes
 * room above them.
 */
const topOf = (rows: Element) =>
  parseInt((rows.previousElementSibling as HTMLElement).style.height, 10);

const sizes: Record<string, (this: HTMLElement) => number> = {
  scrollTop: () => page.scrollTop,
  clientHeight: () => page.height,
  offsetTop() {
    return topOf(this);
  },
  offsetHeight() {
    return this.children.length * 100;
  },
};
for (const [name, get] of Object.entries(sizes)) {
  Object.defineProperty(HTMLElement.prototype, name, { get });
}

HTMLElement.prototype.getBoundingClientRect = function getBoundingClientRect() {
  const rows = this.parentElement!;
  // Of what the list measures this way only rows set `contain`; the other is the view itself, at
  // 0.
  const isRow = this.style.contain !== '';
  const top = isRow ? topOf(rows) + [...rows.children].indexOf(this) * 100 - page.scrollTop : 0;
  const height = isRow ? 100 : page.height;
  return { top, height, bottom: top + height } as DOMRect;
};

globalThis.ResizeObserver = class {
  constructor(resized: ResizeObserverCallback) {
    page.resized = () => resized([], this);
  }
  observe() {}
  unobserve() {}
  disconnect() {}
};

const rowsOf = (name: string, count: number) =>
  Array.from({ length: count }, (_, index) => `${name}${index}`);

function openList() {
  const frame = document.createElement('div');
  const root = createRoot(frame);
  const onEndReached = jest.fn();
  const shown: string[] = [];
  return {
    onEndReached,
    shown,
    draw: (data: string[]) =>
      act(() =>
        root.render(
          <LongList
            data={data}
            keyExtractor={(row) => row}
            renderItem={({ item }) => `${item} `}
            onEndReached={onEndReached}
            onShown={(rows) => shown.push(...rows.map(({ item }) => item))}
          />,
        ),
      ),
    // Sends no `scrollend`, so several calls count as one scroll until `rest`.
    scrollTo: (top: number) =>
      act(() => {
        page.scrollTop = top;
        frame.firstElementChild!.dispatchEvent(new Event('scroll'));
      }),
    rest: () =>
      act(() => {
        frame.firstElementChild!.dispatchEvent(new Event('scrollend'));
        jest.advanceTimersByTime(1000);
      }),
    resizeTo: (height: number) =>
      act(() => {
        page.height = height;
        page.resized();
      }),
    drawn: () => frame.textContent!.trim().split(' '),
  };
}

test('draws the rows near the view and tells once a scroll that the end is near', () => {
  const { draw, drawn, scrollTo, rest, onEndReached } = openList();
  draw(rowsOf('a', 30));
  // 800 in view and 600 ahead make 1400, where a13 ends.
  expect(drawn()).toEqual(rowsOf('a', 14));
  scrollTo(1000);
  scrollTo(1500);
  // Somebody may turn back.
  expect(drawn()).toEqual(rowsOf('a', 29));
  rest();
  // At rest only 600 stay on either side: from 1500 - 600 = 900, where a9 begins, to 2300 + 600 =
  // 2900, where a28 ends.
  expect(drawn()).toEqual(rowsOf('a', 30).slice(9, 29));
  scrollTo(1300);
  rest();
  expect(drawn()).toEqual(rowsOf('a', 30).slice(7, 27));
  expect(onEndReached).not.toHaveBeenCalled();
  scrollTo(1900);
  scrollTo(2200);
  // At 1900 there are 3000 - 2700 = 300 left, within half the height of 800; 2200 belongs to the
  // same scroll.
  expect(onEndReached).toHaveBeenCalledTimes(1);
  rest();
  expect(onEndReached).toHaveBeenCalledTimes(1);
  scrollTo(2100);
  expect(onEndReached).toHaveBeenCalledTimes(2);

  draw(rowsOf('a', 60));
  expect(onEndReached).toHaveBeenCalledTimes(2);
  // New data is judged afresh: 3100 - 2900 = 200 left is near, while 60 rows left 3100.
  draw(rowsOf('a', 31));
  expect(onEndReached).toHaveBeenCalledTimes(3);
});

test('a jump leaves out the rows between, and those that were drawn', () => {
  const { draw, drawn, scrollTo } = openList();
  draw(rowsOf('a', 300));
  scrollTo(15000);
  // Rows 150 to 157 are in view; 200 behind and 600 ahead add two before and six after.
  expect(drawn()).toEqual(rowsOf('a', 300).slice(148, 164));
  scrollTo(0);
  expect(drawn()).toEqual(rowsOf('a', 14));
});

test('a hidden list tells nothing, and has its rows when it is back', () => {
  const { draw, drawn, scrollTo, resizeTo, onEndReached, shown } = openList();
  draw(rowsOf('a', 60));
  scrollTo(3050);
  resizeTo(0);
  draw(rowsOf('b', 9));
  jest.advanceTimersByTime(1000);
  expect([onEndReached.mock.calls, shown]).toEqual([[], []]);

  resizeTo(800);
  // The browser does it by itself.
  scrollTo(100);
  jest.advanceTimersByTime(1000);
  expect(drawn()).toEqual(rowsOf('b', 9));
  // No `scrollend` has come since 3050, so the move to 100 still belongs to that scroll.
  expect(onEndReached).toHaveBeenCalledTimes(1);
  // At 100, b0 ends right at the top edge, and a row without any part in view doesn't count.
  expect(shown).toEqual(rowsOf('b', 9).slice(1));
});
