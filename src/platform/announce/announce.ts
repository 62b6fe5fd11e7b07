import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say what has changed, after what it says already. */
export function announce(text: string | null | undefined): void {
  if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/** Has a screen reader say what has the role of an alert: browsers read that by themselves. */
export const announceAlert = announce;
