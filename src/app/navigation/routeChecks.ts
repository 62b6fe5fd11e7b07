import { combinedPageViewEvent, type RouteRecord } from '@/core/analytics/pageViews';
import { checkForActiveLocation } from '@/location/detection/checkForActiveLocation';
import { checkForFeedbackModal } from '@/orders/reviews/reviewNudge';

import { fetchNextScreen } from './fetchNextScreen';
import { lookForPayments } from './lookForPayments';

type RouteCheck = (current: RouteRecord, previous?: RouteRecord) => void;

/** What the app looks at, in this order, whenever a screen of another name comes into view. */
const checks: readonly RouteCheck[] = [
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
