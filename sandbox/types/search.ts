/**
 * A dish found by search, with the merchant that sells it.
 */
export interface DishHit {
  pos_item_id: number;
  name: string;
  image: string;
  item_attribute: 'veg' | 'non-veg' | 'egg';
  display_item_price: number;
  merchant: { id: number; name: string };
}
