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
