import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const listeners = new Set<() => void>();

function take(answer: boolean): void {
  isReduced = answer;
  listeners.forEach((listener) => listener());
}

// Asked at start-up, so that nothing has begun to move when the answer comes.
void AccessibilityInfo.isReduceMotionEnabled().then(take);
AccessibilityInfo.addEventListener('reduceMotionChanged', take);

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Whether the person has asked the device for less motion. */
export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, () => isReduced);
