import { useEffect, useEffectEvent } from 'react';

import type { Id } from '@/core/store/types';
import { EVENT_KEYS } from '@/core/tables/enums';
import { eventBus } from '@/core/util/eventBus';

import type { ListingMerchant } from './merchantTypes';

type Mark = (merchant: ListingMerchant) => ListingMerchant;

/**
 * Restaurants are saved and unsaved all over the app. `change` gets what brings a restaurant up to
 * date; one that has no news comes back as it is.
 */
export function useSavedMarks(change: (mark: Mark) => void): void {
  const tell = useEffectEvent((savedOf: (id: Id) => boolean | number | undefined) =>
    change((merchant) => {
      const saved = savedOf(merchant.id);
      return saved === undefined ? merchant : { ...merchant, is_saved: Boolean(saved) };
    }),
  );

  useEffect(() => {
    const endings = [
      eventBus.on(EVENT_KEYS.SAVE_RESTAURANT, ({ merchantId, is_saved: isSaved }) =>
        tell((id) => (id === merchantId ? isSaved : undefined)),
      ),
      eventBus.on(EVENT_KEYS.UNSAVE_RESTAURANT, ({ data }) =>
        tell((id) => data.find((one) => one.id === id)?.is_saved),
      ),
    ];
    return () => endings.forEach((end) => end());
  }, []);
}
