import type { Id } from './store/types';

/** Whether two ids name the same thing: they come as numbers and as texts. A missing one names nothing. */
export const sameId = (a: Id | null | undefined, b: Id | null | undefined): boolean =>
  a != null && b != null && String(a) === String(b);
