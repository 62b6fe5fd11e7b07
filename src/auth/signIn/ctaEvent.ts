import { combinedEvents } from '@/core/analytics/combinedEvents';

/** Calls to action on the way into the app. */
export const CTA_NAME = {
  ONBOARD_INTRO: 'Onboarding Introduction Continued',
  ONBOARD_FAV_SUBMIT: 'Onboarding Faves Submitted',
  ONBOARD_FAV_SKIP: 'Onboarding Faves Skipped',
} as const;

/** The pages that they stand on. */
export const CTA_SOURCE = {
  ONBOARD_INTRO: 'Onboarding Introduction',
  ONBOARD_FAV_SELECTION: 'Onboarding Faves Selection',
} as const;

type ValueOf<Table> = Table[keyof Table];

export function triggerCtaEvent(
  name: ValueOf<typeof CTA_NAME>,
  source: ValueOf<typeof CTA_SOURCE>,
): void {
  void combinedEvents('cta_clicked', { CTA_name: name, Source: source });
}
