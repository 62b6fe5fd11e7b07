import { useEffect } from 'react';

import { sendPushToken } from '@/auth/api';
import { CTUpdateNotificationPermission } from '@/core/analytics/profiles';
import { globalSession } from '@/core/session/globalSession';
import { viewer } from '@/core/session/viewer';
import { eventBus } from '@/core/util/eventBus';
import { isPushAllowed } from '@/platform/push/pushPermission';

/** Keeps the backend's address for push messages right. None is sent while they are not allowed. */
export function usePushToken(): void {
  useEffect(() => {
    if (!viewer()) return;
    const send = async (token: string) => sendPushToken((await isPushAllowed()) ? token : '');

    void isPushAllowed().then(CTUpdateNotificationPermission);
    // The device may have announced it before anybody listened.
    if (globalSession.DeviceToken) void send(globalSession.DeviceToken);
    return eventBus.on('TokenUpdate', (token) => void send(token));
  }, []);
}
