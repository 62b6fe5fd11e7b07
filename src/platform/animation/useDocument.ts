/*
 * Starts fetching the document and loading its player side by side, and returns undefined until
 * both have arrived for the first time.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import type { VectorAnimationProps } from './types';

interface Loaded<Player> {
  document: object;
  player: Player;
}

/** Fetches a document together with the code that plays it. */
export function useDocument<Player>(
  source: VectorAnimationProps['source'],
  loadPlayer: () => Promise<Player>,
): Loaded<Player> | undefined {
  const [loaded, setLoaded] = useState<Loaded<Player>>();
  const fetchBoth = useEffectEvent(() => Promise.all([source(), loadPlayer()]));

  useEffect(() => {
    let isWanted = true;
    fetchBoth().then(
      ([{ default: document }, player]) => isWanted && setLoaded({ document, player }),
      // Offline: the place stays empty.
      () => undefined,
    );
    // Runs on unmount and before a new source is fetched, so a late answer for the old one can't
    // replace the newer result.
    return () => {
      isWanted = false;
    };
  }, [source]);

  return loaded;
}
