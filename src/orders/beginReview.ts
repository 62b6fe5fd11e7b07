import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import type { Verdict } from '@/ui/rating/ratings';

import type { OrderHistoryItem } from './historyTypes';

interface ReviewedOrder {
  id: number;
  merchant: { id: number; name: string };
  item_details: OrderHistoryItem['item_details'];
}

/** Opens the review of an order with the rating that was pressed. */
export function beginReview(
  navigation: Pick<AppNavigation, 'navigate'>,
  { id: visitId, merchant, item_details: lines }: ReviewedOrder,
  ratingId: Verdict,
  /** The page that the person is on, as analytics knows it. */
  sourceScreen: string,
): void {
  void combinedEvents('feedback_initiated', {
    'Merchant ID': merchant.id,
    'Merchant Name': merchant.name,
    Source: sourceScreen,
  });
  navigation.navigate('RestaurantFeedback', {
    ratingId,
    visitId,
    merchant,
    items: lines.flatMap(({ id, item_name: name }) => (id === undefined ? [] : [{ id, name }])),
    sourceScreen,
  });
}
