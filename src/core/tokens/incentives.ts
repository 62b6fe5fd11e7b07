import { afterInteractions } from '@/core/afterInteractions';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { sessionNumber } from '@/core/session/sessionEnd';
import { store } from '@/core/store/store';
import { setTokenEarnedModalVisible } from '@/core/store/tokenSlice';
import { stack } from '@/core/tables/routes';
import { getRestaurantIdsAndRestaurantNames, type MarkedText } from '@/core/text/mentions';
import { getPostTitle } from '@/core/text/textRuns';
import { keyValueStore } from '@/platform/keyValueStore';

import { POST_TYPE } from './tokenEvents';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    TokensEarnedModal: { title: string; tokens: number };
  }
}

/** The reply to a new post, list or question. */
export interface CreatedPost extends MarkedText {
  id?: number;
  post_type?: string;
  tokens_earned?: unknown;
  lat?: number | string | null;
  lon?: number | string | null;
  media_data?: unknown[] | null;
  tag_names?: string[] | null;
  is_public?: boolean;
  merchants?: { id: number; name: string }[] | null;
}

/** The reply to a new comment. */
export interface CreatedComment {
  tokens_earned?: unknown;
  post_data?: { type?: string } | null;
}

const FIRST_CREATION_KEY = 'hasCreatedSocialFeed';
const POPUP_DELAY_MS = 2000;

interface Reward {
  title: string;
  eventType: string;
}

/** By the type of the post that was made, or commented on. */
const rewards: Partial<Record<string, Reward>> = {
  [POST_TYPE.POST]: {
    title: 'Your post is inspiring food adventures',
    eventType: 'Post created',
  },
  [POST_TYPE.LIST]: {
    title: 'You’re helping fellow foodies discover hidden gems',
    eventType: 'List created',
  },
  [POST_TYPE.RECCO]: {
    title: 'Your mention is a valuable contribution.',
    eventType: 'New restaurant mentioned',
  },
};

const routesWithoutPopup: readonly string[] = [stack.GAME_SCREEN];

/** Reports the first post, list or question that is made on this installation. */
export async function makeCallForFirstFeedCreation(post: CreatedPost): Promise<void> {
  try {
    if ((await keyValueStore.get(FIRST_CREATION_KEY)) !== null) return;
    void combinedEvents('creator_activated', describePost(post));
    await keyValueStore.set(FIRST_CREATION_KEY, 'true');
  } catch {
    // The post stands; at worst a later one is reported as the first.
  }
}

function describePost(post: CreatedPost): Record<string, unknown> {
  const { ids, names } = getRestaurantIdsAndRestaurantNames(post);
  return {
    Post_title: getPostTitle(post),
    Post_ID: post.id,
    Post_location: post.lat && post.lon ? `${post.lat}, ${post.lon}` : undefined,
    Media_count: post.media_data?.length,
    Merchant_names: names,
    Merchant_IDs: ids,
    Merchant_count: ids ? ids.split(',').length : '',
    Post_tags: post.tag_names?.join(', '),
    ...('is_public' in post && { Visibility: post.is_public ? 'Public' : 'Private' }),
  };
}

/** Announces what a new post or list has earned. Questions earn through their answers. */
export function checkFeedCreationIncentives(post: CreatedPost): void {
  if (post.post_type !== POST_TYPE.RECCO) announceTokens(post.tokens_earned, post.post_type);
}

/** Announces what a comment has earned by naming a restaurant. */
export function checkRestaurantMentionIncentives(comment: CreatedComment): void {
  announceTokens(comment.tokens_earned, comment.post_data?.type);
}

function announceTokens(tokens: unknown, postType = ''): void {
  if (typeof tokens !== 'number' || !(tokens > 0)) return;
  const reward = rewards[postType];
  void combinedEvents('tokens_earned', { 'Event type': reward?.eventType, Tokens: tokens });
  if (reward && !isPopupUnwelcome()) openPopup(reward.title, tokens);
}

function isPopupUnwelcome(): boolean {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  return route !== undefined && routesWithoutPopup.includes(route.name);
}

function openPopup(title: string, tokens: number): void {
  // Other overlays wait from now on; the pop-up lets them go on when it is closed.
  store.dispatch(setTokenEarnedModalVisible(true));
  const session = sessionNumber();
  afterInteractions(() =>
    setTimeout(() => {
      if (session === sessionNumber()) navigate('TokensEarnedModal', { title, tokens });
    }, POPUP_DELAY_MS),
  );
}
