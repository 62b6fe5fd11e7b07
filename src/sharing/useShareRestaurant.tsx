import { useState, type ReactNode } from 'react';

import type { Id } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { useTurns } from '@/ui/frame/useTurns';

import { FeedShare } from './FeedShare';
import { CreateDynamicLinkRestaurant } from './shareLinks';

/** Hands on the address of a restaurant that sells here, with a word of recommendation. */
export function useShareRestaurant(name: string): {
  share: (merchantId: Id) => Promise<void>;
  /** To be drawn beside the button. */
  sheet: ReactNode;
} {
  const turns = useTurns();
  const [message, setMessage] = useState<string | null>(null);
  return {
    async share(merchantId) {
      const turn = turns.next();
      const text = await CreateDynamicLinkRestaurant(name.trim(), merchantId);
      if (!turn.aborted) setMessage(text);
    },
    sheet: (
      <FeedShare
        headerTitle={strings.lblShareRestaurant}
        hideForSocial="instagram"
        isShowModal={message !== null}
        message={message ?? ''}
        onRequestClose={() => setMessage(null)}
      />
    ),
  };
}
