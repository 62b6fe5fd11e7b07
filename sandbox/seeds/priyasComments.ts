/*
 * Puts each body from the comments section of the priya text under a post of somebody else, as a
 * top-level comment. The posts must be published before.
 */
import { readSections } from '../data/textFiles';
import type { Person } from '../records/people';
import { commentsOn } from '../rules/social/comments';
import type { World } from '../world';

const DAY = 86_400_000;

/** What she has said under posts of others. One of these posts has gone since. */
export function priyasComments(world: World, priya: Person): void {
  // A copy, so the delete below doesn't shift the later picks.
  const talkedAbout = [...world.posts.values()].filter(
    ({ author, comments, type }) => author !== priya.id && comments > 2 && type !== 'list',
  );
  const said = readSections('priya').get('comments')!;
  said.forEach((body, index) => {
    // Every seventh post from the fourth: 3, 10, 17 and so on. The list has to be long enough for
    // all bodies.
    const post = talkedAbout[3 + index * 7]!;
    const comment = {
      id: world.nextId('comment'),
      post,
      parent: null,
      author: priya.id,
      body,
      at: world.clock.now.epoch - (1 + index * 3) * DAY,
      media: [],
      likes: (index * 5) % 12,
      likedBy: [],
      replies: [],
    };
    const thread = commentsOn(world, post);
    // A comment is never older than its post.
    thread.push({ ...comment, at: Math.max(comment.at, post.at) });
    if (index === 3) world.posts.delete(post.slug);
  });
}
