import { useEffect, useEffectEvent } from 'react';

import { isTyping } from '@/platform/keyboard/keyboard';
import { onKey } from '@/platform/keyboard/keys';

import type { Sheet } from './useCommentsSheet';

/** On a computer, the arrows lead through the photos and Escape leads back to them. */
export function useMediaKeys(
  isVisible: boolean,
  sheet: Sheet,
  step: (direction: 'prev' | 'next') => void,
): void {
  const press = useEffectEvent((key: string): boolean => {
    const isOpen = sheet.point !== 'closed';
    if (key === 'Escape' && isOpen) {
      sheet.moveTo('closed');
      return true;
    }
    if (isTyping() || (key !== 'ArrowRight' && key !== 'ArrowLeft')) return false;
    // Left to the browser, they would turn the page of the pager.
    if (!isOpen) step(key === 'ArrowRight' ? 'next' : 'prev');
    return true;
  });
  useEffect(() => (isVisible ? onKey((key) => press(key)) : undefined), [isVisible]);
}
