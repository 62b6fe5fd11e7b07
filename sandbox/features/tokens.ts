import type { TokenTotals } from '@/core/store/tokenSlice';
import type { TokenSettingsReply } from '@/core/tokens/tokenService';

import {
  balanceOf,
  rupeesInTokens,
  TOKEN_EVENTS,
  TOKENS_PER_RUPEE,
  TOKEN_SHARE,
} from '../rules/tokens';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

export const tokens: Feature = async (app) => {
  app.get('/v1/token_transactions/total', async ({ person }): Promise<Sent<TokenTotals>> => {
    const tokens = person?.tokens ?? { earned: 0, redeemed: 0 };
    return {
      total_tokens: balanceOf({ tokens }),
      total_earned_tokens: tokens.earned,
      total_redeemed_tokens: tokens.redeemed,
      rupee_value_of_tokens: rupeesInTokens({ tokens }),
    };
  });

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
