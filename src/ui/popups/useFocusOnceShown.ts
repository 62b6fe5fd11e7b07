import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

/** Android opens no keyboard for a field that isn't on the screen yet. */
const AFTER_MS = Platform.OS === 'android' ? 250 : 0;

/**
 * For a pop-up or screen that begins in one of its fields. A pop-up that led there gives the focus
 * back to what opened it as it closes: this comes after that.
 */
export function useFocusOnceShown(focus: () => void): void {
  const focusNow = useEffectEvent(focus);
  useEffect(() => {
    const timer = setTimeout(() => focusNow(), AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
}
