/*
 * Reports the tokens of whoever asks: the totals, the transactions page by page, and the rules by
 * which tokens are earned and spent. Sums are worked out from the person's list of transactions on
 * each request, by the same helpers in both routes, so the balances agree.
 */
import type { TokenTotals } from '@/core/store/tokenSlice';
import type { TokenSettingsReply } from '@/core/tokens/tokenService';
import type { TokenTransactionPage } from '@/rewards/types';

import { IndiaTime } from '../clock';
import { pageOf } from '../http/paging';
import type { Query } from '../http/query';
import {
  balanceOf,
  earnedBy,
  redeemedBy,
  rupeesInTokens,
  TOKEN_EVENTS,
  TOKENS_PER_RUPEE,
  TOKEN_SHARE,
} from '../rules/people/tokens';
import { dateOf } from '../rules/social/postTimes';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

/**
 * Stands in for a person when nobody is signed in, so that the token routes answer from an empty
 * list instead of refusing.
 */
const NOTHING = { tokens: [] };

export const tokens: Feature = async (app) => {
  app.get('/v1/token_transactions/total', async ({ person }): Promise<Sent<TokenTotals>> => {
    const holder = person ?? NOTHING;
    return {
      total_tokens: balanceOf(holder),
      total_earned_tokens: earnedBy(holder),
      total_redeemed_tokens: redeemedBy(holder),
      rupee_value_of_tokens: rupeesInTokens(holder),
    };
  });

  app.get<{ Querystring: Query }>(
    '/v1/token_transactions',
    async ({ query, person }): Promise<Sent<TokenTransactionPage>> => {
      const holder = person ?? NOTHING;
      // Sorted into a copy, latest first, before the page is cut. The person's own list keeps its
      // order.
      const { items, hasNext } = pageOf(
        holder.tokens.toSorted((a, b) => b.at - a.at),
        query,
      );
      // The totals cover the whole list, not just this page. Rupees are rounded down: if ten
      // tokens made a rupee, 25 redeemed tokens would count as 2.
      return {
        transactions: items.map(({ at, type, tokens: count, message }) => ({
          message,
          created_date: dateOf(at),
          created_time: new IndiaTime(at).time,
          no_of_tokens: count,
          transaction_type: type,
        })),
        total_tokens: balanceOf(holder),
        rupee_value_of_redeemed_tokens: Math.floor(redeemedBy(holder) / TOKENS_PER_RUPEE),
        has_next_page: hasNext,
      };
    },
  );

  // The share is kept as a fraction and sent as text with a percent sign: 0.5 would go out as
  // "50%". The settings are the same for everybody.
  app.get('/v1/token_settings', async (): Promise<Sent<TokenSettingsReply>> => ({
    percentage_token_value_user_can_redeem: `${TOKEN_SHARE * 100}%`,
    token_to_rupees_conversation_in_percentage: TOKENS_PER_RUPEE,
    token_settings: TOKEN_EVENTS.map(([event, title, no_of_tokens, no_of_events]) => ({
      title,
      name: title,
      event,
      no_of_tokens,
      no_of_events,
      status: 'active',
    })),
  }));
};
