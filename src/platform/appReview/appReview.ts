/*
 * Imports the review package on demand, when a call needs it.
 */
import type { AppReview } from './types';

const load = () => import('expo-store-review');

export const appReview: AppReview = {
  isAvailable: async () => (await load()).isAvailableAsync(),
  ask: async () => (await load()).requestReview(),
};
