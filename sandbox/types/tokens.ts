/**
 * Shapes for a person's token balance and for the rules by which events earn tokens.
 */
export interface TokenTotals {
  total_tokens: number;
  total_earned_tokens: number;
  total_redeemed_tokens: number;
  rupee_value_of_tokens: number;
}

export type TokenEvent =
  | 'follow_first_x_people'
  | 'follows_milestone'
  | 'likes_milestone'
  | 'new_restaurant_mention'
  | 'order_from_mention'
  | 'public_list_creation'
  | 'public_post_creation'
  | 'public_post_creation_with_media'
  | 'upvotes_milestone'
  | 'onboarding_completion';

/**
 * The share is text with a percent sign and must be parsed before it is multiplied; the rate is a
 * number: at 10, 250 tokens make 25 rupees.
 */
export interface TokenSettings {
  /** "40%" */
  percentage_token_value_user_can_redeem: string;
  /** Tokens for one rupee, whatever the name says. */
  token_to_rupees_conversation_in_percentage: number;
  token_settings: {
    title: string;
    name: string;
    event: TokenEvent;
    no_of_tokens: number;
    no_of_events: number;
    status: 'active' | 'inactive';
  }[];
}
