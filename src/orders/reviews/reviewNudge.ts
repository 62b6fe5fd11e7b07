import { AppState } from 'react-native';

import { afterInteractions } from '@/core/afterInteractions';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { stack } from '@/core/tables/routes';
import { COACHMARK_KEY } from '@/lists/trackSearch/hintKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { laterCode } from '@/platform/laterCode/laterCode';
import { isCovered } from '@/ui/popups/layers';

import { fetchPendingReview } from './api';
import { isReviewClosed } from './closedReviews';

/** People are asked where they look around, never on the way to an order. */
const BROWSING: readonly string[] = [stack.Landing, stack.HOME, stack.FEED];
const PAUSE_MS = 500;

/** Once is enough until the app has been left. */
let modalAlreadyShown = false;
/** A link asked for it: then also about an order whose card was closed. */
let shouldShowAnyhow = false;
let lastCheck = 0;

AppState.addEventListener('change', (state) => {
  if (state === 'background') modalAlreadyShown = false;
});

/** For links: the next check may ask again, whatever was asked or closed before. */
export function setModalAlreadyShownToFalse(): void {
  modalAlreadyShown = false;
  shouldShowAnyhow = true;
}

/** Called with every route that comes into view. Asks how the last order was, if it is time to. */
export async function checkForFeedbackModal(route: string): Promise<void> {
  if (modalAlreadyShown || !BROWSING.includes(route)) return;
  const check = ++lastCheck;
  const isWanted = () =>
    check === lastCheck &&
    !isCovered() &&
    navigationRef.isReady() &&
    navigationRef.getCurrentRoute()?.name === route;

  await new Promise<void>((resolve) => {
    afterInteractions(() => setTimeout(resolve, PAUSE_MS));
  });
  try {
    if (!isWanted() || (await keyValueStore.get(COACHMARK_KEY)) !== 'shown') return;
    const visit = await fetchPendingReview();
    if (!visit || (!shouldShowAnyhow && (await isReviewClosed(visit.visitId)))) return;
    // Nothing may lie over the page while the card's code is on its way, or can't be had.
    await laterCode().then(() => import('./FeedbackCardScreen'));
    if (!isWanted()) return;
    modalAlreadyShown = true;
    shouldShowAnyhow = false;
    navigate('FeedbackCard', { ...visit, sourceScreen: route });
    void combinedEvents('feedback_nudge_shown', {
      'Merchant ID': visit.merchant.id,
      'Merchant Name': visit.merchant.name,
      Source: route,
    });
  } catch {
    // Nobody waits for the question. The next screen asks again.
  }
}
