import { useState, type ReactNode } from 'react';

import type { Id } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { useFormPresses } from '@/ui/buttons/formPresses';

import { FeedShare } from './FeedShare';
import { CreateDynamicLinkRestaurant } from './shareLinks';

/** Hands on the address of a restaurant that sells here, with a word of recommendation. */
export function useShareRestaurant(name: string): {
  share: (merchantId: Id) => void;
  /** To be drawn beside the button. */
  sheet: ReactNode;
} {
  const presses = useFormPresses();
  const [message, setMessage] = useState<string | null>(null);
  return {
    share: (merchantId) =>
      presses.run(async () =>
        setMessage(await CreateDynamicLinkRestaurant(name.trim(), merchantId)),
      ),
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
