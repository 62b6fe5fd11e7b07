import type { MediaItem } from '@/compose/useMediaUploader';
import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall, requestCall } from '@/core/net/requests';
import { isRefused } from '@/core/net/results';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import type { Id } from '@/core/store/types';
import type { Verdict } from '@/ui/rating/ratings';

import { readPendingReviewReply, readSubmittedReview } from '../reviewTypes';
import type { DishRating, OrderReviewData } from './visit';

/** The order that the person shall be asked about, if there is one. */
export async function fetchPendingReview(): Promise<OrderReviewData | undefined> {
  if (!(await isUserSessionActive())) return undefined;
  const reply = await getRequestCall(apiEndpoints.ORDER_REVIEWS, {}, 'v1/', {
    read: readPendingReviewReply,
  });
  const pending = reply.data?.data;
  return (
    pending && {
      visitId: pending.id,
      merchant: { id: pending.merchant.id, name: pending.merchant.name },
      items: pending.orders.map(({ item }) => ({ id: item.id, name: item.name_to_display })),
    }
  );
}

interface OrderReviewPayload {
  comment: string;
  rating: Verdict;
  visit_id: Id;
  media_data: MediaItem[];
  order_item_reviews: { item_id: Id; rating: DishRating['rating'] }[];
}

/**
 * Answers with the review's id, or with what to tell the person when it was not stored. `isOpen`: nobody
 * has said no to it, and it can be sent again.
 */
export async function sendReview(
  review: OrderReviewPayload,
): Promise<{ isStored: boolean; isOpen: boolean; reviewId?: Id; message?: string }> {
  const { status, data, message } = await requestCall(apiEndpoints.ORDER_REVIEWS, review, 'v1/', {
    read: readSubmittedReview,
  });
  return {
    isStored: data?.success === true,
    isOpen: !status && !isRefused(message),
    reviewId: data?.order_review_id,
    message: data?.message,
  };
}
