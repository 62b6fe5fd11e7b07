import {
  memo,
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

import { rowsToDraw, sum, type DrawnRows } from './rowsToDraw';
import type { LongListProps, ShownRow } from './types';
import { watchShownRows } from './watchShownRows';
import { dismissKeyboard } from '../keyboard/keyboard';

/** Rows are drawn before they come into view. */
const AHEAD = 200;

/** Until something has been measured. */
const FIRST_ROWS: DrawnRows = { from: 0, to: 10, roomAbove: 0, roomBelow: 0 };
const USUAL_HEIGHT = 100;

/**
 * Draws the rows near the view and leaves room for the others. They stand in the flow of the page,
 * so a row that enters is drawn once and never measured ahead of time. The phones' list takes four
 * drawings for it, which a slow browser can't do between two frames.
 */
export function LongList<Item>({
  ref,
  data,
  keyExtractor,
  renderItem,
  above,
  pinned,
  below,
  onEndReached,
  onEndReachedThreshold = 0.5,
  onShown,
}: LongListProps<Item>) {
  const view = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  const rows = useRef<HTMLDivElement>(null);
  const known = useRef(new Map<string, number>());
  const asked = useRef(FIRST_ROWS);
  const isEndNear = useRef(false);
  const [drawn, setDrawn] = useState(FIRST_ROWS);

  /** Of all rows; of those never drawn, what is usual. */
  const heights = () => {
    const all = known.current;
    data.slice(drawn.from, drawn.to).forEach((item, index) => {
      const { height } = rows.current!.children[index]!.getBoundingClientRect();
      all.set(keyExtractor(item, drawn.from + index), height);
    });
    const usual = sum([...all.values()]) / all.size || USUAL_HEIGHT;
    return data.map((item, index) => all.get(keyExtractor(item, index)) ?? usual);
  };

  const listTop = () => rows.current!.offsetTop - drawn.roomAbove;
  const distanceTo = (index: number) =>
    listTop() + sum(heights().slice(0, index)) - view.current!.scrollTop;

  useImperativeHandle(ref, () => ({
    scrollToTop: (animated = true) =>
      view.current!.scrollTo({ top: 0, behavior: animated ? 'smooth' : 'instant' }),
    scrollToRow: (index, inset = 0) =>
      view.current!.scrollBy({ top: distanceTo(index) - inset, behavior: 'smooth' }),
    distanceTo,
    height: () => view.current!.clientHeight,
  }));

  const inView = useEffectEvent(() => {
    const { top, bottom } = view.current!.getBoundingClientRect();
    return data
      .slice(drawn.from, drawn.to)
      .map((item, index) => ({ item, index: drawn.from + index }))
      .filter(({ index }) => {
        const row = rows.current!.children[index - drawn.from]!.getBoundingClientRect();
        return row.bottom > top && row.top < bottom;
      });
  });
  const keyOf = useEffectEvent(({ item, index }: ShownRow<Item>) => keyExtractor(item, index));
  const tell = useEffectEvent((rows: ShownRow<Item>[]) => onShown?.(rows));

  const look = useEffectEvent((isNewData: boolean) => {
    const { scrollTop: top, clientHeight: height } = view.current!;
    // Nobody sees it.
    if (height === 0) return;
    const { offsetTop: rowsTop, offsetHeight } = rows.current!;
    const rowsBottom = rowsTop + offsetHeight;
    const lacksRows = (ahead: number) =>
      (drawn.from > 0 && rowsTop > top - ahead) ||
      (drawn.to < data.length && rowsBottom < top + height + ahead);

    if (isNewData || lacksRows(AHEAD)) {
      const start = top - listTop();
      const next = rowsToDraw(heights(), start - AHEAD, start + height + AHEAD);
      const isAsked = next.from === asked.current.from && next.to === asked.current.to;
      asked.current = next;
      if (isNewData || lacksRows(0)) setDrawn(next);
      // A row that nobody sees yet may take the time that several frames leave.
      else if (!isAsked) startTransition(() => setDrawn(next));
    }

    const wasEndNear = isEndNear.current && !isNewData;
    const left = rowsBottom + drawn.roomBelow - top - height;
    isEndNear.current = left <= onEndReachedThreshold * height;
    if (isEndNear.current && !wasEndNear) onEndReached?.();
  });

  useLayoutEffect(() => look(true), [data]);
  useEffect(() => {
    const scroller = view.current!;
    const shown = watchShownRows({
      inView: () => inView(),
      keyOf: (row: ShownRow<Item>) => keyOf(row),
      tell: (rows) => tell(rows),
    });
    const moved = () => {
      look(false);
      shown.wake();
    };
    scroller.addEventListener('scroll', moved, { passive: true });
    scroller.addEventListener('touchmove', dismissKeyboard, { passive: true });
    const sizes = new ResizeObserver(moved);
    sizes.observe(scroller);
    sizes.observe(content.current!);
    return () => {
      scroller.removeEventListener('scroll', moved);
      scroller.removeEventListener('touchmove', dismissKeyboard);
      sizes.disconnect();
      shown.stop();
    };
  }, []);

  return (
    <div ref={view} style={styles.view}>
      <div ref={content}>
        <div>{above}</div>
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
        <div style={{ height: drawn.roomBelow }} />
        {below}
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

const styles = {
  view: {
    flex: '1 1 0',
    minHeight: 0,
    overflowX: 'hidden',
    overflowY: 'auto',
    scrollbarWidth: 'none',
  },
  pinned: { position: 'sticky', top: 0, zIndex: 1 },
  // A new row neither moves nor paints the others. It takes both words: with one, all are painted.
  row: { contain: 'layout style' },
} satisfies Record<string, CSSProperties>;
