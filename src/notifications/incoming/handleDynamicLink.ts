import { combinedEvents } from '@/core/analytics/combinedEvents';
import { isUserSessionActive } from '@/core/session/tokenStorage';

import { findLinkErrand } from './findLinkErrand';
import { runErrand } from './runErrand';

/** Opens what a link from outside leads to. One that leads nowhere changes nothing. */
export async function handleDynamicLink({ url }: { url: string }): Promise<void> {
  const errand = findLinkErrand(url);
  if (!errand || (errand.isForMembers && !(await isUserSessionActive()))) return;

  if (errand.kind) {
    void combinedEvents('deep_link_opened', {
      Short_url: url,
      Long_url: url,
      Deep_link_type: errand.kind,
    });
  }
  runErrand(errand);
}
