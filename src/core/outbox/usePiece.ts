import { useEffect, useState } from 'react';

import { useWatched } from '@/platform/watched';

import { takePiece, type Piece, type PieceOptions } from './outbox';
import type { Found } from './words';

/**
 * The piece that a page writes, with its present content and state. The page holds it while it is open:
 *
 *     const { piece, content, state, isTouched } = usePiece(`note:${id}`, () => savedNote);
 *     const stays = useUnsaved(isTouched && state !== 'sending', piece.drop);
 *     …
 *     if (!(await stays())) return;
 *     const sent = await piece.send(wayOf(content), 'Your note could not be saved. It waits in its list.');
 */
export function usePiece<Content, Kind extends Found = Found>(
  key: string,
  begin: () => Content,
  options?: PieceOptions<Content>,
) {
  const [piece] = useState((): Piece<Content, Kind> => takePiece(key, begin, options));
  const [visit] = useState(options?.visit);
  const now = useWatched(piece);
  useEffect(() => piece.hold(visit), [piece, visit]);
  return { ...now, piece };
}
