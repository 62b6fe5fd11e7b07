import type { ReactNode } from 'react';

import './dragStrips';

/** A browser's first screens do without the gesture package: those that need it wrap themselves. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
