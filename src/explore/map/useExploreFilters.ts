import { useEffect, useState } from 'react';

import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import type { SortsAndFilters } from '@/listings/filters/filterTypes';

import { fetchExploreFilters } from './api';

const NONE: SortsAndFilters = { filters: [], sorts: [] };

/** What friends' restaurants can be narrowed and sorted by. */
export function useExploreFilters() {
  const [offered, setOffered] = useState<SortsAndFilters | null>(null);
  const [isAwaited, setIsAwaited] = useState(false);

  useEffect(() => {
    void fetchExploreFilters().then((reply) => reply && setOffered(reply));
  }, []);

  return {
    ...(offered ?? NONE),
    /** Somebody waits to choose. */
    isAwaited,
    /** Opens what lets the person choose. Without anything to choose from it asks again first. */
    async choose(open: () => void): Promise<void> {
      if (offered) return open();
      setIsAwaited(true);
      const reply = await fetchExploreFilters();
      setIsAwaited(false);
      if (reply) {
        setOffered(reply);
        open();
      } else showToastMessage({ type: AlertType.Error, message: strings.lblSomethingWent });
    },
  };
}
