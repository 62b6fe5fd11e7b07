export interface DishHit {
  pos_item_id: number;
  name: string;
  image: string;
  item_attribute: 'veg' | 'non-veg' | 'egg';
  display_item_price: number;
  merchant: { id: number; name: string };
}

export type FeedSearchHit =
  | {
      record_type: 'Post';
      post_type: 'simple_post' | 'question' | 'list';
      title: string;
      total_recommendations: number;
      format_created_at: string;
      slug: string;
    }
  | {
      record_type: 'User';
      user_id: number;
      display_name: string;
      username: string;
      image_url: string;
    };

export interface FeedSearchPage {
  feeds: FeedSearchHit[];
  total_results: number;
  has_next_page: boolean;
}

export interface SimilarQuestions {
  total_results: number;
  feeds: {
    id: number;
    title: string;
    /** ISO date and time. */
    updated_at: string;
    slug: string;
    restaurant_details: { id: number; restaurant_id: number; name: string; image_url: string }[];
  }[];
}
