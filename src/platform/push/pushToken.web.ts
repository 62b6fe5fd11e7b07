import type { FetchPushToken } from './types';

/** Browsers get no push messages. */
export const fetchPushToken: FetchPushToken = () => Promise.resolve('');
export const fetchSystemToken = fetchPushToken;
