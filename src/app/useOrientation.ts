import { useEffect, useState } from 'react';
import { Dimensions } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { isKeyboardResize } from '@/platform/keyboard/isKeyboardResize';

export type Orientation = 'portrait' | 'landscape';

/** Starts as portrait and follows every change of the window from then on. */
export function useOrientation(): Orientation {
  const [orientation, setOrientation] = useState<Orientation>('portrait');

  useEffect(() => {
    let width = Dimensions.get('window').width;
    const subscription = Dimensions.addEventListener('change', ({ window }) => {
      const sameWidth = window.width === width;
      width = window.width;
      if (sameWidth && isKeyboardResize()) return;
      const next = window.width > window.height ? 'landscape' : 'portrait';
      setOrientation(next);
      void combinedEvents('appOrientation', { orientation: next });
    });
    return () => subscription.remove();
  }, []);

  return orientation;
}
