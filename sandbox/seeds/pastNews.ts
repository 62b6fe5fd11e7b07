import type { Person } from '../records/people';
import { tellOfComment, tellOfFollower, tellOfLike, tellOfTokens } from '../rules/people/news';
import { followersOf } from '../rules/people/profiles';
import { likersOf } from '../rules/social/likers';
import { neighbourComments } from '../rules/social/neighbourComments';
import { maySee } from '../rules/social/postAccess';
import { THANKS } from '../rules/social/recommenders';
import type { World } from '../world';
import { daysAgo } from './daysAgo';

const HOUR = 3_600_000;

/** Those who have followed somebody last, one every few days. */
const FOLLOWERS = 8;
const DAYS_BETWEEN = 11;
/** Days since tokens came from the orders of others. */
const THANKED: readonly number[] = [152, 88, 30, 5];
const UNREAD = 3;

/** What somebody has been told so far. The latest of it they haven't read yet. */
export function pastNews(world: World, person: Person): void {
  const { now } = world.clock;
  for (const post of world.posts.values()) {
    if (post.author !== person.id || !maySee(post, null)) continue;
    likersOf(world, post, 2).forEach((by, index) =>
      tellOfLike(world, post, by, post.at + (1 + index * 7) * HOUR),
    );
    neighbourComments(post, now.epoch).forEach((comment) => tellOfComment(world, comment));
  }
  followersOf(world, person)
    .slice(0, FOLLOWERS)
    .forEach((by, index) =>
      tellOfFollower(world, person, by, daysAgo(now, 3 + index * DAYS_BETWEEN)),
    );
  THANKED.forEach((days) => tellOfTokens(world, person, 100, THANKS, daysAgo(now, days)));

  world.news.sort((a, b) => a.at - b.at);
  world.news.slice(0, -UNREAD).forEach((one) => (one.isRead = true));
}
