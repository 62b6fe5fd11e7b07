import { useRef, useState, type RefObject } from 'react';

import { percentOfHeight } from '@/core/tables/windowShare';
import type { LongListControls } from '@/platform/longList/types';

import { CHIPS_HEIGHT, PINNED_HEIGHT } from '../header/PinnedHeader';
import { PILL_REACH } from './CategoryPill';

/** Between the two the header stays as it is. */
const PINS_AT = percentOfHeight(70);
const LEAVES_AT = percentOfHeight(50);
/** A quick move, in points from one report to the next. */
const QUICK = 50;
/** How long a list takes to find its place among rows that were never drawn. */
const SETTLES_MS = 300;

/** What follows the scrolling of a menu: the pinned header, its chips, the name of the category. */
export function useMenuScroll(
  list: RefObject<LongListControls | null>,
  categoriesIndexes: readonly number[],
) {
  const [isScrolled, setIsScrolled] = useState(false);
  const [areChipsShown, setAreChipsShown] = useState(true);
  /** The row of the category that one is in; undefined over the first. */
  const [category, setCategory] = useState<number>();
  const lastOffset = useRef(0);
  const settledAt = useRef(0);

  const handleScroll = (offset: number) => {
    const isPinned = isScrolled ? offset >= LEAVES_AT : offset > PINS_AT;
    const way = Date.now() < settledAt.current ? 0 : offset - lastOffset.current;
    lastOffset.current = offset;
    setIsScrolled(isPinned);
    const hasChips = Math.abs(way) > QUICK ? way < 0 : areChipsShown;
    setAreChipsShown(hasChips);
    const edge = PINNED_HEIGHT + (hasChips ? CHIPS_HEIGHT : 0);
    const rowAt = (inset: number) => list.current?.rowAt(edge + inset) ?? -1;
    const [first, last] = [rowAt(1), rowAt(PILL_REACH)];
    // A title that stands where the name would lie speaks for itself.
    const hasTitle = categoriesIndexes.some((index) => index >= first && index <= last);
    setCategory(hasTitle ? undefined : categoriesIndexes.findLast((index) => index < first));
  };

  /** The next moves are none of the reader's: rows come or go. */
  const expectShift = () => {
    settledAt.current = Date.now() + SETTLES_MS;
  };

  /** Brings a row up to the pinned header. */
  const scrollToIndex = (index: number) => {
    expectShift();
    // Also on a short way, which `PINS_AT` would leave without it.
    setIsScrolled(true);
    setAreChipsShown(false);
    list.current?.jumpToRow(index, PINNED_HEIGHT);
  };

  return { isScrolled, areChipsShown, category, handleScroll, expectShift, scrollToIndex };
}
