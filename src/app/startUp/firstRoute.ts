import { afterInteractions } from '@/core/afterInteractions';
import { flagsKnown, getFlagValue, isFlagOn, loadFlags } from '@/core/analytics/flagClient';
import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { mixPanelUXCamEvent } from '@/core/analytics/profiles';
import { globalSession } from '@/core/session/globalSession';
import { onSessionEnd } from '@/core/session/sessionEnd';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import { setFavOnboarding } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { homeScreens } from '@/home/routes';
import { askAhead } from '@/landing/contentsAhead';
import { landingScreens } from '@/landing/routes';
import { detectLocationInBackground } from '@/location/detection/detectLocationInBackground';
import { sessionRecorder } from '@/platform/services/sessionRecorder';
import { within } from '@/platform/within';

import { loadFilters } from './loadFilters';
import { refreshUser } from './refreshUser';
import { restoreLocation } from './restoreLocation';

export type FirstRoute = 'OnBoardAuth' | 'LocationOnBoard' | 'App';

function followFlags(): void {
  store.dispatch(
    setFavOnboarding({
      ...getFlagValue(FEATURE_FLAG_KEY.favourites_onboarding),
      status: false,
      current_stage: 0,
      homeTabVisible: isFlagOn(FEATURE_FLAG_KEY.home_page),
    }),
  );
  if (isFlagOn(FEATURE_FLAG_KEY.uxcam_enabled)) {
    sessionRecorder.start((session_url) => mixPanelUXCamEvent({ session_url }));
  }
}

/** The first picture stands no longer for the code of the screens that follow it. */
const LONGEST_WAIT_MS = 2000;

/** What most people see first is the hub. Its code comes while the backend answers. */
async function fetchFirstScreen(flags: Promise<void>): Promise<void> {
  if (!(await isUserSessionActive())) return;
  await landingScreens.Landing.fetchAhead();
  await flags;
  if (!isFlagOn(FEATURE_FLAG_KEY.home_page)) await homeScreens.Home.fetchAhead();
}

/** The first page's contents come while the backend answers who is here. The hub does without the filters. */
async function askForFirstPage(): Promise<void> {
  await flagsKnown();
  if (!isFlagOn(FEATURE_FLAG_KEY.home_page)) await loadFilters();
  else if (globalSession.latitude !== 0 && (await isUserSessionActive())) askAhead();
}

const locateSoon = () => afterInteractions(() => void detectLocationInBackground());

// A token that is refused takes the place along, and leaves the person among the restaurants. After a
// log-out there is no position left: the next one is found with the next sign-in.
onSessionEnd(() => {
  if (globalSession.latitude !== 0) locateSoon();
});

/** Brings the app's state up to date and says where this run begins. */
export async function findFirstRoute(): Promise<FirstRoute> {
  const flags = loadFlags();
  const screen = within(LONGEST_WAIT_MS, fetchFirstScreen(flags), undefined);
  await restoreLocation();
  void askForFirstPage();
  const isSignedIn = await refreshUser();
  // Flags may differ between users, so they are read once it is clear who is here.
  const followed = flags.then(followFlags);
  locateSoon();

  // Only the tabs depend on flags, and nobody signs in faster than they load.
  if (!isSignedIn) return 'OnBoardAuth';
  await followed;
  if (globalSession.latitude === 0) return 'LocationOnBoard';
  await screen;
  return 'App';
}
