import { useEffect, useRef, useState } from 'react';

import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import type { SortsAndFilters } from '@/listings/filters/filterTypes';
import { useTurns } from '@/ui/frame/useTurns';

import { fetchExploreFilters } from './api';

const NONE: SortsAndFilters = { filters: [], sorts: [] };

/** What friends' restaurants can be narrowed and sorted by. */
export function useExploreFilters() {
  const [offered, setOffered] = useState<SortsAndFilters | null>(null);
  const running = useRef<Promise<SortsAndFilters | null>>(undefined);
  const turns = useTurns();

  /** Whoever asks meanwhile gets the same answer. */
  async function read(): Promise<SortsAndFilters | null> {
    running.current ??= fetchExploreFilters();
    const reply = await running.current;
    running.current = undefined;
    if (reply) setOffered(reply);
    return reply;
  }
  useEffect(() => void read(), []);

  return {
    ...(offered ?? NONE),
    /** Opens what lets the person choose, once there is something to choose from. */
    async choose(open: () => void): Promise<void> {
      if (offered) return open();
      const turn = turns.next();
      const reply = await read();
      if (turn.aborted) return;
      if (reply) open();
      else showToastMessage({ type: AlertType.Error, message: strings.lblSomethingWent });
    },
  };
}
