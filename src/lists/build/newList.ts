import { hasWaiting, takePiece, type Piece } from '@/core/outbox/outbox';
import { usePiece } from '@/core/outbox/usePiece';
import type { FeedPost } from '@/core/store/socialTypes';

/** The way of the list that is being made. What it says stands in `lists/draft`. */
const NEW_LIST = 'new list';

/** One making of a list, from its name to its settings, with all steps back. Only there a list is corrected. */
let making = {};
export function beginMaking(): void {
  making = {};
}

export const useNewList = (): Piece<null, FeedPost> =>
  usePiece<null, FeedPost>(NEW_LIST, () => null, { visit: making }).piece;

/** Whether one that could not be saved waits for its maker. */
export const isListUnsent = (): boolean => hasWaiting(NEW_LIST);

/** Another one is begun in its place, or none. */
export const giveUpNewList = (): void => takePiece(NEW_LIST, () => null).drop();
