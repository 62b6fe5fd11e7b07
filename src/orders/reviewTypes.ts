import {
  flag,
  id,
  needed,
  record,
  text,
  wholeListOf,
  type Read,
  type Reader,
} from '@/core/net/records';

const words: Reader<string | undefined> = (sent) =>
  (typeof sent === 'string' && sent.trim()) || undefined;

const key: Reader<number | string | undefined> = (sent) =>
  typeof sent === 'string' ? words(sent) : id(sent);

/** An order that the person shall be asked about. Half of one is none. */
export type PendingReview = Read<typeof readPendingReview>;
const readPendingReview = record({
  /** Of the order. */
  id: needed(key),
  merchant: needed(record({ id: needed(key), name: needed(words), location: needed(words) })),
  orders: needed(
    wholeListOf(
      record({
        item_id: needed(key),
        item: needed(record({ id: needed(key), name_to_display: needed(words) })),
      }),
    ),
  ),
});

/** `data` is missing when there is nothing to ask. */
export const readPendingReviewReply = record({ data: readPendingReview });

/** What came of a review that was sent. It counts only with `success`. */
export type SubmittedReview = Read<typeof readSubmittedReview>;
export const readSubmittedReview = record({
  success: flag,
  order_review_id: id,
  /** Why not. */
  message: text,
});
