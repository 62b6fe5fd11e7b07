import { useEffect, useState } from 'react';

import { onKeyboardChange } from '@/platform/keyboard/keyboard';

/** Whether the keyboard is up. One that is up already is noticed at its next change. */
export function useKeyboardVisibility(): { isKeyboardVisible: boolean } {
  const [isKeyboardVisible, setIsKeyboardVisible] = useState(false);
  useEffect(() => onKeyboardChange(({ height }) => setIsKeyboardVisible(height > 0)), []);
  return { isKeyboardVisible };
}
