import { shallowEqual } from 'react-redux';

import { likesPost, votesIn } from '@/core/marks/marks';
import type { FeedPost } from '@/core/store/socialTypes';
import type { RootState } from '@/core/store/store';

import { updateLikeCountLabel } from './updateLikeCountLabel';
import { votesOf, withVotes } from './voteRules';

type Marks = RootState['markReducer'];

interface Shown {
  marks: Marks;
  /** Whether the person likes it, and their votes. */
  own: readonly boolean[];
  post: FeedPost;
}

/** What was shown of each record last: what doesn't change isn't drawn anew. */
const lastShown = new WeakMap<FeedPost, Shown>();

/** A post as the person sees it: with the like and the votes that they give by now, whatever its record said. */
export function withOwnMarks(record: FeedPost, marks: Marks): FeedPost {
  const last = lastShown.get(record);
  if (last?.marks === marks) return last.post;
  const { slug, merchants = [] } = record;
  const own = [likesPost(marks, slug), ...votesIn(marks, votesOf(slug, merchants))];
  const post =
    last && shallowEqual(last.own, own)
      ? last.post
      : withRanking(withLike(record, own[0]!), own.slice(1));
  lastShown.set(record, { marks, own, post });
  return post;
}

function withLike(post: FeedPost, isLiked: boolean): FeedPost {
  if (isLiked === (post.liked_by_user === 1)) return post;
  const { total_likes: likes, user_likes_to_show_on_feed_post_image: preview } = post;
  return {
    ...post,
    liked_by_user: isLiked ? 1 : 0,
    total_likes: Math.max(0, likes + (isLiked ? 1 : -1)),
    user_likes_to_show_on_feed_post_image: preview && {
      // A like that was the only one takes its face along.
      users: !isLiked && likes === 1 ? [] : preview.users,
      content: updateLikeCountLabel(preview.content, isLiked ? 'plus' : 'minus'),
    },
  };
}

/** Those with most votes come first. Equal ones stay in their order. */
function withRanking(post: FeedPost, areVoted: readonly boolean[]): FeedPost {
  const { merchants = [] } = post;
  const voted = withVotes(merchants, areVoted);
  return shallowEqual(voted, merchants)
    ? post
    : { ...post, merchants: voted.sort((a, b) => b.total_upvotes - a.total_upvotes) };
}
