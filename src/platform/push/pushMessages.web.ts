import type { PushMessages } from './types';

/** Browsers get no push messages. */
export const pushMessages: PushMessages | null = null;
