import { useEffect, useEffectEvent, useState } from 'react';

import { sendPushToken } from '@/auth/api';
import { fetchDeviceToken } from '@/core/session/fetchDeviceToken';
import { useDebounce } from '@/core/util/debounce';
import { position } from '@/platform/position/position';
import { isPushAllowed } from '@/platform/push/pushPermission';

const SENT_AFTER_MS = 500;

async function checkNotificationPermission() {
  const token = await fetchDeviceToken();
  const isAllowed = await isPushAllowed();
  return { isAllowed, token: isAllowed ? token : '' };
}

/**
 * Whether the person will hear of the order. Looks again at each return, be it from the system's
 * question or its settings, and then tells the backend where to send the news.
 */
export function usePushAllowed(isFocused: boolean): boolean {
  const [isAllowed, setIsAllowed] = useState(false);
  const sendLater = useDebounce((token: string) => void sendPushToken(token), SENT_AFTER_MS);
  const send = useEffectEvent(sendLater);

  useEffect(() => {
    if (!isFocused) return;
    const look = async () => {
      const found = await checkNotificationPermission();
      setIsAllowed(found.isAllowed);
      if (found.token) send(found.token);
    };
    void look();
    return position.onReturn(() => void look());
  }, [isFocused]);

  return isAllowed;
}
