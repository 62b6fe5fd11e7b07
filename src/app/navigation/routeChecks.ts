import { combinedPageViewEvent, type RouteRecord } from '@/core/analytics/pageViews';
import { checkForActiveLocation } from '@/location/detection/checkForActiveLocation';
import { checkForFeedbackModal } from '@/orders/reviews/reviewNudge';
import { closeLayers } from '@/ui/popups/layers';

import { fetchNextScreen } from './fetchNextScreen';
import { lookForPayments } from './lookForPayments';

type RouteCheck = (current: RouteRecord, previous?: RouteRecord) => unknown;

/** What the app looks at, in this order, whenever a screen of another name comes into view. */
const checks: readonly RouteCheck[] = [
  // The pop-up in which somebody needed an account would lie over the sign-in.
  ({ name }) => name === 'OnBoarding' && closeLayers(),
  ({ name }) => checkForActiveLocation(name),
  ({ name }) => void checkForFeedbackModal(name),
  ({ name }) => fetchNextScreen(name),
  ({ name }) => lookForPayments(name),
  // Nobody has gone anywhere yet when the first screen shows.
  (current, previous) => previous && combinedPageViewEvent(current, previous),
];

export function meetRoute(...route: Parameters<RouteCheck>): void {
  for (const check of checks) check(...route);
}
