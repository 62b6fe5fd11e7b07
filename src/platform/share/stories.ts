import type { Stories } from './types';

/**
 * No package of the build can capture a view or start a story yet. Until one does, nobody is offered
 * the choice.
 */
export const stories: Stories | null = null;
