import type { TokenTotals } from '@/core/store/tokenSlice';
import type { TOKEN_EVENT_ID } from '@/core/tokens/tokenEvents';
import type { TokenSettingsReply } from '@/core/tokens/tokenService';

import { rupeesInTokens, TOKENS_PER_RUPEE, TOKEN_SHARE } from '../rules/tokens';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

type TokenEvent = (typeof TOKEN_EVENT_ID)[keyof typeof TOKEN_EVENT_ID];

const EVENTS: readonly (readonly [TokenEvent, string, tokens: number, count: number])[] = [
  ['onboarding_completion', 'Complete your profile', 100, 1],
  ['public_post_creation', 'Share a public post', 20, 1],
  ['public_post_creation_with_media', 'Share a public post with photos', 50, 1],
  ['public_list_creation', 'Publish a list of restaurants', 50, 1],
  ['new_restaurant_mention', 'Recommend a restaurant', 10, 1],
  ['order_from_mention', 'Somebody orders from your recommendation', 100, 1],
  ['likes_milestone', 'Get 50 likes', 50, 50],
  ['upvotes_milestone', 'Get 25 upvotes', 50, 25],
  ['follow_first_x_people', 'Follow your first 5 foodies', 50, 5],
  ['follows_milestone', 'Reach 25 followers', 100, 25],
];

export const ONBOARDING_TOKENS = EVENTS[0]![2];

export const tokens: Feature = async (app) => {
  app.get('/v1/token_transactions/total', async ({ person }): Promise<Sent<TokenTotals>> => {
    const tokens = person?.tokens ?? { earned: 0, redeemed: 0 };
    const { earned, redeemed } = tokens;
    return {
      total_tokens: earned - redeemed,
      total_earned_tokens: earned,
      total_redeemed_tokens: redeemed,
      rupee_value_of_tokens: rupeesInTokens({ tokens }),
    };
  });

  app.get('/v1/token_settings', async (): Promise<Sent<TokenSettingsReply>> => ({
    percentage_token_value_user_can_redeem: `${TOKEN_SHARE * 100}%`,
    token_to_rupees_conversation_in_percentage: TOKENS_PER_RUPEE,
    token_settings: EVENTS.map(([event, title, no_of_tokens, no_of_events]) => ({
      title,
      name: title,
      event,
      no_of_tokens,
      no_of_events,
      status: 'active',
    })),
  }));
};
