import type { Person } from '../records';

export const TOKENS_PER_RUPEE = 10;
/** Tokens pay at most this share of the food. */
export const TOKEN_SHARE = 0.4;

export const rupeesInTokens = ({ tokens }: Pick<Person, 'tokens'>): number =>
  Math.floor((tokens.earned - tokens.redeemed) / TOKENS_PER_RUPEE);
