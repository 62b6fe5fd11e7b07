import type { FeedPost } from '@/core/store/socialTypes';

import type { Sent } from '../sent';

export interface MentionedRestaurant {
  id: number;
  name: string;
  image_url: string;
}

export interface FeedSnapshotPost {
  id: number;
  slug: string;
  post_type: 'simple_post' | 'question' | 'list';
  /** Names of restaurants stand in it as `<!Restaurant-12>`. */
  body: string;
  mentions_data: { Restaurant: Record<string, MentionedRestaurant> };
  media_data: { media_type: 'image' | 'video'; media_url: string; thumbnail_url: string | null }[];
  restaurant_details: MentionedRestaurant[];
  views: { count: number; profile_images: string[] };
  created_date_and_time: string;
  tag_names: string[];
  total_likes: number;
  total_comments: number;
  user_details: { id: number; username: string };
}

export interface CuratedList {
  slug: string;
  image_url: string;
  /** The list's name. */
  body: string;
  user_name: string;
  user_data: { image_url: string };
}

export interface CuratedRestaurant {
  id: number;
  image_url: string;
  name: string;
  cuisines: string[];
  cost_for_two: number;
  /** How often people name it. */
  mentions_data: { count: number };
}

/** Stands between the posts of the first page until somebody closes it. */
export type CuratedCard = { slug: string; version: number; title: string; sub_title: string } & (
  | { id: 'curated_lists'; lists: CuratedList[] }
  | { id: 'curated_restaurants'; restaurants: CuratedRestaurant[] }
);

/** A cuisine or quarter to which the feed can be narrowed. */
export interface TagCategory {
  id: number;
  name: string;
  /** Empty where the app has a picture of its own. */
  image_url: string;
  background_image_color?: string;
}

/** Posts with photos and videos, and who posts such. */
export interface MediaPosts {
  posts: Sent<FeedPost>[];
  media_users: { user_count: number; user_data: { name: string; image_url: string }[] };
}
