import { useEffect, useState } from 'react';

import { useLatestOnly } from '@/core/paging/latestOnly';
import type { OrderingType } from '@/core/store/types';
import { isSameWord } from '@/ui/search/isSameWord';

import { fetchSuggestions } from './api';
import type { SearchedFrom, SearchSuggestion } from './searchTypes';

const PAUSE_MS = 300;

interface Answer {
  text: string;
  suggestions: SearchSuggestion[] | null;
}

/**
 * What the text may mean, asked for when typing pauses. The last suggestions stay until newer ones
 * are there, unless another word was begun; undefined stands for none so far, null for a failure.
 */
export function useSuggestions(
  text: string,
  orderType: OrderingType,
  entity: SearchedFrom,
): SearchSuggestion[] | null | undefined {
  const turns = useLatestOnly();
  const [answer, setAnswer] = useState<Answer>();
  const wanted = text.trim();

  useEffect(() => {
    if (!wanted) return turns.stop();
    const timer = setTimeout(async () => {
      const signal = turns.next();
      const suggestions = await fetchSuggestions(wanted, orderType, entity, signal);
      if (!signal.aborted) setAnswer({ text: wanted, suggestions });
    }, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [wanted, orderType, entity, turns]);

  return answer && isSameWord(answer.text, wanted) ? answer.suggestions : undefined;
}
