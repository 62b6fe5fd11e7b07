import type { PushAnswer } from './types';

/** Browsers get no push messages. */
export const isPushAllowed = async (): Promise<boolean> => false;

export const askForPush = async (): Promise<PushAnswer> => 'refusedBefore';
