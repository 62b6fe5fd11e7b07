import type { IsAppInstalled } from './types';

/** A page can't see the apps of its device. */
export const isAppInstalled: IsAppInstalled = () => Promise.resolve(false);
