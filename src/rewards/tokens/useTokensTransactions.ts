import { useState } from 'react';

import { usePagedList } from '@/core/paging/usePagedList';
import { store } from '@/core/store/store';

import { fetchTransactions } from '../api';
import type { TokenTransaction } from '../types';

interface Summary {
  availableTokens?: number;
  redeemedTokensValueInRs?: number;
}

/** What the person has earned and spent, the latest first, and what is left of it. */
export function useTokensTransactions() {
  // The page that led here may have shown the balance.
  const [summary, setSummary] = useState<Summary>(() => {
    const { areTokensKnown, tokens } = store.getState().tokenReducer;
    return areTokensKnown ? { availableTokens: tokens } : {};
  });
  const list = usePagedList<TokenTransaction>({
    load: async (page, signal) => {
      const reply = await fetchTransactions(page, signal);
      if (!reply || signal.aborted) return null;
      const { total_tokens: tokens, rupee_value_of_redeemed_tokens: rupees } = reply;
      setSummary((before) => ({
        availableTokens: tokens ?? before.availableTokens,
        redeemedTokensValueInRs: rupees ?? before.redeemedTokensValueInRs,
      }));
      return { items: reply.transactions ?? [], hasNextPage: reply.has_next_page };
    },
  });
  return { summary, list };
}
