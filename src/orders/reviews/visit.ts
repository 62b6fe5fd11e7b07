import type { Id } from '@/core/store/types';
import type { Verdict } from '@/ui/rating/ratings';

/** A finished order that can be reviewed. */
export interface OrderReviewData {
  /** Of the order. */
  visitId: Id;
  merchant: { id: Id; name: string };
  items: { id: Id; name: string }[];
}

export interface DishRating {
  id: Id;
  name: string;
  rating: Exclude<Verdict, 'neutral'> | null;
}
