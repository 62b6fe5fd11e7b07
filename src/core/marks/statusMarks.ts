import type { MarkedRestaurant } from './marks';

/**
 * For rows that tell their marks in one word: "been_to", "wishlist", or another one for neither. Who has
 * been there may have saved it, too, and a missing word says nothing.
 */
export const statusMarks = (
  status: string | undefined,
): Pick<MarkedRestaurant, 'is_saved' | 'is_been_to'> =>
  status === undefined
    ? {}
    : {
        is_saved: status === 'been_to' ? undefined : status === 'wishlist',
        is_been_to: status === 'been_to',
      };
