import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

import { isTyping } from '@/platform/keyboard/keyboard';

/** Android opens no keyboard for a field that isn't on the screen yet. */
const AFTER_MS = Platform.OS === 'android' ? 250 : 0;

/** In a browser a sheet takes the focus back for as long as it slides out. */
const SHEET_GONE_MS = 400;

/**
 * For a pop-up or screen that begins in one of its fields. A pop-up that led there gives the focus
 * back to what opened it as it closes: this comes after that.
 */
export function useFocusOnceShown(focus: () => void): void {
  const focusNow = useEffectEvent(focus);
  useEffect(() => {
    const timer = setTimeout(() => focusNow(), AFTER_MS);
    const secondTry = setTimeout(() => {
      if (Platform.OS === 'web' && !isTyping()) focusNow();
    }, SHEET_GONE_MS);
    return () => {
      clearTimeout(timer);
      clearTimeout(secondTry);
    };
  }, []);
}
