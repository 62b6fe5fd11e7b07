import { useEffect, useState } from 'react';

import { useLatestOnly } from '@/core/paging/latestOnly';
import type { OrderingType } from '@/core/store/types';

import { fetchSuggestions } from './api';
import type { SearchedFrom, SearchSuggestion } from './searchTypes';

const PAUSE_MS = 300;

interface Answer {
  text: string;
  suggestions: SearchSuggestion[] | null;
}

/** Letters were added or taken back since: it is still about the same word. */
const isAbout = (answer: Answer, wanted: string): boolean => {
  const [before, now] = [answer.text.toLowerCase(), wanted.toLowerCase()];
  return now !== '' && (now.startsWith(before) || before.startsWith(now));
};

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

  return answer && isAbout(answer, wanted) ? answer.suggestions : undefined;
}
