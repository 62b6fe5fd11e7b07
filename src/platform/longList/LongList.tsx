/*
 * Draws a long list with FlashList and puts a header and a pinned view into the same scroll view
 * above the rows. Scrolling and layout commits wake a watch, which asks for the rows in view and
 * tells `onShown`. Callers steer the list through the handle on `ref`. All offsets count from the
 * top of the scrolled content, header included, so a row's own position always needs the offset of
 * the first row added.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { createContext, useContext, useImperativeHandle, useRef, type Ref } from 'react';
import {
  ScrollView,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
} from 'react-native';

import type { LongListProps } from './types';
import { AT_ALL, useShownRows } from './watchShownRows';

/** Hundreds of rows, of which only those near the view are drawn. */
export function LongList<Item>({
  ref,
  data,
  keyExtractor,
  renderItem,
  above,
  pinned,
  below,
  onShown,
  shownWhen = AT_ALL,
  onEndReached,
  onEndReachedThreshold = 0.5,
  onScroll,
  ...props
}: LongListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  // Height of all that scrolls, `below` included. The list's own measures end with its rows, so
  // `jumpToRow` needs this one. A ref, as a change needs no new drawing.
  const contentHeight = useRef(0);

  useImperativeHandle(ref, () => {
    // Undefined while the list is out of reach or has no layout for the row; callers have to allow
    // for both.
    const offsetOf = (index: number) => {
      const row = list.current?.getLayout(index);
      return row && list.current!.getFirstItemOffset() + row.y;
    };
    // Compares with the furthest offset that the rows alone allow, 0 if they are shorter than the
    // window. Offsets can be fractions, hence a tolerance of less than 1.
    const isAtLastRow = () => {
      const { getFirstItemOffset, getChildContainerDimensions, getWindowSize } = list.current!;
      const end =
        getFirstItemOffset() + getChildContainerDimensions().height - getWindowSize().height;
      return Math.abs(list.current!.getAbsoluteLastScrollOffset() - Math.max(0, end)) < 1;
    };
    return {
      scrollToTop: (animated = true) => list.current?.scrollToOffset({ offset: 0, animated }),
      // `inset` is the room left free above the row, such as for a pinned view: a row at 2250 with
      // an inset of 50 is scrolled to 2200.
      scrollToRow: (index, inset = 0) => {
        const offset = offsetOf(index);
        if (offset === undefined) return;
        list.current!.scrollToOffset({ offset: offset - inset, animated: true });
      },
      jumpToRow: (index, inset = 0) => {
        const jump = list.current?.scrollToIndex({ index, viewOffset: -inset, animated: false });
        // Only after the jump is the row's offset looked up again, since rows drawn on the way can
        // change the measures.
        void jump?.then(() => {
          // The list stops where its rows end, though `below` leaves room to go on.
          const offset = offsetOf(index);
          if (offset === undefined || !isAtLastRow()) return;
          const end = contentHeight.current - list.current!.getWindowSize().height;
          list.current!.scrollToOffset({ offset: Math.min(offset - inset, end), animated: true });
        });
      },
      // Finds the row that lies under a line `inset` below the upper edge. It goes backwards, so
      // the first row that begins at or above the line is the nearest one. Rows without a layout
      // count as infinitely far down and are passed over.
      rowAt: (inset) => {
        const { startIndex, endIndex } = list.current!.computeVisibleIndices();
        const edge = list.current!.getAbsoluteLastScrollOffset() + inset;
        for (let index = endIndex; index >= startIndex; index--) {
          if ((offsetOf(index) ?? Infinity) <= edge) return index;
        }
        // The line is still above the rows, for instance in the header.
        return undefined;
      },
      // Negative once the row's top has gone past the upper edge.
      distanceTo: (index) => {
        const offset = offsetOf(index);
        if (offset === undefined) return undefined;
        return offset - list.current!.getAbsoluteLastScrollOffset();
      },
      height: () => list.current?.getWindowSize().height ?? 0,
    };
  });

  const shareInView = (index: number) => {
    const row = list.current!.getLayout(index);
    if (!row) return 0;
    const { height } = list.current!.getWindowSize();
    const top = list.current!.getFirstItemOffset() + row.y;
    const edge = list.current!.getAbsoluteLastScrollOffset();
    const part = Math.min(top + row.height, edge + height) - Math.max(top, edge);
    // Measured against the window if the row is taller: a row of 1800 that fills a window of 900
    // counts as 1, not as a half. Outside the view the result is below 0.
    return part / Math.min(row.height, height);
  };

  // The list's own reports go by places: they miss rows that take the place of others.
  const wakeShown = useShownRows<Item>({
    inView: () => {
      // A tab that was left is frozen, and its list out of reach.
      if (!list.current) return undefined;
      const { startIndex, endIndex } = list.current.computeVisibleIndices();
      // Numbering starts at 0 again in the slice, so `startIndex` is added to get back to places
      // in `data`.
      return data
        .slice(startIndex, endIndex + 1)
        .map((item, index) => ({ item, index: startIndex + index }))
        .filter(({ index }) => shareInView(index) >= shownWhen.share);
    },
    keyOf: ({ item, index }) => keyExtractor(item, index),
    tell: onShown,
    stayMs: shownWhen.stayMs,
  });

  // The list itself tells the end once for the same data.
  const lookForEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
    // Asked at the start of each drag, so `onEndReached` can come again for the same data, and
    // callers have to bear repeated calls.
    if (left <= onEndReachedThreshold * layoutMeasurement.height) onEndReached?.();
  };

  // `props` is spread first, so nothing that a caller passes on can replace the handlers set after
  // it.
  return (
    <Head value={{ above, pinned }}>
      <FlashList
        {...props}
        ref={list}
        data={data}
        keyExtractor={keyExtractor}
        renderItem={({ item, index }) => <>{renderItem({ item, index })}</>}
        renderScrollComponent={ScrollWithHead}
        ListFooterComponent={<>{below}</>}
        onEndReached={onEndReached}
        onEndReachedThreshold={onEndReachedThreshold}
        onScrollBeginDrag={lookForEnd}
        onScroll={({ nativeEvent }) => {
          wakeShown();
          onScroll?.(nativeEvent.contentOffset.y);
        }}
        onContentSizeChange={(_width, height) => {
          contentHeight.current = height;
        }}
        onCommitLayoutEffect={wakeShown}
        // Rows come and go at the end only.
        maintainVisibleContentPosition={FIXED}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
      />
    </Head>
  );
}

/**
 * Brings both parts to `ScrollWithHead`, which can so stay one component outside `LongList`. One
 * made during drawing would be a new type each time, and React would mount the scroll view anew.
 */
const Head = createContext<Pick<LongListProps<never>, 'above' | 'pinned'>>({});

const FIXED = { disabled: true };
/**
 * Place of the pinned view among the scroll view's children: the header is 0, the rows come after.
 * Both wrappers are therefore drawn even when empty.
 */
const PINNED = [1];

/**
 * The list's own way to pin a row draws it twice and moves it by script; here the system holds the
 * one there is.
 */
function ScrollWithHead({ children, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  // The list's own `ref` comes among `props` and has to reach the scroll view with them.
  const { above, pinned } = useContext(Head);
  return (
    <ScrollView {...props} stickyHeaderIndices={PINNED}>
      <View>{above}</View>
      <View>{pinned}</View>
      {children}
    </ScrollView>
  );
}
