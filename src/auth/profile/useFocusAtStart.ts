import { useEffect, useEffectEvent } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { isTyping } from '@/platform/keyboard/keyboard';

/** For a page that begins in one of its fields: once it has slid in, unless the person was quicker. */
export function useFocusAtStart(focus: () => void, pauseMs = 0): void {
  const focusNow = useEffectEvent(() => {
    if (!isTyping()) focus();
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const callOff = afterInteractions(() => {
      timer = setTimeout(() => focusNow(), pauseMs);
    });
    return () => {
      callOff();
      clearTimeout(timer);
    };
  }, [pauseMs]);
}
