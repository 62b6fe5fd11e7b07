import { useEffect, useState, type ReactNode } from 'react';

import { afterInteractions } from '@/core/afterInteractions';

/** Draws its content once the screen has come to rest, so that the screen slides in smoothly. */
export function DeferRender({ children }: { children: ReactNode }) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => afterInteractions(() => setIsReady(true)), []);
  return isReady && children;
}
