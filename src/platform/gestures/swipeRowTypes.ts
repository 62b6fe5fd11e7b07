import type { ReactNode } from 'react';

export interface SwipeRowProps {
  /** Uncovered by a swipe to the left, and by keys that reach it. It is as wide as it draws itself. */
  action: ReactNode;
  isOpen: boolean;
  onOpenChange: (isOpen: boolean) => void;
  /** Lies over the action, on a ground of its own. */
  children: ReactNode;
}
