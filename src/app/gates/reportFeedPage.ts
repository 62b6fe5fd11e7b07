import { MixpanelEvents } from '@/core/analytics/events';
import type { NudgeStatus } from '@/core/store/types';
import { cleverTap } from '@/platform/services/cleverTap';
import { mixpanel } from '@/platform/services/mixpanel';

import type { ProfileStage } from './useProfileStage';

/** What then stands at the feed's route, as analytics knows it. */
const PAGE_NAMES = {
  complete: 'Social Feed',
  unfinished: 'Profile Update',
  unknown: 'Profile Update',
  guest: 'Login',
} as const satisfies Partial<Record<ProfileStage, string>>;

/** Only two of the services hear of it, with the badge that may have led there. */
export function reportFeedPage(stage: keyof typeof PAGE_NAMES, nudge: NudgeStatus | null): void {
  const properties = {
    Page_name: PAGE_NAMES[stage],
    Page_source: 'direct',
    ...(nudge && { bottom_nav_badge: nudge.count > 0 || nudge.dot || nudge.new_user }),
  };
  mixpanel.track(MixpanelEvents.page_view, properties);
  cleverTap.recordEvent(MixpanelEvents.page_view, properties);
}
