import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';

import type { LongListControls } from '@/platform/longList/types';

import type { useCommentsFromFeed } from './useCommentsFromFeed';

/** The keyboard goes once something is sent, and what it had pushed up comes down again. */
const SETTLES_MS = 1500;

/**
 * Scrolls to a comment that was just written or replied to, unless it stands well in view. Where the
 * list gets lower as the keyboard goes, the answer is for the `onLayout` of what it stands in.
 */
export function useShowWritten(
  { comments, written }: Pick<ReturnType<typeof useCommentsFromFeed>, 'comments' | 'written'>,
  list: RefObject<LongListControls | null>,
  /** `hasComments`: the list may show something else at times. `inset`: what covers its upper edge. */
  { hasComments = true, inset = 0 } = {},
): () => void {
  const writtenAt = useRef(0);
  const show = () => {
    if (!hasComments) return;
    const index = comments.items.findIndex(({ id }) => id === written?.id);
    if (index < 0 || !list.current) return;
    const distance = list.current.distanceTo(index) ?? -1;
    if (distance < inset || distance > list.current.height() / 2)
      list.current.jumpToRow(index, inset);
  };
  const showNew = useEffectEvent(() => {
    writtenAt.current = Date.now();
    show();
  });
  useEffect(() => {
    if (written) showNew();
  }, [written]);

  return () => {
    if (Date.now() - writtenAt.current < SETTLES_MS) show();
  };
}
