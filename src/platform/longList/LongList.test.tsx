/*
 * Drives the real list with made-up measures, so that each expected row and offset can be worked
 * out by hand. Scroll events stand in for a finger and fake timers for the time that rows stay in
 * view. The tests cover reports of rows and of the end, jumps near the end, and a list hidden by
 * Suspense.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, Suspense, use } from 'react';
import { ScrollView, Text } from 'react-native';

import { LongList } from './LongList';
import type { LongListControls } from './types';

// Nothing has a size in a test run. Here the list is 900 high, what is above the rows 250.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  // Row n begins at 250 + 100 × n: the 250 become the list's offset of the first row.
  const sized = (y: number, height: number) => () => ({ x: 0, y, width: 400, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: sized(0, 900),
    measureFirstChildLayout: sized(250, 0),
    measureItemLayout: sized(0, 100),
  };
});

const rowsOf = (name: string, count: number) =>
  Array.from({ length: count }, (_, index) => `${name}${index}`);

test('tells rows and the end, also of a list that became another one', () => {
  jest.useFakeTimers();
  const shown: string[] = [];
  const onEndReached = jest.fn();
  const controls = createRef<LongListControls>();
  const list = (data: string[]) => (
    <LongList
      ref={controls}
      data={data}
      keyExtractor={(row) => row}
      renderItem={({ item }) => <Text>{item}</Text>}
      above={<Text>header</Text>}
      pinned={<Text>search</Text>}
      below={<Text>footer</Text>}
      onEndReached={onEndReached}
      onShown={(rows) => shown.push(...rows.map(({ item }) => item))}
    />
  );
  const wait = () => act(() => jest.advanceTimersByTime(1000));
  const scrollTo = (y: number) => {
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: { contentOffset: { x: 0, y } },
    });
    wait();
  };
  // Hands over what was told since the last call and empties the array, so each check sees new
  // rows only.
  const news = () => shown.splice(0);

  render(list(rowsOf('a', 40)));
  wait();
  expect(screen.getAllByText(/./).slice(0, 3)).toEqual(
    ['header', 'search', 'a0'].map((text) => screen.getByText(text)),
  );
  // The view ends at 900 and a6 reaches from 850 to 950, so half of it is enough.
  expect(news()).toEqual(rowsOf('a', 7));
  scrollTo(150);
  // The view now ends at 1050. There a7 ends and a8 begins, and touching the edge counts too.
  expect(news()).toEqual(['a7', 'a8']);
  // Row 3 begins at 250 + 300 = 550, which is 400 below the offset of 150.
  expect(controls.current!.distanceTo(3)).toBe(400);
  expect(onEndReached).not.toHaveBeenCalled();
  // The rows end at 250 + 4000 = 4250, so 3350 is as far as they go in a view of 900.
  scrollTo(3350);
  expect(onEndReached).toHaveBeenCalledTimes(1);
  news();

  // Others in the same places.
  screen.rerender(list(rowsOf('b', 40)));
  wait();
  // The offset is still 3350, where b31 begins. The nine rows in view are new by their keys,
  // though their places are not.
  expect(news()).toEqual(rowsOf('b', 40).slice(31));
  expect(onEndReached).toHaveBeenCalledTimes(2);
  const [contentOffset, contentSize] = [{ y: 3350 }, { height: 4350 }];
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'scrollBeginDrag', {
    nativeEvent: { contentOffset, contentSize, layoutMeasurement: { height: 900 } },
  });
  // The data is the same, so this call comes from the start of the drag: 4350 − 3350 − 900 = 100
  // is left, within half a view, 450.
  expect(onEndReached).toHaveBeenCalledTimes(3);

  screen.rerender(list([]));
  scrollTo(0);
  expect(screen.getByText('footer')).toBeOnTheScreen();
  screen.rerender(list(rowsOf('c', 2)));
  wait();
  expect(news()).toEqual(['c0', 'c1']);
  jest.useRealTimers();
});

test('a jump to one of the last rows uses the room that follows them', async () => {
  jest.useFakeTimers();
  const controls = createRef<LongListControls>();
  render(
    <LongList
      ref={controls}
      data={rowsOf('a', 40)}
      keyExtractor={(row) => row}
      renderItem={({ item }) => <Text>{item}</Text>}
      below={<Text>footer</Text>}
    />,
  );
  await act(() => jest.advanceTimersByTimeAsync(1000));
  const view = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.spyOn(view.instance, 'scrollTo');
  // Nothing moves by itself here. The last requested offset is sent back as a scroll event, from
  // which the list learns its position.
  const arrive = () => {
    const contentOffset = scrollTo.mock.lastCall![0] as { y: number };
    fireEvent.scroll(view, { nativeEvent: { contentOffset } });
    return contentOffset.y;
  };
  // Rows end at 250 + 40 × 100, where the footer begins.
  fireEvent(view, 'contentSizeChange', 400, 4600);
  // A jump can ask twice: first the list goes as far as its rows allow, then `jumpToRow` may go on
  // into the footer. Each request needs its own arrival.
  const jump = async (index: number) => {
    await act(async () => controls.current!.jumpToRow(index, 50));
    arrive();
    await act(() => jest.advanceTimersByTimeAsync(1000));
    return arrive();
  };
  expect(await jump(20)).toBe(2200);
  // Row 34 wants 250 + 3400 − 50 = 3600, beyond the 3350 where the rows stop, but within 4600 −
  // 900 = 3700. Row 39 wants 4100 and gets 3700.
  expect(await jump(34)).toBe(3600);
  expect(await jump(39)).toBe(3700);
  jest.useRealTimers();
});

test('a list that freezes with its tab stops looking at its rows', async () => {
  jest.useFakeTimers();
  const shown: string[] = [];
  const never = new Promise<never>(() => undefined);
  // Suspends for good, so Suspense hides the list beside it but keeps its state.
  const Frozen = () => use(never);
  const tab = (isFrozen: boolean) => (
    <Suspense fallback={null}>
      {isFrozen && <Frozen />}
      <LongList
        data={rowsOf('a', 40)}
        keyExtractor={(row) => row}
        renderItem={({ item }) => <Text>{item}</Text>}
        onShown={(rows) => shown.push(...rows.map(({ item }) => item))}
      />
    </Suspense>
  );
  render(tab(false));
  act(() => jest.advanceTimersByTime(1000));
  shown.length = 0;
  // No time passes between this scroll and the freeze, so the look at a7 and a8 is still due when
  // the list goes out of reach.
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: { contentOffset: { x: 0, y: 150 } },
  });
  await act(async () => screen.rerender(tab(true)));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(shown).toEqual([]);
  jest.useRealTimers();
});
