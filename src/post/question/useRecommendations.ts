/*
 * Loads a question's restaurants page by page and lays the current vote marks over them. Each
 * loaded page hands its votes to the shared marks and says whether its rows are mere suggestions.
 * An answer is merged into the same list without a reload, and the post's record gets the new
 * total.
 */
import { useState } from 'react';

import { expectMarks, useVotes } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { usePagedList } from '@/core/paging/usePagedList';
import type { RecommendedRestaurant } from '@/core/store/socialTypes';
import { performVoteAction } from '@/feed/performVoteAction';
import { changePost, postOf } from '@/feed/postRecords';
import { votesOf, withVotes } from '@/feed/voteRules';

import { readRecommendationsPage, type Comment } from '../types';
import { keyOfRow, missingIn, namedBy } from './recommendationRows';

/** The restaurants recommended for a question; until somebody answers, those that the platform suggests. */
export function useRecommendations(slug: string) {
  // A first guess until a page is in: a total of 0, or no record at all, counts as suggestions.
  const [areSuggestions, setAreSuggestions] = useState(() => !postOf(slug)?.total_recommendations);
  const list = usePagedList<RecommendedRestaurant>({
    query: slug,
    keyOf: keyOfRow,
    async load(page, signal) {
      const keep = expectMarks();
      const path = pathTo(apiEndpoints.FEED_QUESTIONS, slug, 'recommendations');
      const { data } = await getRequestCall(path, { page_no: page }, 'v1/', {
        read: readRecommendationsPage,
        signal,
      });
      // Returns before the marks and the flag are touched, so a failed or aborted load changes
      // neither.
      if (!data || signal.aborted) return null;
      const { recommendations: items } = data;
      keep({ restaurants: items, votes: votesOf(slug, items) });
      setAreSuggestions(data.default_recommendations);
      return { items, hasNextPage: data.has_next_page };
    },
  });
  const { change } = list;
  const items = withVotes(list.items, useVotes(votesOf(slug, list.items)));

  return {
    list: { ...list, items },
    areSuggestions,
    /** The person has answered. What is new comes last. */
    addNamed(answer: Comment): void {
      const named = namedBy(answer);
      // Suggestions count as nothing known. With A and B recommended and B and C named, `added` is
      // 1, and a total of 2 becomes 3.
      const added = missingIn(areSuggestions ? [] : items, named).length;
      // An answer that names no restaurant leaves the suggestions standing.
      if (areSuggestions && added === 0) return;
      setAreSuggestions(false);
      expectMarks()({ votes: votesOf(slug, named) });
      change((rows) => (areSuggestions ? named : [...rows, ...missingIn(rows, named)]));
      changePost(slug, ({ total_recommendations: total = 0 }) => ({
        total_recommendations: areSuggestions ? added : total + added,
      }));
    },
    /** Tells whether the backend has the vote, or its removal. */
    vote: (row: RecommendedRestaurant): Promise<boolean> => performVoteAction(slug, row),
  };
}
