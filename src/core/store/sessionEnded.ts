import { createAction } from '@reduxjs/toolkit';

/** "rejected": the backend no longer accepts the token, and the person stays on their screen. */
export type SessionEnd = 'rejected' | 'logout' | 'accountDeleted';

/**
 * Part of every sign-out. Each slice answers it and keeps nothing that says something about the
 * person, but for what waits for `personForgotten`.
 */
export const sessionEnded = createAction<SessionEnd>('session/ended');

/**
 * The person won't come back: they have logged out, or somebody else has signed in. For what a refused
 * token leaves as it is, such as a half-made list.
 */
export const personForgotten = createAction('session/personForgotten');
