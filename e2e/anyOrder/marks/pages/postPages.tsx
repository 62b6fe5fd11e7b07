/*
 * Reads posts by their slug and tells their likes and votes, with the buttons to change them.
 * `useReadPost` starts the fetch and then follows the record, so pages on the same post watch the
 * same record. A question can be voted on in two places, through `vote` on its page and
 * `performVoteAction` on its card, and both tell `votes` and `recommendations` in the same words.
 */
import { useEffect } from 'react';

import { usePagedList } from '@/core/paging/usePagedList';
import { fetchPost } from '@/feed/fetchPost';
import { performVoteAction } from '@/feed/performVoteAction';
import { usePost } from '@/feed/postRecords';
import { fetchComments } from '@/post/comments/api';
import { toggleCommentLike, useCommentLikes } from '@/post/comments/commentLikes';
import { useRecommendations } from '@/post/question/useRecommendations';
import type { Comment } from '@/post/types';

import { usePage, type Subjects } from './page';
import { wordLike, wordPostLike, wordVotes } from './wording';

/**
 * Undefined until there is a record of the post, which may be at once if another page has read it.
 */
function useReadPost(slug: string) {
  useEffect(() => void fetchPost(slug), [slug]);
  return usePost(slug);
}

export function PostPage({ post: slug, comment: id }: Subjects) {
  const post = useReadPost(slug);
  const { items } = usePagedList<Comment>({
    load: (page, signal) => fetchComments('simple_post', slug, page, signal),
  });
  const comment = items.find((one) => one.id === id);
  usePage('post', post ? { like: wordPostLike(post) } : {});
  return comment ? <CommentRow slug={slug} comment={comment} /> : null;
}

/**
 * A component of its own because its hook needs a comment to begin with. It tells under the name
 * `comment`, and its button comes and goes with the row.
 */
function CommentRow({ slug, comment }: { slug: string; comment: Comment }) {
  const { isLiked, likes } = useCommentLikes(comment);
  usePage(
    'comment',
    { 'comment like': wordLike(isLiked, likes) },
    {
      'like comment': () =>
        toggleCommentLike(comment, { slug, type: 'simple_post', isReply: false }),
    },
  );
  return null;
}

/** With all that is recommended. */
export function QuestionPage({ question: slug }: Subjects) {
  const post = useReadPost(slug);
  const { list, vote } = useRecommendations(slug);
  // The votes come from the list and the number from the post, so the page waits for both.
  const isThere = list.loading !== 'first' && post !== undefined;
  usePage(
    'question',
    isThere ? { votes: wordVotes(list.items), recommendations: post.total_recommendations } : {},
    isThere
      ? Object.fromEntries(list.items.map((row) => [`vote ${row.restaurant_id}`, () => vote(row)]))
      : {},
  );
  return null;
}

/** In the feed, with what is recommended most. */
export function QuestionCard({ question: slug }: Subjects) {
  const post = useReadPost(slug);
  // Only rows that the post carries get a button, such as `vote 71001 (card)`; without a post
  // there are none.
  const rows = post?.merchants ?? [];
  usePage(
    'card',
    post ? { votes: wordVotes(rows), recommendations: post.total_recommendations } : {},
    Object.fromEntries(
      rows.map((row) => [`vote ${row.restaurant_id}`, () => performVoteAction(slug, row)]),
    ),
  );
  return null;
}
