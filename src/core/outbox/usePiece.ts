import { useEffect, useState } from 'react';

import { useWatched } from '@/platform/watched';

import type { Found } from './nextStep';
import { takePiece, type Piece } from './outbox';

/** The piece that a page writes, with its present content and state. The page holds it while it is open. */
export function usePiece<Content, Kind extends Found = Found>(place: string, begin: () => Content) {
  const [piece] = useState((): Piece<Content, Kind> => takePiece(place, begin()));
  const now = useWatched(piece);
  useEffect(() => piece.release, [piece]);
  return { ...now, piece };
}
