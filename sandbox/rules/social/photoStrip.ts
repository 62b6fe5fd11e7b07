import type { PostMedia } from '../../data/postSeed';
import type { Post } from '../../records/posts';
import { mediaOf } from './feedPosts';

/** Tiles stand in two rows, column by column: these two before one touch it. */
const TOUCHING = 2;

/** What can be seen, whatever table it stands on. */
const subjectOf = ({ thumbnail_url, media_url }: PostMedia): string =>
  (thumbnail_url || media_url).split('~')[0]!;

/** Orders entries so that nothing shows twice side by side. What can only repeat its neighbour stays away. */
function apart<Entry>(
  entries: readonly Entry[],
  subjectsOf: (entry: Entry) => string[],
  shown: string[],
): Entry[] {
  const left = [...entries];
  const ordered: Entry[] = [];
  for (;;) {
    const near = shown.slice(-TOUCHING);
    const fitting = left.findIndex((entry) =>
      subjectsOf(entry).every((one, place) => !near.slice(place).includes(one)),
    );
    if (fitting < 0) return ordered;
    const [next] = left.splice(fitting, 1);
    ordered.push(next!);
    shown.push(...subjectsOf(next!));
  }
}

/** The photos of a restaurant: what people have added to its page, then what posts about it show. */
export function photoStrip<Added extends { file: PostMedia }>(
  added: readonly Added[],
  posts: readonly Post[],
): { added: Added[]; posts: Post[] } {
  const subjectsOf = (post: Post) => mediaOf(post).map(subjectOf);
  const inPosts = new Set(posts.flatMap(subjectsOf));
  const others = added.filter(({ file }) => !inPosts.has(subjectOf(file)));
  const shown: string[] = [];
  return {
    added: apart(others, ({ file }) => [subjectOf(file)], shown),
    posts: apart(posts, subjectsOf, shown),
  };
}
