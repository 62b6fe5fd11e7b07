import type { Stories } from './types';

/** A page can't hand pictures to another app. */
export const stories: Stories | null = null;
