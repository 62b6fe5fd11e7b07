import { useEffect, useEffectEvent, type RefObject } from 'react';

import type { LongListControls } from '@/platform/longList/types';

import type { useCommentsFromFeed } from './useCommentsFromFeed';

/** Scrolls to a comment that was just written: it stands at the end of the list. */
export function useShowWritten(
  { comments, written }: Pick<ReturnType<typeof useCommentsFromFeed>, 'comments' | 'written'>,
  list: RefObject<LongListControls | null>,
  /** The list may show something else at times. */
  hasComments = true,
): void {
  const show = useEffectEvent(() => {
    if (!hasComments) return;
    const index = comments.items.findIndex(({ id }) => id === written);
    if (index >= 0) list.current?.jumpToRow(index);
  });
  useEffect(() => show(), [written]);
}
