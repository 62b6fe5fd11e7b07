/*
 * Middleware that compares the token totals before and after a `setTokensData` action and sends
 * each one that differs to the people profile.
 */
import type { Middleware } from '@reduxjs/toolkit';

import { peopleProfilePropertiesReset } from '@/core/analytics/profiles';

import { setTokensData, type TokenState } from './tokenSlice';

/** Keeps the totals in the people profile equal to those in the store. */
export const eventLogger: Middleware<object, { tokenReducer: TokenState }> =
  ({ getState }) =>
  (next) =>
  (action) => {
    // Has to be read before `next`, which runs the reducers and replaces the totals.
    const before = getState().tokenReducer;
    const result = next(action);
    // Sign-out also sets the totals to 0, but ends here and sends nothing.
    if (!setTokensData.match(action)) return result;

    const { tokens, tokensEarned, tokensRedeemed } = getState().tokenReducer;
    if (tokensEarned !== before.tokensEarned) {
      peopleProfilePropertiesReset('Tokens_earned', tokensEarned);
    }
    if (tokensRedeemed !== before.tokensRedeemed) {
      peopleProfilePropertiesReset('Tokens_redeemed', tokensRedeemed);
    }
    if (tokens !== before.tokens) peopleProfilePropertiesReset('Token_balance', tokens);
    return result;
  };
