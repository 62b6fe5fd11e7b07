import type { FeedPost, PostType, RecommendedRestaurant } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import type { PressedName } from '@/core/text/mentions';

/** What the feed is narrowed to. */
export interface FeedFilters {
  sort_by: string;
  post_type?: PostType;
  tag_category_ids?: Id[];
  /** Names of the chosen filters, for analytics. */
  tagNames: string[];
}

/** The list that cards of posts stand in. One stable record for all its cards. */
export interface PostHost {
  screenName: 'Social feed' | 'own profile' | 'public profile';
  /** Further posts that one swipes to follow them. */
  filters?: FeedFilters;
  showsPins?: boolean;
  /** A post may ask for a like. */
  pulses?: boolean;
  /** Further posts are those of the profile, and tags lead nowhere. */
  isFromProfile?: boolean;
  /** Whose profile it is, unless it is the person's own. */
  profileId?: Id;
}

/** What the cards leave to their host. One stable record for all cards. */
export interface PostActions {
  like(post: FeedPost): void;
  openComments(post: FeedPost): void;
  openAuthor(post: FeedPost): void;
  openLikers(post: FeedPost, index: number): void;
  /** A restaurant or "#tag" that the text names. */
  pressName(post: FeedPost, name: PressedName): void;
  /** A card of a restaurant below a question or list; its position counts from 0. */
  openRestaurant(post: FeedPost, restaurant: PostRestaurant, position: number): void;
  vote(post: FeedPost, restaurant: RecommendedRestaurant): void;
}

/** Recommended for a question, or mentioned by a list. */
export type PostRestaurant = Pick<RecommendedRestaurant, 'id' | 'name'> &
  Partial<Omit<RecommendedRestaurant, 'id' | 'name'>>;

export interface PostCardProps {
  post: FeedPost;
  /** Position in the host's list, from 0. */
  index: number;
  host: PostHost;
  actions: PostActions;
}
