import type { AppReview } from './types';

/** A browser has no store to write a review in. */
export const appReview: AppReview = {
  isAvailable: async () => false,
  ask: async () => undefined,
};
