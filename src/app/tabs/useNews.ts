import { useEffect } from 'react';

import { afterReplies } from '@/core/net/afterReplies';
import { syncNotificationCount } from '@/core/session/syncNotificationCount';
import { useViewerId } from '@/core/session/viewer';
import { tokenService } from '@/core/tokens/tokenService';
import { reachability } from '@/platform/reachability/reachability';

import { fetchMissing } from './fetchMissing';

/** What the badges, the side menu and the error page need, whichever tab is opened first. */
export function useNews(): void {
  const userId = useViewerId();

  useEffect(() => {
    void tokenService.fetchTokens();
    return reachability.subscribe(() => {
      if (reachability.current()) fetchMissing();
    });
  }, []);

  useEffect(() => {
    fetchMissing();
    if (userId !== undefined) return afterReplies(() => void syncNotificationCount());
  }, [userId]);
}
