import { useEffect, useEffectEvent } from 'react';

import { isTyping } from '@/platform/keyboard/keyboard';
import { onKey } from '@/platform/keyboard/keys';

/** On a computer, the arrows lead through the photos, unless the comments lie over them. */
export function useMediaKeys(
  isVisible: boolean,
  isCovered: boolean,
  step: (direction: 'prev' | 'next') => void,
): void {
  const press = useEffectEvent((key: string): boolean => {
    if (isTyping() || (key !== 'ArrowRight' && key !== 'ArrowLeft')) return false;
    // Left to the browser, they would turn the page of the pager.
    if (!isCovered) step(key === 'ArrowRight' ? 'next' : 'prev');
    return true;
  });
  useEffect(() => (isVisible ? onKey((key) => press(key)) : undefined), [isVisible]);
}
