import { useEffect, useEffectEvent, useState } from 'react';

import type { RouteParams } from '@/core/navigation/routeParams';
import { usePagedList, type PagedListControls } from '@/core/paging/usePagedList';
import { useDebounce } from '@/core/util/debounce';

import { fetchHits, type FeedSearchHit } from './hits';

const PAUSE_MS = 1000;
const SHORTEST = 3;

/** What is asked for a text: shorter ones would find nearly everything. */
const questionFor = (text: string): string | null => (text.trim().length < SHORTEST ? null : text);

interface FeedSearch {
  /** What stands in the field. */
  term: string;
  /** Null while there is nothing to search for. */
  list: PagedListControls<FeedSearchHit> | null;
  changeTerm: (text: string) => void;
  /** Searches without waiting for a pause, and once more after a failure. */
  searchNow: () => void;
}

/** Searches the feed whenever typing pauses. What was found stays until then. */
export function useFeedSearch(params: RouteParams['FeedSearch']): FeedSearch {
  const { searchQuery = '', tagData = '' } = params ?? {};
  const [term, setTerm] = useState(tagData || searchQuery);
  const [question, setQuestion] = useState(() => questionFor(searchQuery));
  const list = usePagedList<FeedSearchHit>({
    query: question,
    load: async (_, signal) => {
      const items = await fetchHits(question!, signal);
      return items && { items, hasNextPage: false };
    },
  });
  // The same tag, pressed in a post that was found here, leads back and begins anew.
  const [begunWith, beginWith] = useState(params);
  if (params !== begunWith) {
    beginWith(params);
    setTerm(tagData || searchQuery);
    setQuestion(questionFor(tagData || searchQuery));
  }

  const ask = (text: string) => setQuestion(questionFor(text));
  const askAfterPause = useDebounce(ask, PAUSE_MS);

  const searchTag = useEffectEvent(() => tagData && askAfterPause(tagData));
  useEffect(() => void searchTag(), []);

  return {
    term,
    list: question === null && questionFor(term) === null ? null : list,
    changeTerm(text) {
      setTerm(text);
      askAfterPause(text);
      // What is on its way would answer a text that is gone.
      if (question !== null && list.loading) ask(text);
    },
    searchNow() {
      if (list.failed && question === term) void list.loadNext();
      else ask(term);
    },
  };
}
