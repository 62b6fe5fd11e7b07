/*
 * Builds the handlers that the cards of posts and comments call on a profile. It starts from the
 * shared post actions and replaces those that depend on the rules of this profile: endpoints,
 * reports and the reason given for signing in. Likes pass `mayTakePart` before anything is sent.
 * If the rules lock rejected posts, the finished handlers are wrapped once more at the end, so the
 * cards needn't know of it.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { mayTakePart } from '@/auth/socialGate';
import { openProfile } from '@/core/navigation/openProfile';
import type { AppNavigation } from '@/core/navigation/screens';
import { sameId } from '@/core/sameId';
import { isViewer } from '@/core/session/viewer';
import type { Id } from '@/core/store/types';
import type { PressedName } from '@/core/text/mentions';
import { onMerchantOrTagPressFromFeed, type PressedRecord } from '@/core/util/mentionPress';
import { toggleLike } from '@/feed/toggleLike';
import type { PostActions } from '@/feed/types';
import { unlessRejected } from '@/feed/unlessRejected';
import { usePostActions } from '@/feed/usePostActions';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { toggleCommentLike } from '@/post/comments/commentLikes';
import { showRefusal } from '@/post/comments/showRefusal';

import { reportPostLiked } from '../profileEvents';
import type { ProfileRules } from '../profileRules';
import type { CommentedPost, ProfileComment } from '../types';

/** What the cards of comments leave to the profile. */
export interface ProfileCommentActions {
  like(comment: ProfileComment): void;
  /** A name in the comment, or in the post that it stands under. */
  pressName(record: ProfileComment | CommentedPost, name: PressedName): void;
}

interface EntryActions {
  posts: PostActions;
  comments: ProfileCommentActions;
  /** To be drawn beside the list. */
  question: ReactNode;
}

/** What one can do with the posts and comments on the profile of `userId`. */
export function useEntryActions(rules: ProfileRules, userId: Id): EntryActions {
  // Shared by the handlers below, both for the gate and for opening other screens.
  const navigation = useNavigation<AppNavigation>();
  const { actions, question } = usePostActions(rules.host);

  const pressName = (record: PressedRecord, name: PressedName) =>
    onMerchantOrTagPressFromFeed(navigation, record, name, navigateToRestaurantDetails);

  // The spread comes first, so the handlers below replace the shared ones, and those not named
  // here, such as `vote`, stay as they are.
  const posts: PostActions = {
    ...actions,
    like(post) {
      // Stops before `toggleLike`, so a viewer who may not take part changes nothing.
      if (!mayTakePart(navigation, rules.signInReason)) return;
      void toggleLike(post.slug, {
        endpoint: rules.likeEndpoint,
        onLiked: reportPostLiked,
        onUnliked: rules.reportsUnlikes ? reportPostLiked : undefined,
        onRefused: showRefusal,
      });
    },
    openComments: unlessRejected(actions.openComments),
    // Does nothing without an author, for the viewer's own posts, or for the person whose profile
    // this is. The gate is asked last, so that it can't step in for a press that leads nowhere.
    openAuthor({ user_data: author }) {
      // Their profile is open already.
      if (!author || isViewer(author.id) || sameId(author.id, userId)) return;
      if (mayTakePart(navigation)) openProfile(navigation, author.id);
    },
    pressName,
    openRestaurant(post, restaurant) {
      // A recommendation may carry the restaurant's id apart from its own. With `id` 7 and
      // `restaurant_id` 42 the page of 42 opens; without `restaurant_id`, that of 7.
      const { id, restaurant_id: restaurantId = id } = restaurant;
      // Tells the restaurant page where the press came from. Under a question that is the
      // recommendation itself, by its own `id`; under other posts it is the post.
      const isAnswer = post.post_type === 'question';
      navigateToRestaurantDetails(
        navigation,
        { restaurantId, merchantData: restaurant },
        isAnswer
          ? { id, type: 'Feed::QuestionRecommendation' }
          : { id: post.id, type: 'Feed::Post' },
      );
    },
  };

  const comments: ProfileCommentActions = {
    like(comment) {
      const { post_info: post, commentable_type: place } = comment;
      // The slug of the post is needed for the request, so a comment without its post can't be
      // liked from here.
      if (!post || !mayTakePart(navigation, rules.signInReason)) return;
      void toggleCommentLike(comment, {
        slug: post.slug,
        // On profiles all that comments stand under counts as a post.
        type: 'simple_post',
        isReply: rules.likesReplies && place === 'Feed::Comment',
      }).then((done) => {
        // A like is reported under any rules, another truthy outcome only if the rules report
        // unlikes, and a falsy one not at all.
        if (done === 'like' || (done && rules.reportsUnlikes)) rules.reportCommentLike(comment);
      });
    },
    pressName,
  };

  return rules.locksRejected
    ? { posts: lockedPosts(posts), comments: lockedComments(comments), question }
    : { posts, comments, question };
}

/**
 * `openComments` is missing here because it is wrapped above, whatever the rules say. `openAuthor`
 * stays unwrapped, so the author can be opened in either case.
 */
const lockedPosts = (actions: PostActions): PostActions => ({
  ...actions,
  like: unlessRejected(actions.like),
  pressName: unlessRejected(actions.pressName),
  openRestaurant: unlessRejected(actions.openRestaurant),
  vote: unlessRejected(actions.vote),
});

const lockedComments = (actions: ProfileCommentActions): ProfileCommentActions => ({
  like: unlessRejected(actions.like),
  pressName: unlessRejected(actions.pressName),
});
