import { useState } from 'react';

import { expectMarks } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { usePagedList } from '@/core/paging/usePagedList';
import type { RecommendedRestaurant } from '@/core/store/socialTypes';
import { hasOnlyOwnVote, performVoteAction } from '@/feed/performVoteAction';
import { changePost, postOf } from '@/feed/postRecords';

import { readRecommendationsPage, type Comment } from '../types';
import { keyOfRow, withAnswer, withVote } from './recommendationRows';

/** The restaurants recommended for a question; until somebody answers, those that the platform suggests. */
export function useRecommendations(slug: string) {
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
      if (!data || signal.aborted) return null;
      keep({ restaurants: data.recommendations });
      setAreSuggestions(data.default_recommendations);
      return { items: data.recommendations, hasNextPage: data.has_next_page };
    },
  });
  const { items, change } = list;

  return {
    list,
    areSuggestions,
    /** The person has answered. */
    addNamed(answer: Comment): void {
      const known = areSuggestions ? [] : items;
      const rows = withAnswer(known, answer);
      const added = rows.length - known.length;
      if (areSuggestions && added === 0) return;
      setAreSuggestions(false);
      change(() => rows);
      changePost(slug, ({ total_recommendations: total = 0 }) => ({
        total_recommendations: areSuggestions ? added : total + added,
      }));
    },
    /** Tells whether the backend has the vote, or its removal. */
    async vote(row: RecommendedRestaurant): Promise<boolean> {
      const isCounted = await performVoteAction(slug, row, (hasVote) =>
        change((rows) => withVote(rows, row.restaurant_id, hasVote)),
      );
      if (isCounted && hasOnlyOwnVote(row)) {
        change((rows) => rows.filter((other) => keyOfRow(other) !== keyOfRow(row)));
      }
      return isCounted === true;
    },
  };
}
