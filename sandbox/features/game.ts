/*
 * Serves the daily game in two steps: a request for today's round, and a vote on a restaurant
 * recommended under a post. Votes are stored on the recommendation itself, so they are visible
 * wherever that post is read.
 */
import type { GameVote } from '@/rewards/game/api';

import { isOn, type Query } from '../http/query';
import { Refusal } from '../http/refusal';
import { signedIn } from '../http/session';
import { gameOfToday, hasGame, rewardVote } from '../rules/people/game';
import { findPost } from '../rules/social/postAccess';
import { toggled } from '../rules/social/toggled';
import type { Feature } from '../sandbox';

/** The daily game. What it pays for mentions comes with the comments. */
export const game: Feature = async (app, { sandbox }) => {
  app.get<{ Querystring: Query }>('/v1/game/reccos', async (request) => {
    const { world } = sandbox;
    // Guests learn that there is one, too.
    return isOn(request.query, 'check')
      ? { reccos: hasGame(world, request.person) }
      : gameOfToday(world, signedIn(request));
  });

  app.post<{ Body: GameVote }>('/v1/game/reccos', async (request) => {
    const person = signedIn(request);
    const { post_slug: slug, restaurant_id: id, skip, award_token: isFirst } = request.body;
    const post = findPost(sandbox.world, slug, person);
    // The id may arrive as text, so it is made a number before the strict comparison.
    const voted = post.recommendations.find(({ restaurantId }) => restaurantId === Number(id));
    if (!voted) throw new Refusal(422, 'Nobody has recommended this restaurant.');
    // A skip is answered only after the post and the recommendation have been found, and it leaves
    // the votes untouched.
    if (skip) return { tokens_earned: 0 };
    voted.votedBy = toggled(voted.votedBy, person.id, true);
    // Without award_token the vote still counts but earns 0. The vote is recorded before the
    // reward is worked out.
    return { tokens_earned: isFirst ? rewardVote(sandbox.world, person, post) : 0 };
  });
};
