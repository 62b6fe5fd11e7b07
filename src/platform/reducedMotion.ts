import { AccessibilityInfo } from 'react-native';

import { createWatched, useWatched } from './watched';

const isReduced = createWatched(false);

// Asked at start-up, so that nothing has begun to move when the answer comes.
void AccessibilityInfo.isReduceMotionEnabled().then(isReduced.put);
AccessibilityInfo.addEventListener('reduceMotionChanged', isReduced.put);

/** Whether the person has asked the device for less motion. */
export const useReducedMotion = (): boolean => useWatched(isReduced);
