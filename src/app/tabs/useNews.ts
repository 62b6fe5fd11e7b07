import { useEffect } from 'react';

import { fetchMissingProfile } from '@/auth/session';
import { afterReplies } from '@/core/net/afterReplies';
import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { syncNotificationCount } from '@/core/session/syncNotificationCount';
import { useViewerId } from '@/core/session/viewer';
import { setStaticUrl } from '@/core/store/cartSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { readStaticUrls } from '@/core/store/types';
import { tokenService } from '@/core/tokens/tokenService';

/** What the badges, the side menu and the error page need, whichever tab is opened first. */
export function useNews(): void {
  const dispatch = useAppDispatch();
  const userId = useViewerId();

  useEffect(() => {
    void tokenService.fetchTokens();
    void tokenService.fetchTokenSettings();
    fetchMissingProfile();
  }, []);

  useEffect(
    () =>
      afterReplies(async () => {
        const { data } = await getRequestCall(apiEndpoints.STATIC_URL, {}, 'v1/', {
          read: readStaticUrls,
        });
        if (data) dispatch(setStaticUrl(data));
      }),
    [dispatch],
  );

  useEffect(() => {
    if (userId !== undefined) return afterReplies(() => void syncNotificationCount());
  }, [userId]);
}
