/*
 * Asks the server which order awaits a review, and posts the review. Both calls check the reply
 * with a reader and reshape it, so callers work with a visit or a plain result.
 */
import type { MediaItem } from '@/compose/useMediaUploader';
import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall, requestCall } from '@/core/net/requests';
import { isRefused, type WriteResult } from '@/core/net/results';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import type { Id } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import type { Verdict } from '@/ui/rating/ratings';

import { readPendingReviewReply, readSubmittedReview, type SubmittedReview } from '../reviewTypes';
import type { DishRating, OrderReviewData } from './visit';

/** The order that the person shall be asked about, if there is one. */
export async function fetchPendingReview(): Promise<OrderReviewData | undefined> {
  // Without a session no request goes out; the caller gets `undefined`, as when nothing is
  // pending.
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

export interface OrderReviewPayload {
  comment: string;
  rating: Verdict;
  visit_id: Id;
  media_data: MediaItem[];
  /**
   * Unrated dishes are listed too, with `null` as their rating.
   */
  order_item_reviews: { item_id: Id; rating: DishRating['rating'] }[];
}

/** A no to a review comes with a reply that counts as fine. */
export async function postReview(
  review: OrderReviewPayload,
): Promise<WriteResult<SubmittedReview>> {
  const reply = await requestCall(apiEndpoints.ORDER_REVIEWS, review, 'v1/', {
    read: readSubmittedReview,
  });
  const { status, data } = reply;
  // A fine status isn't enough: the body itself must say `success`.
  if (data?.success) return { status: true, message: '', data, statusCode: 200 };
  // `isRefused` parts a final no from a failure worth another try. With `status` true the server
  // has answered, so a body such as `{}` is a no; otherwise the failure's message decides.
  return {
    status: false,
    message: data?.message || strings.somethingWentWrong,
    data: undefined,
    isRefused: status || isRefused(reply.message),
  };
}
