/*
 * Turns what a player does in the game into analytics events: a card skipped or upvoted, and a
 * question left. Nothing waits for the sending.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { postEventProperties } from '@/feed/events/postEventProperties';
import { getOrderingAvailabilitySource } from '@/feed/events/voteEvents';

import type { CardAction } from './playGame';
import type { GameQuestion, GameRestaurant } from './types';

/** `index` is the card's place in the pile, from the bottom. */
export function reportDecision(
  question: GameQuestion,
  card: GameRestaurant,
  index: number,
  action: CardAction,
): void {
  if (action === 'skip') {
    void combinedEvents('game_restaurant_skipped', {
      Restaurant_name: card.name,
      Restaurant_ID: card.restaurant_id,
      Merchant_ID: card.merchant_id,
      Post_ID: question.id,
    });
    return;
  }
  // The shared properties of the question come first, so a key set below replaces one of the same
  // name. The position counts from the bottom, as `index` does: the top card of five has index 4
  // and is reported as 5.
  void combinedEvents('post_restaurant_upvoted', {
    ...postEventProperties(question, 'restaurant'),
    Post_source: 'Profile screen',
    Merchant_ID: card.restaurant_id,
    Chain_ID: card.chain_id,
    Merchant_name: card.name,
    Upvote_count: card.total_upvotes,
    Cuisines: card.cuisines.join(', '),
    Cost_for_two: card.cost_for_two,
    Available_for_ordering: getOrderingAvailabilitySource(card),
    Restaurant_card_position: index + 1,
    Upvote_source: 'Game',
  });
}

export const reportQuestionLeft = ({ id, body }: GameQuestion): void =>
  void combinedEvents('game_question_skipped', { Title: body, Post_ID: id });
