import { useRef, useState, type RefObject } from 'react';

import { percentOfHeight } from '@/core/tables/windowShare';
import type { LongListControls } from '@/platform/longList/types';

import { PINNED_HEIGHT } from '../header/PinnedHeader';

/** Between the two the header stays as it is. */
const PINS_AT = percentOfHeight(70);
const LEAVES_AT = percentOfHeight(50);
/** A quick move, in points from one report to the next. */
const QUICK = 50;

/** What follows the scrolling of a menu: the pinned header, its chips, the name of the category. */
export function useMenuScroll(
  list: RefObject<LongListControls | null>,
  categoriesIndexes: readonly number[],
) {
  const [isScrolled, setIsScrolled] = useState(false);
  const [areChipsShown, setAreChipsShown] = useState(true);
  /** The row of the category that one is in; undefined over the first. */
  const [category, setCategory] = useState<number>();
  const last = useRef<number>(undefined);

  const handleScroll = (offset: number) => {
    const isPinned = isScrolled ? offset >= LEAVES_AT : offset > PINS_AT;
    const way = offset - (last.current ?? offset);
    last.current = offset;
    setIsScrolled(isPinned);
    if (way < -QUICK) setAreChipsShown(true);
    else if (way > QUICK) setAreChipsShown(false);
    // A title that still stands at the edge speaks for itself.
    const row = list.current?.rowAt(PINNED_HEIGHT + 1) ?? -1;
    const present = categoriesIndexes.findLast((index) => index <= row);
    setCategory(present === row ? undefined : present);
  };

  /** The next move is none of the reader's: rows come or go. */
  const expectShift = () => (last.current = undefined);

  /** Brings a row up to the pinned header. */
  const scrollToIndex = (index: number) => {
    expectShift();
    setAreChipsShown(false);
    list.current?.jumpToRow(index, PINNED_HEIGHT);
  };

  return { isScrolled, areChipsShown, category, handleScroll, expectShift, scrollToIndex };
}
