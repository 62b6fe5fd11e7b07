import { useEffect, useState, type ReactNode } from 'react';

import { afterInteractions } from '@/core/afterInteractions';

interface Props {
  children: ReactNode;
  /** Stands there until then. */
  meanwhile?: ReactNode;
}

/** Draws its children once the screen has slid in, so that they don't make the transition stutter. */
export function DeferRender({ children, meanwhile }: Props) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => afterInteractions(() => setIsReady(true)), []);
  return isReady ? children : meanwhile;
}
