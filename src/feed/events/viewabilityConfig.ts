import type { ShownWhen } from '@/platform/longList/types';

/** A post or restaurant has been seen once nearly all of it has been on screen for two seconds. */
export const viewabilityConfig: ShownWhen = { share: 0.9, stayMs: 2000 };
