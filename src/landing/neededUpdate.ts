import { compareVersion } from './compareVersion';
import type { LatestBuild } from './types';

export type AppUpdate = 'forced' | 'optional';

/** Whether the installed version is too old for the backend, or merely not the newest. */
export function neededUpdate(installed: string, latest: LatestBuild | null): AppUpdate | null {
  if (!latest) return null;
  if (compareVersion(installed, latest.minimum_supported_version)) return 'forced';
  return compareVersion(installed, latest.current_version) ? 'optional' : null;
}
