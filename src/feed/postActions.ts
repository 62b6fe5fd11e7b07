/*
 * Turns presses on a post card into navigation, requests and analytics events. createPostActions
 * binds the handlers to one navigation and one host, and the host's screenName and filters say in
 * the events where the press happened. Likes, comments, votes and the profiles of others first
 * pass mayTakePart. Votes and likes run through performVoteAction and toggleLike, which change the
 * shown posts; here only the reporting and the error message follow.
 */
import { StackActions } from '@react-navigation/native';

import { mayTakePart } from '@/auth/socialGate';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { onMerchantCardClickEvent, onPageViewLikedUsers } from '@/core/analytics/postEvents';
import { openProfile } from '@/core/navigation/openProfile';
import type { AppNavigation } from '@/core/navigation/screens';
import { isViewer, viewer } from '@/core/session/viewer';
import { setSessionInteraction } from '@/core/store/feedSlice';
import type { FeedPost, RecommendedRestaurant } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { onMerchantOrTagPressFromFeed } from '@/core/util/mentionPress';
import { showToastMessage } from '@/core/util/toast';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';

import { postEventProperties } from './events/postEventProperties';
import { reportVote } from './events/voteEvents';
import { performVoteAction } from './performVoteAction';
import { toggleLike } from './toggleLike';
import type { PostActions, PostHost } from './types';
import { hasOnlyOwnVote } from './voteRules';

/** As both were when the person pressed. */
export interface Vote {
  post: FeedPost;
  /**
   * user_has_upvoted still holds the value from before the press: 1 means that the press takes the
   * vote back.
   */
  restaurant: RecommendedRestaurant;
}

/** What its events call the list that a card stands in. */
export const postSourceOf = ({ screenName }: PostHost): string =>
  screenName === 'Social feed' ? 'Post card' : 'Profile screen';

/** What people like and comment on in this run decides what they are invited to write. */
export function countInteraction({ post_type: type }: FeedPost): void {
  const { simplePost, recco } = store.getState().feedReducer.sessionInteraction ?? {
    simplePost: 0,
    recco: 0,
  };
  // A list adds 0 to both, while a question turns 2 and 1 into 2 and 2.
  store.dispatch(
    setSessionInteraction({
      simplePost: simplePost + (type === 'simple_post' ? 1 : 0),
      recco: recco + (type === 'question' ? 1 : 0),
    }),
  );
}

function likeOrUnlike(post: FeedPost, host: PostHost): void {
  // Counts a press that takes a like back as well, and doesn't wait for the backend.
  countInteraction(post);
  void toggleLike(post.slug, {
    // Only likes are reported, as toggleLike gets no onUnliked here.
    onLiked: (before) =>
      void combinedEvents('post_liked', {
        ...postEventProperties(before, 'liked'),
        Post_source: postSourceOf(host),
        Status: viewer()?.profile?.status,
        Is_pulsed: before.show_pulse_like,
        Quick_filter_name: host.filters?.tagNames.join(','),
      }),
    onRefused: (message) => {
      // A refusal without a message stays silent.
      if (!message) return;
      showToastMessage({
        type: AlertType.Error,
        title: strings.lblAlert,
        message,
        visibilityTime: 4000,
      });
    },
  });
}

/** Votes for a recommended restaurant, or takes the vote back. */
export async function vote({ post, restaurant }: Vote, host: PostHost): Promise<void> {
  // Waits for the backend, so a refused vote sends no event.
  const isCounted = await performVoteAction(post.slug, restaurant);
  // On profiles only a vote is told, not that it was taken back.
  const isTold = host.screenName === 'Social feed' || restaurant.user_has_upvoted !== 1;
  if (isCounted && isTold) reportVote(post, restaurant, postSourceOf(host), host.filters?.tagNames);
}

function openComments(navigation: AppNavigation, { id, slug, ...post }: FeedPost): void {
  if (post.post_type === 'list') {
    void combinedEvents('comment_list_viewed', {
      Post_ID: id,
      Post_title: post.title,
      Post_type: post.post_type,
      Profile_ID: post.user_data?.id,
    });
    // Lists have a comment screen of their own; the other types go to HorizontalFeed with
    // shouldFocus.
    navigation.navigate('ListComments', { type: 'list', slug, feedId: id, isSelectComment: true });
    return;
  }
  navigation.navigate('HorizontalFeed', {
    type: post.post_type,
    slug,
    shouldFocus: true,
    ...(post.post_type === 'question' && { isSelectComment: true, feedId: id }),
  });
}

function openAuthor(navigation: AppNavigation, { user_data: author }: FeedPost): void {
  if (!author) return;
  // One's own profile is a tab and needs no permission; mayTakePart is asked only for others.
  if (isViewer(author.id)) navigation.navigate('ProfileTab');
  else if (mayTakePart(navigation)) openProfile(navigation, author.id);
}

function openRestaurant(
  navigation: AppNavigation,
  post: FeedPost,
  restaurant: Parameters<PostActions['openRestaurant']>[1],
  position: number,
): void {
  // In a question, id names the recommendation and restaurant_id the restaurant: with id r3 and
  // restaurant_id 3, page 3 opens and r3 goes into the event as commentId. In other posts id is
  // the restaurant's own.
  const { id, restaurant_id: restaurantId, merchant_info: outlet } = restaurant;
  if (post.post_type === 'question') {
    navigateToRestaurantDetails(
      navigation,
      { restaurantId: restaurantId ?? id, merchantData: { ...restaurant, postId: post.id } },
      { id, type: 'Feed::QuestionRecommendation' },
    );
  } else if (outlet) {
    // Fields of merchant_info win over those of the restaurant, and restaurantId comes last so
    // that neither can replace it.
    navigateToRestaurantDetails(
      navigation,
      { ...restaurant, ...outlet, restaurantId: id },
      { id: post.id, type: 'Feed::Post' },
    );
  }
  onMerchantCardClickEvent({
    source: post.post_type === 'question' ? 'Feed reccos' : 'Feed list',
    id: post.id,
    commentId: post.post_type === 'question' ? id : '',
    recommendedPosition: position,
  });
}

/** `confirmRemoval` asks before a restaurant loses its only vote, and with it its place. */
export function createPostActions(
  navigation: AppNavigation,
  host: PostHost,
  confirmRemoval: (vote: Vote) => void,
): PostActions {
  // Method names bind nothing inside their bodies, so openComments, openRestaurant and vote below
  // call the functions of the module, not themselves.
  return {
    like(post) {
      if (mayTakePart(navigation)) likeOrUnlike(post, host);
    },
    openComments(post) {
      if (mayTakePart(navigation)) openComments(navigation, post);
    },
    openAuthor: (post) => openAuthor(navigation, post),
    openLikers(post, index) {
      // push opens a new screen even if a UsersLike is already on the stack.
      navigation.dispatch(StackActions.push('UsersLike', { slug: post.slug }));
      onPageViewLikedUsers({
        position: index,
        userProfile: viewer(),
        postData: post,
        source: host.screenName === 'Social feed' ? 'Feed page' : 'Profile page',
      });
    },
    pressName(post, name) {
      onMerchantOrTagPressFromFeed(navigation, post, name, navigateToRestaurantDetails);
      onMerchantCardClickEvent({ source: 'Feed post', id: post.id });
    },
    openRestaurant: (post, restaurant, position) =>
      openRestaurant(navigation, post, restaurant, position),
    vote(post, restaurant) {
      if (!mayTakePart(navigation, 'page')) return;
      // Nothing is sent yet in this case; confirmRemoval has to lead to vote once the person
      // agrees.
      if (hasOnlyOwnVote(restaurant)) confirmRemoval({ post, restaurant });
      else void vote({ post, restaurant }, host);
    },
  };
}
