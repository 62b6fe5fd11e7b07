import { useEffect } from 'react';

import { afterReplies } from '@/core/net/afterReplies';
import { syncNotificationCount } from '@/core/session/syncNotificationCount';
import { useViewerId } from '@/core/session/viewer';
import { tokenService } from '@/core/tokens/tokenService';
import { useReconnection } from '@/platform/reachability/useReconnection';

import { fetchMissing } from './fetchMissing';

/** What the badges, the side menu and the error page need, whichever tab is opened first. */
export function useNews(): void {
  const userId = useViewerId();

  useEffect(() => void tokenService.fetchTokens(), []);
  useReconnection(fetchMissing);

  useEffect(() => {
    fetchMissing();
    if (userId !== undefined) return afterReplies(() => void syncNotificationCount());
  }, [userId]);
}
