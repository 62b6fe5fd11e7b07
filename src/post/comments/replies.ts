import { createPager, type Pager } from '@/core/paging/pager';

import type { Comment } from '../types';
import { getCommentThreads } from './api';

/** What an edit changes. Its reply may lack the rest. */
export const withText = <Item extends Comment>(comment: Item, written: Comment): Item => ({
  ...comment,
  body: written.body,
  mentions_data: written.mentions_data,
});

/** The replies to the comments of a post: a list for each comment whose replies somebody opened. */
export function createReplies(slug: string) {
  const threads = new Map<number, Pager<Comment>>();

  function of({ id }: Comment): Pager<Comment> {
    const known = threads.get(id);
    if (known) return known;
    const thread = createPager<Comment>({ keyOf: (reply) => reply.id });
    thread.use((page, signal) => getCommentThreads(slug, id, page, signal));
    threads.set(id, thread);
    return thread;
  }

  /** Begins again at the first page, and leaves what is there in view until it has come. */
  async function load(comment: Comment): Promise<void> {
    const thread = of(comment);
    if (thread.current().loading === 'first') await thread.reload();
    else await thread.refresh();
  }

  return {
    of,
    load,
    /** After a reply was written: it shows where replies do, whichever page it belongs to. */
    async show(comment: Comment, reply: Comment | undefined): Promise<void> {
      await load(comment);
      if (!reply) return;
      of(comment).change((replies) =>
        replies.some(({ id }) => id === reply.id)
          ? replies.map((other) => (other.id === reply.id ? withText(other, reply) : other))
          : [...replies, reply],
      );
    },
    async remove(comment: Comment, reply: Comment): Promise<void> {
      of(comment).change((replies) => replies.filter(({ id }) => id !== reply.id));
      await load(comment);
    },
  };
}
