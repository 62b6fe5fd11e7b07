import { cleverTap } from '@/platform/services/cleverTap';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { mixpanel } from '@/platform/services/mixpanel';
import { singular } from '@/platform/services/singular';

import { globalSession } from '../session/globalSession';
import { AnalyticsEvents, MixpanelEvents, type EventName } from './events';
import { withoutToken } from './withoutToken';

/** Events for which the attribution service has a name of its own. */
const attributionNames: { readonly [Name in EventName]?: string } = {
  add: 'sng_add_to_cart',
  initiate_checkout: 'sng_checkout_initiated',
  signup: 'sng_complete_registration',
  login: 'sng_login',
  search: 'sng_search',
  view_cart: 'sng_view_cart',
};

function sendToAttribution(event: EventName, properties: object): void {
  if (event === 'purchase') {
    const { Gross_amount: amount } = properties as { Gross_amount?: number | string };
    singular.customRevenueWithArgs(
      'sng_ecommerce_purchase',
      'INR',
      Number(amount ?? 0),
      properties,
    );
  } else {
    singular.eventWithArgs(attributionNames[event] ?? MixpanelEvents[event], properties);
  }
}

/** App analytics takes no blanks in names. */
export const withUnderscores = (name: string): string => name.replaceAll(' ', '_');

/**
 * Tells all four services that something happened, each under its own name for it. Nobody needs to
 * wait: the promise is for those who want to know when attribution, the last one, has been told.
 */
export async function combinedEvents(event: EventName, properties: object = {}): Promise<void> {
  const sent = withoutToken(properties);
  mixpanel.track(MixpanelEvents[event], sent);
  cleverTap.recordEvent(MixpanelEvents[event], sent);
  if (!globalSession.AllowTracking) return;
  await firebaseAnalytics.logEvent(withUnderscores(AnalyticsEvents[event] ?? event), sent);
  sendToAttribution(event, sent);
}

/** For the few events that only product analytics counts. */
export function mixpanelOnlyEvents(event: EventName, properties: object = {}): void {
  mixpanel.track(MixpanelEvents[event], withoutToken(properties));
}
