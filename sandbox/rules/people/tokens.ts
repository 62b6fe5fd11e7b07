import type { TOKEN_EVENT_ID } from '@/core/tokens/tokenEvents';

import { findRestaurant } from '../../data/restaurants';
import type { PlacedOrder } from '../../records/orders';
import type { Person, TokenEntry } from '../../records/people';
import type { World } from '../../world';

export type TokenEvent = (typeof TOKEN_EVENT_ID)[keyof typeof TOKEN_EVENT_ID];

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

/** How the list of what somebody has earned calls them. */
const DEEDS: Record<TokenEvent, string> = {
  onboarding_completion: 'Profile completed',
  public_post_creation: 'Post shared',
  public_post_creation_with_media: 'Post with photos shared',
  public_list_creation: 'List published',
  new_restaurant_mention: 'Restaurant recommended',
  order_from_mention: 'Somebody ordered where you said',
  likes_milestone: '50 likes',
  upvotes_milestone: '25 upvotes',
  follow_first_x_people: 'First 5 foodies followed',
  follows_milestone: '25 followers',
};

const rowOf = (event: TokenEvent) => TOKEN_EVENTS.find(([name]) => name === event)!;
const tokensFor = (event: TokenEvent): number => rowOf(event)[2];

export const earned = (event: TokenEvent, at: number): TokenEntry => ({
  at,
  type: 'earn',
  tokens: tokensFor(event),
  message: DEEDS[event],
});

export const TOKENS_PER_RUPEE = 10;
/** Tokens pay at most this share of the food. */
export const TOKEN_SHARE = 0.4;

type Holder = Pick<Person, 'tokens'>;

const sumOf = ({ tokens }: Holder, type: TokenEntry['type']): number =>
  tokens.filter((entry) => entry.type === type).reduce((sum, entry) => sum + entry.tokens, 0);

export const earnedBy = (person: Holder): number => sumOf(person, 'earn');
export const redeemedBy = (person: Holder): number => sumOf(person, 'redeem');

export const balanceOf = (person: Holder): number =>
  earnedBy(person) - redeemedBy(person) - sumOf(person, 'expire');

export const rupeesInTokens = (person: Holder): number =>
  Math.floor(balanceOf(person) / TOKENS_PER_RUPEE);

/** What somebody earns by the first such thing of the day; nothing by the next ones. */
export const earn = (world: World, person: Person, event: TokenEvent): number =>
  reward(
    world,
    person,
    `${event}/${world.clock.now.midnight.epoch}`,
    tokensFor(event),
    DEEDS[event],
  );

/** An order was paid with some of them. */
export function redeem(person: Person, { bill, placedAt, restaurantId }: PlacedOrder): void {
  if (bill.tokens === 0) return;
  const { name } = findRestaurant(restaurantId)!;
  const tokens = bill.tokens * TOKENS_PER_RUPEE;
  person.tokens.push({ at: placedAt, type: 'redeem', tokens, message: `Order from ${name}` });
}

/** Pays for a deed once, however often it is done. */
export function reward(
  world: World,
  person: Person,
  deed: string,
  tokens: number,
  /** What the list of what they have earned says. */
  message: string,
): number {
  const done = `${person.id}/${deed}`;
  if (world.rewarded.has(done)) return 0;
  world.rewarded.add(done);
  person.tokens.push({ at: world.clock.now.epoch, type: 'earn', tokens, message });
  return tokens;
}
