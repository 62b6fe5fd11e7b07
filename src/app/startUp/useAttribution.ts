import { useEffect } from 'react';

import { mixPanelDistinctID } from '@/core/analytics/profiles';
import { globalSession } from '@/core/session/globalSession';
import { eventBus } from '@/core/util/eventBus';
import { cleverTap } from '@/platform/services/cleverTap';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { singular } from '@/platform/services/singular';

import { attributionLink } from './attributionLink';

/** The link waits in the session for a handler that isn't there yet. */
function announceLink(link: string, passthrough: string): void {
  const address = attributionLink(link, passthrough);
  globalSession.singularLinkData = address;
  eventBus.emit('singularDeepLink', address);
}

/** Singular starts last: it reports the ids that the other services have given this device. */
async function startAttribution(): Promise<void> {
  const distinctId = await mixPanelDistinctID();
  if (!distinctId) return;
  const cleverTapId = await cleverTap.getCleverTapID();
  if (!cleverTapId) return;
  firebaseAnalytics.setUserProperty('ct_objectId', cleverTapId);
  singular.start({
    globalProperties: { CLEVERTAPID: cleverTapId, DISTINCTID: distinctId },
    onLink: announceLink,
  });
}

export function useAttribution(): void {
  useEffect(() => void startAttribution(), []);
}
