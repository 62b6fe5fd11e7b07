import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Fingers need no help. */
export const useMouseScroll = (
  _strip: RefObject<ScrollView | null>,
  _step: number,
  _isOn?: boolean,
): void => undefined;
