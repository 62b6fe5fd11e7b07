import type { View } from 'react-native';

/** For what takes the place of a pressed button: the focus has gone with that, unless it is elsewhere by now. */
export function takeLostFocus(button: View | null): void {
  if (document.activeElement !== document.body) return;
  (button as unknown as HTMLElement | null)?.focus({ preventScroll: true });
}
