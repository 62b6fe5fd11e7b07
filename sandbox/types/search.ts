export interface DishHit {
  pos_item_id: number;
  name: string;
  image: string;
  item_attribute: 'veg' | 'non-veg' | 'egg';
  display_item_price: number;
  merchant: { id: number; name: string };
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
