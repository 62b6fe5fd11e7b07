import { useRef, type RefObject } from 'react';

import type { LongListControls } from '@/platform/longList/types';
import { useWhenStale } from '@/ui/frame/useWhenStale';

/**
 * Whoever comes back to the feed hours later finds new posts, but not in place of what they were reading:
 * further down it waits until they are at the top again. What it returns is called whenever rows come into view.
 */
export function useRenewalAtTop(
  rows: RefObject<LongListControls | null>,
  refresh: () => Promise<void>,
): () => void {
  const isOld = useRef(false);

  const renewAtTop = () => {
    if (!isOld.current || (rows.current?.rowAt(0) ?? 0) > 0) return;
    isOld.current = false;
    void refresh();
  };
  useWhenStale(() => {
    isOld.current = true;
    renewAtTop();
  });
  return renewAtTop;
}
