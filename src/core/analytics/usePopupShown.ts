import { useEffect } from 'react';

import { combinedEvents } from './combinedEvents';

/** Reports the pop-up that calls this, once, as it opens. */
export function usePopupShown(type: string, page: string): void {
  useEffect(() => {
    void combinedEvents('pop_up_shown', { Pop_up_type: type, Pop_up_page: page });
  }, [type, page]);
}
