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

/** A cuisine or quarter to which the feed can be narrowed. */
export interface TagCategory {
  id: number;
  name: string;
  /** Empty where the app has a picture of its own. */
  image_url: string;
  background_image_color?: string;
}
