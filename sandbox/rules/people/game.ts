/*
 * Chooses up to three answered questions for a person each day, shows them with cards of the
 * recommended restaurants, and pays tokens for votes and answers. Nothing of the choice is stored:
 * `gameOfToday` and `hasGame` both work it out anew from the posts, the place and the clock's
 * midnight. Payments go through `reward` with a key made from the post's slug, and for mentions
 * from the restaurant too.
 */
import type { GameReccosResponse, GameRestaurant } from '@/rewards/game/types';

import { nearestLocality } from '../../data/places';
import { hash } from '../../random';
import type { Person } from '../../records/people';
import type { Post } from '../../records/posts';
import type { Sent } from '../../sent';
import type { World } from '../../world';
import { ranked, toRecommended } from '../restaurants/eateries';
import { toFeedPost } from '../social/feedPosts';
import { maySee } from '../social/postAccess';
import { restaurantsIn } from '../social/postTexts';
import { balanceOf, reward } from './tokens';

/**
 * Also the number of questions a city must have before the game keeps to that city.
 */
const QUESTIONS = 3;
const FEWEST_RESTAURANTS = 3;

const TOKENS_FOR_VOTE = 2;
const TOKENS_FOR_MENTION = 5;

/** What neighbours ask where somebody eats, and others answered: another few each day. */
function questionsOfToday(world: World, person: Person | null): Post[] {
  // A chosen destination goes before the first saved address; guests are looked up under null.
  const place = world.destinations.get(person?.id ?? null) ?? person?.addresses[0];
  const city = place && nearestLocality(place).locality.city;
  // Posts from today stay out, so new questions don't change a game in the course of the day.
  const today = world.clock.now.midnight.epoch;
  const answered = [...world.posts.values()].filter(
    (post) =>
      post.type === 'question' &&
      post.at < today &&
      post.author !== person?.id &&
      maySee(post, person) &&
      post.recommendations.length >= FEWEST_RESTAURANTS,
  );
  const nearby = answered.filter(({ quarter }) => quarter.city === city);
  // Two nearby questions are too few: then the choice is made from all cities, without preferring
  // those two. Hashing slug and day together gives an order that holds until midnight and is mixed
  // anew after it.
  return (nearby.length >= QUESTIONS ? nearby : answered)
    .map((post) => [hash(`${post.slug} on ${today}`), post] as const)
    .sort(([a], [b]) => a - b)
    .slice(0, QUESTIONS)
    .map(([, post]) => post);
}

/**
 * Recommendations that yield no card are left out, so a question can show fewer than
 * `FEWEST_RESTAURANTS`.
 */
function cardsOf(post: Post, person: Person): Sent<GameRestaurant>[] {
  return ranked(post).flatMap((one) => {
    const card = toRecommended(one, person);
    return card ? [{ ...card, cuisines: card.cuisines ?? [] }] : [];
  });
}

export const gameOfToday = (world: World, person: Person): Sent<GameReccosResponse> => ({
  reccos: questionsOfToday(world, person).map((post) => ({
    ...toFeedPost(world, post, person),
    list_mentions: null,
    restaurant_details: cardsOf(post, person),
  })),
  user: { total_tokens: balanceOf(person), name: person.name, image_url: person.imageUrl || null },
});

export const hasGame = (world: World, person: Person | null): boolean =>
  questionsOfToday(world, person).length > 0;

/** Each question pays for one vote. */
export const rewardVote = (world: World, person: Person, post: Post): number =>
  reward(world, person, `vote on ${post.slug}`, TOKENS_FOR_VOTE, 'Vote in the daily game');

/** Every restaurant that somebody names for a question pays once. */
export const rewardMentions = (world: World, person: Person, post: Post, body: string): number =>
  restaurantsIn(body)
    .map((id) =>
      reward(
        world,
        person,
        `${id} for ${post.slug}`,
        TOKENS_FOR_MENTION,
        'Answer in the daily game',
      ),
    )
    .reduce((sum, tokens) => sum + tokens, 0);
