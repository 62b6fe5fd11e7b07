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
  media_data: { media_type: 'image' | 'video'; media_url: string; thumbnail_url: string }[];
  restaurant_details: MentionedRestaurant[];
  views: { count: number; profile_images: string[] };
  created_date_and_time: string;
  tag_names: string[];
  total_likes: number;
  total_comments: number;
  user_details: { id: number; username: string };
}

/** The post that the backend drafts from a review. */
export interface PostDraft {
  merchant_data: { id: number; name: string; background_image_url: string };
  /** Names of restaurants stand in it as `<!Restaurant-12>`. */
  body: string;
  mentions_data: { Restaurant: Record<string, MentionedRestaurant> };
  media_data: { media_name: string; media_type: string; media_url: string }[];
}
