import { useEffect } from 'react';

import { globalSession } from '@/core/session/globalSession';
import { eventBus } from '@/core/util/eventBus';
import { onIncomingLink } from '@/platform/links/incomingLinks';
import { pushMessages } from '@/platform/push/pushMessages';

/** Most starts have no link to follow, and don't wait for the code. */
const follow = (url: string): void =>
  void import('./incoming/handleDynamicLink').then(
    ({ handleDynamicLink }) => handleDynamicLink({ url }),
    () => undefined,
  );

/** Receives what comes from outside to open a screen: links, and the notifications of phones. */
export function DeeplinkHandling() {
  useEffect(() => {
    let latest: string | undefined;
    const stop = onIncomingLink((url) => {
      latest = url;
      follow(url);
    });
    // The attribution service reports links that it knows nothing of, too.
    const followOther = (url: string) => {
      globalSession.singularLinkData = null;
      if (url !== latest) follow(url);
      latest = undefined;
    };
    if (globalSession.singularLinkData) followOther(globalSession.singularLinkData);
    const stopOthers = eventBus.on('singularDeepLink', followOther);
    return () => {
      stop();
      stopOthers();
    };
  }, []);

  useEffect(() => {
    if (!pushMessages) return;
    const push = pushMessages;
    void import('./incoming/receivePushes').then(({ receivePushes }) => receivePushes(push));
  }, []);

  return null;
}
