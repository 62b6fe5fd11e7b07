import { useEffect, type RefObject } from 'react';

import type { PagedListControls } from '@/core/paging/usePagedList';
import { useAppSelector } from '@/core/store/hooks';
import type { LongListControls } from '@/platform/longList/types';

import { layoutOfToday } from '../listing/layoutOfToday';
import { addCategories, TOP_ROWS, type PlacedRow } from '../listing/listingRows';

/**
 * The restaurants don't wait for the categories. Those that come later take their places below what
 * is in view, so that nothing moves there; the others come with the next list.
 */
export function useLateCategories(
  { change }: Pick<PagedListControls<PlacedRow>, 'change'>,
  view: RefObject<LongListControls | null>,
): void {
  const categories = useAppSelector(({ homeReducer }) => homeReducer.arrCategory);

  useEffect(() => {
    if (!categories) return;
    const isBelowView = (place: number) => {
      const distance = view.current?.distanceTo(TOP_ROWS.length + place);
      return distance !== undefined && distance >= view.current!.height();
    };
    change((rows) => addCategories(rows, layoutOfToday(), isBelowView));
  }, [categories, change, view]);
}
