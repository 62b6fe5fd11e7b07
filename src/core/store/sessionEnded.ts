import { createAction } from '@reduxjs/toolkit';

/** "rejected": the backend no longer accepts the token, and the person stays on their screen. */
export type SessionEnd = 'rejected' | 'logout' | 'accountDeleted';

/**
 * Part of every sign-out. Each slice answers it and keeps nothing that says something about the
 * person: the next one may be somebody else.
 */
export const sessionEnded = createAction<SessionEnd>('session/ended');

/** Their owner won't come back to the drafts that a refused token leaves on the screen. */
export const draftsAbandoned = createAction('session/draftsAbandoned');
