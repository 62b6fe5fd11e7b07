/*
 * Both variants of `Greyscale` take these, so callers are the same everywhere.
 */
import type { ReactNode } from 'react';

export interface GreyscaleProps {
  isOn: boolean;
  children: ReactNode;
}
