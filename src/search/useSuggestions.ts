import { useEffect, useState } from 'react';

import { useLatestOnly } from '@/core/paging/latestOnly';
import type { OrderingType } from '@/core/store/types';

import { fetchSuggestions } from './api';
import type { SearchedFrom, SearchSuggestion } from './searchTypes';

const PAUSE_MS = 300;

/**
 * What the text may mean, asked for when typing pauses. The last suggestions stay until newer ones
 * are there; undefined stands for none so far, null for a failure.
 */
export function useSuggestions(
  text: string,
  orderType: OrderingType,
  entity: SearchedFrom,
): SearchSuggestion[] | null | undefined {
  const turns = useLatestOnly();
  const [suggestions, setSuggestions] = useState<SearchSuggestion[] | null>();
  const wanted = text.trim();
  if (!wanted && suggestions !== undefined) setSuggestions(undefined);

  useEffect(() => {
    if (!wanted) return turns.stop();
    const timer = setTimeout(async () => {
      const signal = turns.next();
      const found = await fetchSuggestions(wanted, orderType, entity, signal);
      if (!signal.aborted) setSuggestions(found);
    }, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [wanted, orderType, entity, turns]);

  return suggestions;
}
