import type { Comment, Post } from '../../records/posts';

type Written = Pick<Post | Comment, 'at' | 'id'>;

/** By time and, while the clock stands, in the order in which they were written. */
export const newestFirst = (a: Written, b: Written): number => b.at - a.at || b.id - a.id;
