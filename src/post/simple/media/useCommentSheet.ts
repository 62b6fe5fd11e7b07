import { useEffect, useEffectEvent } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { afterInteractions } from '@/core/afterInteractions';
import { useRoom } from '@/core/tables/room';
import { useAxisDrag } from '@/ui/carousel/useAxisDrag';
import { useDraggedSheet } from '@/ui/popups/useDraggedSheet';

import { halfTop } from './mediaFit';
import { reportView } from './usePageViews';

/**
 * The sheet with the comments. It comes up over the photos for somebody who begins to write, and when a
 * finger pulls it from there: `pull` has the handlers for that.
 */
export function useCommentSheet(isVisible: boolean, isWriting: boolean) {
  const { top } = useSafeAreaInsets();
  const sheet = useDraggedSheet({ isVisible, open: halfTop(useRoom()), full: top });
  const pull = useAxisDrag({
    horizontal: false,
    // Downwards there is nothing to pull at.
    onDrag(travel) {
      if (travel < 0 || !sheet.isStill) sheet.drag(travel);
    },
    onRelease(travel) {
      if (travel < 0) reportView('Post split view');
      if (travel < 0 || !sheet.isStill) sheet.release(travel);
    },
  });

  const openToWrite = useEffectEvent(() => {
    if (sheet.point === 'closed') sheet.moveTo('open');
  });
  useEffect(() => (isWriting ? afterInteractions(() => openToWrite()) : undefined), [isWriting]);

  return { sheet, pull };
}
