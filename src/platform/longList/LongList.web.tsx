import {
  startTransition,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type CSSProperties,
  type ReactNode,
} from 'react';
import { flushSync } from 'react-dom';

import { dismissKeyboard } from '../keyboard/keyboard';
import { memo } from '../memo';
import { rowsAhead, rowsInView, sum, type DrawnRows } from './rowsToDraw';
import type { LongListProps, ShownRow } from './types';
import { AT_ALL, useShownRows } from './watchShownRows';

/** How far beyond the view rows are drawn: where somebody is heading, and on the other side. */
const AHEAD = 600;
const BEHIND = 200;
/** How far beyond it they stay while the list moves: people turn back. */
const KEPT = 2000;
const REST_MS = 200;

/** Until something has been measured. */
const FIRST_ROWS: DrawnRows = { from: 0, to: 10, roomAbove: 0, roomBelow: 0, total: 10 };
const FIRST_HEIGHT = 100;

const differ = (one: DrawnRows, other: DrawnRows) => one.from !== other.from || one.to !== other.to;

/**
 * Draws the rows near the view and leaves room for the others. They stand in the flow of the page,
 * so a row that enters is drawn once and never measured ahead of time. The phones' list takes four
 * drawings for it, which a slow browser can't do between two frames.
 */
export function LongList<Item>({
  ref,
  data,
  keyExtractor,
  getItemType = () => '',
  renderItem,
  above,
  pinned,
  below,
  onEndReached,
  onEndReachedThreshold = 0.5,
  onShown,
  shownWhen = AT_ALL,
  onScroll,
}: LongListProps<Item>) {
  const view = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  const rows = useRef<HTMLDivElement>(null);
  const known = useRef(new Map<string, number>());
  const usual = useRef(new Map<string, number>());
  const placed = useRef<readonly Item[]>(undefined);
  const asked = useRef(FIRST_ROWS);
  const way = useRef({ top: 0, isUp: false });
  /** Runs while the list moves, and a little longer. */
  const motion = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isEndNear = useRef(false);
  const goal = useRef<{ index: number; inset: number }>(undefined);
  const [drawn, setDrawn] = useState(FIRST_ROWS);

  /** Of all rows; one that was never drawn counts as high as the first of its type, or as types are on average. */
  const heights = () => {
    data.slice(drawn.from, drawn.to).forEach((item, index) => {
      const { height } = rows.current!.children[index]!.getBoundingClientRect();
      known.current.set(keyExtractor(item, drawn.from + index), height);
      const type = getItemType(item);
      if (!usual.current.has(type)) usual.current.set(type, height);
    });
    const average =
      usual.current.size > 0 ? sum([...usual.current.values()]) / usual.current.size : FIRST_HEIGHT;
    return data.map(
      (item, index) =>
        known.current.get(keyExtractor(item, index)) ??
        usual.current.get(getItemType(item)) ??
        average,
    );
  };

  /** Where the list begins, by what is known of the rows above the drawn ones by now. */
  const topBy = (all: number[]) => rows.current!.offsetTop - sum(all.slice(0, drawn.from));
  const distanceTo = (index: number) => {
    const all = heights();
    return topBy(all) + sum(all.slice(0, index)) - view.current!.scrollTop;
  };

  /** On the way to a row, whose place is known for sure once it is drawn. */
  const goOn = () => {
    if (!goal.current) return;
    const { index, inset } = goal.current;
    const before = view.current!.scrollTop;
    view.current!.scrollBy({ top: distanceTo(index) - inset, behavior: 'instant' });
    const isDrawn = index >= drawn.from && index < drawn.to;
    if (isDrawn || view.current!.scrollTop === before) goal.current = undefined;
  };

  useImperativeHandle(ref, () => ({
    scrollToTop: (animated = true) => {
      goal.current = undefined;
      view.current!.scrollTo({ top: 0, behavior: animated ? 'smooth' : 'instant' });
    },
    scrollToRow: (index, inset = 0) => {
      goal.current = undefined;
      view.current!.scrollBy({ top: distanceTo(index) - inset, behavior: 'smooth' });
    },
    jumpToRow: (index, inset = 0) => {
      goal.current = { index, inset };
      goOn();
    },
    rowAt: (inset) => {
      const edge = view.current!.getBoundingClientRect().top + inset;
      const isPast = (row: Element) => row.getBoundingClientRect().top <= edge;
      const index = [...rows.current!.children].findLastIndex(isPast);
      return index < 0 ? undefined : drawn.from + index;
    },
    distanceTo,
    height: () => view.current!.clientHeight,
  }));

  const wakeShown = useShownRows<Item>({
    inView: () => {
      const { top, bottom, height } = view.current!.getBoundingClientRect();
      if (height === 0) return undefined;
      return data
        .slice(drawn.from, drawn.to)
        .map((item, index) => ({ item, index: drawn.from + index }))
        .filter(({ index }) => {
          const row = rows.current!.children[index - drawn.from]!.getBoundingClientRect();
          const part = Math.min(row.bottom, bottom) - Math.max(row.top, top);
          return part > 0 && part >= shownWhen.share * Math.min(row.height, height);
        });
    },
    keyOf: ({ item, index }) => keyExtractor(item, index),
    tell: onShown,
    stayMs: shownWhen.stayMs,
  });

  const look = useEffectEvent(() => {
    const { scrollTop: top, clientHeight: height } = view.current!;
    // Nobody sees it.
    if (height === 0) return;
    wakeShown();
    // From the top there is only one way.
    if (top !== way.current.top) way.current = { top, isUp: top > 0 && top < way.current.top };
    const [above, below] = way.current.isUp ? [AHEAD, BEHIND] : [BEHIND, AHEAD];
    const kept = motion.current ? KEPT : AHEAD;
    const { offsetTop: rowsTop, offsetHeight, firstElementChild, lastElementChild } = rows.current!;
    const rowsBottom = rowsTop + offsetHeight;
    const isNewData = placed.current !== data;
    const lacksRows = (beyondTop: number, beyondBottom: number) =>
      (drawn.from > 0 && rowsTop > top - beyondTop) ||
      (drawn.to < data.length && rowsBottom < top + height + beyondBottom);
    const heightOf = (row: Element | null) => row?.getBoundingClientRect().height ?? 0;
    const hasRowsToSpare =
      rowsTop + heightOf(firstElementChild) < top - kept ||
      rowsBottom - heightOf(lastElementChild) > top + height + kept;

    if (isNewData || lacksRows(above, below) || hasRowsToSpare) {
      const all = heights();
      const start = top - topBy(all);
      const sight = { top: start, bottom: start + height, above, below, kept };
      const inView = rowsInView(all, drawn, sight);
      const ahead = rowsAhead(all, drawn, sight);
      if (isNewData || (lacksRows(0, 0) && differ(inView, drawn))) {
        asked.current = inView;
        setDrawn(inView);
      } else if (differ(ahead, asked.current)) {
        // Asked twice for the same, the browser would begin anew.
        asked.current = ahead;
        // A row that nobody sees yet may take the time that several frames leave.
        startTransition(() => setDrawn(ahead));
      }
    }
    if (isNewData) {
      placed.current = data;
      isEndNear.current = false;
    }
    // How far the end is can be told once they are drawn.
    if (asked.current !== drawn) return;

    const wasEndNear = isEndNear.current;
    const left = rowsBottom + drawn.roomBelow - top - height;
    isEndNear.current = left <= onEndReachedThreshold * height;
    if (isEndNear.current && !wasEndNear) onEndReached?.();
  });

  const arrive = useEffectEvent(goOn);
  useLayoutEffect(() => arrive(), [drawn]);
  useLayoutEffect(() => look(), [data]);
  // Somebody can have scrolled on while they were drawn.
  useEffect(() => look(), [drawn]);
  const tellOffset = useEffectEvent(() => onScroll?.(view.current!.scrollTop));
  useEffect(() => {
    const scroller = view.current!;
    // Rows that are missing come with this frame rather than the next.
    let isMoving = false;
    const settle = () => {
      motion.current = undefined;
      look();
    };
    const moved = () => {
      // The end is told anew with each scroll.
      if (!isMoving) isEndNear.current = false;
      isMoving = true;
      clearTimeout(motion.current);
      motion.current = setTimeout(settle, REST_MS);
      flushSync(() => look());
      tellOffset();
    };
    const rested = () => {
      isMoving = false;
    };
    scroller.addEventListener('scroll', moved, { passive: true });
    scroller.addEventListener('scrollend', rested);
    scroller.addEventListener('touchmove', dismissKeyboard, { passive: true });
    // A list that has just gone is told once more.
    const sizes = new ResizeObserver(() => view.current && look());
    sizes.observe(scroller);
    sizes.observe(content.current!);
    return () => {
      scroller.removeEventListener('scroll', moved);
      scroller.removeEventListener('scrollend', rested);
      scroller.removeEventListener('touchmove', dismissKeyboard);
      clearTimeout(motion.current);
      sizes.disconnect();
    };
  }, []);

  // New rows need room before their heights are known: the browser scrolls up in a list too short.
  const roomForNews = Math.max(0, data.length - drawn.total) * FIRST_HEIGHT;

  return (
    <div ref={view} style={styles.view}>
      <div ref={content}>
        <div style={column}>{above}</div>
        <div style={styles.pinned}>{pinned}</div>
        {/* Elements rather than padding: the browser then keeps what is in view in its place. */}
        <div style={{ height: drawn.roomAbove }} />
        <div ref={rows}>
          {data.slice(drawn.from, drawn.to).map((item, index) => (
            <Row
              key={keyExtractor(item, drawn.from + index)}
              item={item}
              index={drawn.from + index}
              renderItem={renderItem}
            />
          ))}
        </div>
        <div style={{ height: drawn.roomBelow + roomForNews }} />
        <div style={styles.below}>{below}</div>
      </div>
    </div>
  );
}

interface RowProps<Item> extends ShownRow<Item> {
  renderItem: (row: ShownRow<Item>) => ReactNode;
}

const Row = memo(function Row<Item>({ item, index, renderItem }: RowProps<Item>) {
  return <div style={styles.row}>{renderItem({ item, index })}</div>;
}) as <Item>(props: RowProps<Item>) => ReactNode;

/** Texts and margins behave as they do on phones. */
const column = { display: 'flex', flexDirection: 'column' } as const;

const styles = {
  view: {
    // Places within it are told from its own edge, whatever stands above it.
    position: 'relative',
    flex: '1 1 0',
    minHeight: 0,
    overflowX: 'hidden',
    overflowY: 'auto',
    scrollbarWidth: 'none',
    // What takes the focus comes out from under the headers and bars that lie over lists.
    scrollPaddingBlock: '18% 12%',
  },
  // Rows come in above it: the browser would keep it in view and scroll past them.
  below: { ...column, overflowAnchor: 'none' },
  // Contained, or Chromium leaves traces along its lower edge when it moves by parts of a pixel.
  pinned: { ...column, position: 'sticky', top: 0, zIndex: 1, contain: 'paint' },
  // A new row neither moves nor paints the others. It takes both words: with one, all are painted.
  row: { ...column, contain: 'layout style' },
} satisfies Record<string, CSSProperties>;
