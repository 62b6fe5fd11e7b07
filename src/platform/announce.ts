import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Has VoiceOver say what has just come up. Android and browsers do so for live regions. */
export function announce(text: string | null | undefined): void {
  if (text && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text);
}

/** The same for a live region: whenever its text changes. */
export function useAnnounced(text: string | null | undefined): void {
  useEffect(() => announce(text), [text]);
}
