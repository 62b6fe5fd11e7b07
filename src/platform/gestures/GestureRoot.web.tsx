import type { ReactNode } from 'react';

// A mouse and keys do what they should on every screen.
import './dragStrips';
import '../keyboard/pressKeys';
import '../keyboard/returnFocus';
import '../keyboard/scrollKeys';

/** A browser's first screens do without the gesture package: those that need it wrap themselves. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
