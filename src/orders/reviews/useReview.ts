import { useUploadOf } from '@/compose/useMediaUploader';
import type { Delivery } from '@/core/outbox/deliver';
import { usePiece } from '@/core/outbox/usePiece';
import type { Found, Words } from '@/core/outbox/words';
import type { MediaFile } from '@/ui/media/mediaFile';

import { fetchOrderSummary } from '../api';
import { postReview, type OrderReviewPayload } from './api';
import type { DishRating, OrderReviewData } from './visit';

interface Review {
  comment: string;
  dishRatings: DishRating[];
  files: readonly MediaFile[];
}

const isBlank = ({ comment, dishRatings, files }: Review): boolean =>
  comment.trim() === '' && files.length === 0 && dishRatings.every(({ rating }) => rating === null);

const wordsOf = ({ media_data, ...said }: OrderReviewPayload): Words => ({
  text: JSON.stringify(said),
  media_data,
});

/** What somebody says about an order, until the backend has it. It begins with what waits from before. */
export function useReview({ visitId, items }: Pick<OrderReviewData, 'visitId' | 'items'>) {
  const { piece, content, state, isTouched } = usePiece<Review, Found>(
    `review ${visitId}`,
    () => ({
      comment: '',
      dishRatings: items.map(({ id, name }) => ({ id, name, rating: null })),
      files: [],
    }),
    { isSame: isBlank },
  );
  const change = (changes: Partial<Review>) =>
    piece.write({ ...piece.current().content, ...changes });
  const uploadFiles = useUploadOf(
    content.files,
    (update) => change({ files: update(piece.current().content.files) }),
    piece,
  );

  return {
    ...content,
    change,
    uploadFiles,
    /** It is lost when somebody leaves. What is on its way needs them no more. */
    isUnsaved: isTouched && state !== 'sending',
    drop: piece.drop,
    /** After a lost reply the order tells whether it has a review. It can't be changed then. */
    send(review: OrderReviewPayload): Promise<Delivery<Found>> {
      return piece.send(
        {
          words: wordsOf(review),
          isOnlyOne: true,
          async look() {
            const order = await fetchOrderSummary(visitId);
            return order && (order.order_review_rating ? [{ id: visitId }] : []);
          },
          send: () => postReview(review),
        },
        'Your review could not be sent. It is still there when you rate the order again.',
      );
    },
  };
}
