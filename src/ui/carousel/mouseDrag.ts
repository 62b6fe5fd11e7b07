/*
 * Both exports do nothing here, so callers need not ask for the platform.
 */
import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Fingers need no help. */
export const useMouseDrag = (_area: RefObject<View | null>): void => undefined;
export const swallowNextClick = (): void => undefined;
