import { useEffect, useEffectEvent, useState } from 'react';

import { useLatestOnly } from '@/core/paging/latestOnly';
import type { FilterGroup } from '@/core/store/types';

import { fetchSortsAndFilters } from '../api';
import type { SortOption, SortsAndFilters } from './filterTypes';

/** After a failure they are asked for again, each time after twice as long. */
const FIRST_PAUSE_MS = 2000;

/**
 * What a list of restaurants can be sorted and narrowed by. The filters go to `take`, null when they
 * can't be had.
 */
export function useSortsAndFilters(
  take: (filters: FilterGroup[] | null) => void,
  { isWanted = true } = {},
) {
  const turns = useLatestOnly();
  /** Null after a failure. */
  const [sorts, setSorts] = useState<SortOption[] | null>([]);
  const [attempt, setAttempt] = useState(1);

  const arrive = useEffectEvent((reply: SortsAndFilters | null) => {
    setSorts(reply && reply.sorts);
    take(reply && reply.filters);
  });
  useEffect(() => {
    if (!isWanted) return;
    const signal = turns.next();
    void fetchSortsAndFilters(signal).then((reply) => {
      if (!signal.aborted) arrive(reply);
    });
  }, [isWanted, attempt, turns]);

  const again = () => {
    setSorts([]);
    setAttempt(attempt + 1);
  };
  const tryAgain = useEffectEvent(again);
  const hasFailed = sorts === null;
  useEffect(() => {
    if (!hasFailed) return;
    const timer = setTimeout(tryAgain, FIRST_PAUSE_MS * 2 ** (attempt - 1));
    return () => clearTimeout(timer);
  }, [hasFailed, attempt]);

  return {
    sorts: sorts ?? [],
    /** Asks for them at once if they could not be had. */
    retry: () => hasFailed && again(),
  };
}
