import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';

import type { LongListControls } from '@/platform/longList/types';

import type { useCommentsFromFeed } from './useCommentsFromFeed';

/** The keyboard goes once something is sent, and what it had pushed up comes down again. */
const SETTLES_MS = 1500;

/**
 * Scrolls to a comment that was just written: it stands at the end of the list. Where the list gets
 * lower as the keyboard goes, the answer is for the `onLayout` of what it stands in.
 */
export function useShowWritten(
  { comments, written }: Pick<ReturnType<typeof useCommentsFromFeed>, 'comments' | 'written'>,
  list: RefObject<LongListControls | null>,
  /** The list may show something else at times. */
  hasComments = true,
): () => void {
  const writtenAt = useRef(0);
  const show = () => {
    if (!hasComments) return;
    const index = comments.items.findIndex(({ id }) => id === written);
    if (index >= 0) list.current?.jumpToRow(index);
  };
  const showNew = useEffectEvent(() => {
    writtenAt.current = Date.now();
    show();
  });
  useEffect(() => {
    if (written !== undefined) showNew();
  }, [written]);

  return () => {
    if (Date.now() - writtenAt.current < SETTLES_MS) show();
  };
}
