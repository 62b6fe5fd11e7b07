import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Phones move no focus from page to page. */
export const useTabInView = (_strip: RefObject<ScrollView | null>, _index: number): void => {};
