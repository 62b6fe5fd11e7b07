import type { ReactNode, Ref } from 'react';

export interface LongListControls {
  scrollToTop: (animated?: boolean) => void;
  /** Brings a row up to the top edge, or to `inset` below it. */
  scrollToRow: (index: number, inset?: number) => void;
  /** Brings up a row at once that may never have been drawn. */
  jumpToRow: (index: number, inset?: number) => void;
  /** The row that lies this far below the list's top edge; undefined above the first one. */
  rowAt: (inset: number) => number | undefined;
  /** How far below the list's top edge a row begins; negative once it has scrolled past. */
  distanceTo: (index: number) => number | undefined;
  height: () => number;
}

export interface ShownRow<Item> {
  item: Item;
  index: number;
}

export interface ShownWhen {
  /** The least share of the row, or of the list for a row that is higher. */
  share: number;
  stayMs: number;
}

export interface LongListProps<Item> {
  ref?: Ref<LongListControls>;
  data: readonly Item[];
  keyExtractor: (item: Item, index: number) => string;
  /** Rows of one type have the same parts and much the same height. */
  getItemType?: (item: Item) => string;
  renderItem: (row: ShownRow<Item>) => ReactNode;
  /** Scrolls away with the rows. */
  above?: ReactNode;
  /** Follows `above` up to the top edge and stays there. */
  pinned?: ReactNode;
  below?: ReactNode;
  /** The end is near. Told again when it still is after a change of the data or with a new scroll. */
  onEndReached?: () => void;
  /** What "near" means, in heights of the list. */
  onEndReachedThreshold?: number;
  /** Told with each move. */
  onScroll?: (offset: number) => void;
  /**
   * Rows that have come into view and stayed, and with them all that are in view by now. Left out for
   * as long as nobody sees the list, such as one on the next page of a pager.
   */
  onShown?: (rows: ShownRow<Item>[], inView: ShownRow<Item>[]) => void;
  /** What counts as shown; a row at any edge for a quarter of a second when left out. */
  shownWhen?: ShownWhen;
  /** Pulling the list down. Browsers have no gesture for it. */
  refreshing?: boolean;
  onRefresh?: () => void;
}
