import type { Person, Referral, TokenEntry } from '../records/people';
import type { Post } from '../records/posts';
import { COUPON_RUPEES, couponFor, TOKENS_PER_FRIEND } from '../rules/people/referrals';
import { earned, type TokenEvent } from '../rules/people/tokens';
import type { World } from '../world';
import { daysAgo } from './daysAgo';

/** What came by itself, and how many days ago. */
const MILESTONES: readonly (readonly [TokenEvent, days: number])[] = [
  ['onboarding_completion', 390],
  ['follow_first_x_people', 381],
  ['likes_milestone', 240],
  ['order_from_mention', 152],
  ['upvotes_milestone', 120],
  ['order_from_mention', 88],
  ['follows_milestone', 61],
  ['order_from_mention', 30],
  ['order_from_mention', 5],
];

function eventOf({ type, photos, media }: Post): TokenEvent | null {
  if (type === 'list') return 'public_list_creation';
  if (type === 'question') return null;
  return photos + media.length > 0 ? 'public_post_creation_with_media' : 'public_post_creation';
}

/** Friends who came with somebody's code so many days ago; only the first coupon is used. */
export function pastReferrals(world: World, friends: readonly [id: number, days: number][]) {
  return friends.map(([friendId, days], index): Referral => ({
    friendId,
    code: couponFor(world.personWithId(friendId)!),
    at: daysAgo(world.clock.now, days),
    saved: index === 0 ? COUPON_RUPEES : null,
    isTold: true,
  }));
}

/** What they have earned by what they have posted, and by friends, since they joined a year ago. */
export function pastRewards(world: World, { id, referrals }: Person): TokenEntry[] {
  const { now } = world.clock;
  const posts = [...world.posts.values()].filter(({ author }) => author === id);
  const entries = [
    ...MILESTONES.map(([event, days]) => earned(event, daysAgo(now, days))),
    ...posts.flatMap((post) => {
      const event = eventOf(post);
      return event ? [earned(event, post.at)] : [];
    }),
    ...referrals.map(({ friendId, at }): TokenEntry => ({
      at,
      type: 'earn',
      tokens: TOKENS_PER_FRIEND,
      message: `${world.personWithId(friendId)!.name} joined with your code`,
    })),
    { at: daysAgo(now, 80), type: 'expire', tokens: 100, message: 'Unused for a year' } as const,
  ];
  return entries.sort((a, b) => a.at - b.at);
}
