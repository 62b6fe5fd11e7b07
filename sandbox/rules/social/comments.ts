/*
 * Keeps the comments of each post in world.comments and shapes single ones for the app. commentsOn
 * fills that map the first time a post is asked for, while findComment searches only what is
 * already there. A post's comments therefore have to be fetched once before one of them can be
 * found by its id.
 */
import type { Comment as CommentRecord } from '@/post/types';

import type { Person } from '../../records/people';
import type { Comment, Post } from '../../records/posts';
import type { Sent } from '../../sent';
import type { World } from '../../world';
import { toAuthor } from './authors';
import { likesOf } from './likers';
import { neighbourComments } from './neighbourComments';
import { mentionsIn } from './postTexts';
import { ago, dateOf } from './postTimes';

/** The comments on a post, oldest first. */
export function commentsOn(world: World, post: Post): Comment[] {
  let comments = world.comments.get(post);
  if (!comments) {
    // Made once and stored, so later calls return this same array, not a copy, and the clock
    // matters only the first time.
    comments = neighbourComments(post, world.clock.now.epoch);
    world.comments.set(post, comments);
  }
  return comments;
}

/** A comment or reply. Those under a post that nobody has opened yet can't be meant. */
export function findComment(world: World, id: number): Comment | undefined {
  for (const comments of world.comments.values()) {
    for (const comment of comments) {
      if (comment.id === id) return comment;
      // Replies are searched one level deep.
      const reply = comment.replies.find((one) => one.id === id);
      if (reply) return reply;
    }
  }
  return undefined;
}

export function toComment(
  world: World,
  comment: Comment,
  viewer: Person | null,
): Sent<CommentRecord> {
  // The author has to be a known person; toAuthor can't take undefined.
  const author = toAuthor(world.personWithId(comment.author)!);
  return {
    id: comment.id,
    body: comment.body,
    user_id: comment.author,
    user_name: author.name,
    user_data: author,
    created_date: ago(comment.at, world.clock.now),
    format_created_at: dateOf(comment.at),
    liked_by_user: viewer && comment.likedBy.includes(viewer.id) ? 1 : 0,
    commented_by_user: comment.author === viewer?.id ? 1 : 0,
    total_likes: likesOf(comment),
    total_replies: comment.replies.length,
    media_data: comment.media,
    mentions_data: mentionsIn(comment.body, viewer),
    feed_post_id: comment.post.id,
    status: 'published',
  };
}
