import { useSyncExternalStore } from 'react';

import { getFlagValue, isFlagOn, onFlagsChange } from './flagClient';
import type { FlagName } from './flags';
import type { FlagValues } from './flagValues';

/** Whether a flag is on; follows every change while the screen is shown. */
export const useFlag = (flag: FlagName): boolean =>
  useSyncExternalStore(onFlagsChange, () => isFlagOn(flag));

/** What a flag carries; null while it isn't loaded or has no value. */
export const useFlagValue = <Name extends keyof FlagValues>(flag: Name): FlagValues[Name] | null =>
  useSyncExternalStore(onFlagsChange, () => getFlagValue(flag));
