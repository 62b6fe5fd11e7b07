import { neighbours } from '../../data/neighbours';
import { readSections } from '../../data/textFiles';
import { Random } from '../../random';
import type { Comment, Post } from '../../records/posts';

const said = readSections('comments');
const [underPosts, answers, talk, replies] = ['posts', 'answers', 'talk', 'replies'].map(
  (heading) => said.get(heading)!,
) as [string[], string[], string[], string[]];

const DAY = 86_400_000;
/** Room for the numbers of what stands under each. */
const NUMBERS = 100;

/** Goes through the texts from a place of its own, so that none comes twice in a thread. */
function texts(all: readonly string[], random: Random): () => string {
  let next = random.whole(0, all.length - 1);
  return () => all[next++ % all.length]!;
}

/** Every answer names another restaurant; what follows is talk. */
function saidUnder(post: Post, random: Random): string[] {
  if (post.type !== 'question') {
    const next = texts(underPosts, random);
    return Array.from({ length: post.comments }, next);
  }
  const [answer, chat] = [texts(answers, random), texts(talk, random)];
  return Array.from({ length: post.comments }, (_, turn) => {
    const restaurant = post.restaurants[turn];
    return restaurant ? answer().replaceAll('@', `<!Restaurant-${restaurant}>`) : chat();
  });
}

/** What the neighbours have said under a post so far, oldest first. The same in every run. */
export function neighbourComments(post: Post, now: number): Comment[] {
  const random = new Random(`Comments on ${post.id}`);
  const timely = Math.min(now - post.at, 3 * DAY);
  const somebody = () => random.pick(neighbours).id;

  return saidUnder(post, random).map((body, index, all) => {
    const comment: Comment = {
      id: post.id * NUMBERS + index,
      post,
      parent: null,
      author: somebody(),
      body,
      at: post.at + (timely * (index + random.next())) / (all.length + 1),
      media: [],
      likes: Math.floor(30 * random.next() ** 5),
      likedBy: [],
      replies: [],
    };
    const next = texts(replies, random);
    // Most get none, and some start a long conversation.
    const count = random.chance(0.65)
      ? 0
      : random.chance(0.12)
        ? random.whole(8, 16)
        : random.whole(1, 4);
    comment.replies = Array.from({ length: count }, (_, turn) => ({
      id: comment.id * NUMBERS + turn,
      post,
      parent: comment,
      author: turn % 2 === 0 ? post.author : turn % 3 === 0 ? somebody() : comment.author,
      body: next(),
      at: comment.at + ((now - comment.at) * (turn + 1)) / (count + 2) / 8,
      media: [],
      likes: random.whole(0, 3),
      likedBy: [],
      replies: [],
    }));
    return comment;
  });
}
