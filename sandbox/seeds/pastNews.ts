import type { Person } from '../records';
import { likersOf } from '../rules/likers';
import { neighbourComments } from '../rules/neighbourComments';
import { tellOfComment, tellOfFollower, tellOfLike, tellOfTokens } from '../rules/news';
import { maySee } from '../rules/postAccess';
import { THANKS } from '../rules/recommenders';
import type { World } from '../world';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** Friends who followed somebody back, and how many days ago. */
const FOLLOWERS: readonly (readonly [id: number, days: number])[] = [
  [12, 210],
  [17, 96],
  [20, 24],
  [15, 3],
];
/** Days since tokens came from the orders of others. */
const THANKED: readonly number[] = [152, 88, 30, 5];
const UNREAD = 3;

/** What somebody has been told so far. The latest of it they haven't read yet. */
export function pastNews(world: World, person: Person): void {
  const now = world.clock.now.epoch;
  for (const post of world.posts.values()) {
    if (post.author !== person.id || !maySee(post, null)) continue;
    likersOf(world, post, 2).forEach((by, index) =>
      tellOfLike(world, post, by, post.at + (1 + index * 7) * HOUR),
    );
    neighbourComments(post, now).forEach((comment) => tellOfComment(world, comment));
  }
  for (const [id, days] of FOLLOWERS) {
    const friend = world.personWithId(id)!;
    friend.following.push(person.id);
    tellOfFollower(world, person, friend, now - days * DAY);
  }
  THANKED.forEach((days) => tellOfTokens(world, person, 100, THANKS, now - days * DAY));

  world.news.sort((a, b) => a.at - b.at);
  world.news.slice(0, -UNREAD).forEach((one) => (one.isRead = true));
}
