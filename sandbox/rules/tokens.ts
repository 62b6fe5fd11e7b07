/*
 * Holds what each event pays and books it to a person. Every payment made here passes through
 * reward, which notes person and deed in world.rewarded and pays nothing for a pair already there;
 * earn adds the day to the deed, so an event can pay again tomorrow.
 */
import type { TOKEN_EVENT_ID } from '@/core/tokens/tokenEvents';

import type { Person } from '../records';
import type { World } from '../world';

type TokenEvent = (typeof TOKEN_EVENT_ID)[keyof typeof TOKEN_EVENT_ID];

/**
 * The last number is the count that the wording asks for, such as 25 upvotes. Nothing here counts
 * up to it: earn pays on its first call of the day.
 */
export const TOKEN_EVENTS: readonly (readonly [
  TokenEvent,
  string,
  tokens: number,
  count: number,
])[] = [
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

/**
 * An event without a row above would throw here.
 */
const tokensFor = (event: TokenEvent): number => TOKEN_EVENTS.find(([name]) => name === event)![2];

export const ONBOARDING_TOKENS = tokensFor('onboarding_completion');

export const TOKENS_PER_RUPEE = 10;
/** Tokens pay at most this share of the food. */
export const TOKEN_SHARE = 0.4;

type Holder = Pick<Person, 'tokens'>;

export const balanceOf = ({ tokens }: Holder): number => tokens.earned - tokens.redeemed;

/**
 * Rounded down to whole rupees: 109 tokens are worth 10.
 */
export const rupeesInTokens = (person: Holder): number =>
  Math.floor(balanceOf(person) / TOKENS_PER_RUPEE);

/** What somebody earns by the first such thing of the day; nothing by the next ones. */
export const earn = (world: World, person: Person, event: TokenEvent): number =>
  reward(world, person, `${event}/${world.clock.now.midnight.epoch}`, tokensFor(event));

/** Pays for a deed once, however often it is done. */
export function reward(world: World, person: Person, deed: string, tokens: number): number {
  // The id keeps people apart, so the same deed can pay each of them once.
  const done = `${person.id}/${deed}`;
  if (world.rewarded.has(done)) return 0;
  world.rewarded.add(done);
  person.tokens.earned += tokens;
  return tokens;
}
