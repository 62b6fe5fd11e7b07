import type { ReactNode } from 'react';

import { useRoom } from '@/core/tables/room';

import { useKeyboardVisibility } from './useKeyboardVisibility';

/**
 * What stands below the list of a `PageAboveKeyboard`. On a turned phone it makes way while somebody
 * writes: the keyboard leaves no room for more than the field and what it finds.
 */
export function PageFooter({ children }: { children: ReactNode }) {
  const { isTurned } = useRoom();
  const { isKeyboardVisible } = useKeyboardVisibility();
  return isTurned && isKeyboardVisible ? null : children;
}
