import { getFlagValue, isFlagOn } from '@/core/analytics/flagClient';
import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { globalSession } from '@/core/session/globalSession';
import { setFavOnboarding } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { detectLocationInBackground } from '@/location/detectLocation';

import { refreshUser } from './refreshUser';
import { restoreLocation } from './restoreLocation';

export type FirstRoute = 'OnBoardAuth' | 'LocationOnBoard' | 'App';

/** Brings the app's state up to date and says where this run begins. */
export async function findFirstRoute(): Promise<FirstRoute> {
  const isSignedIn = await refreshUser();
  await restoreLocation();
  void detectLocationInBackground();
  store.dispatch(
    setFavOnboarding({
      ...getFlagValue(FEATURE_FLAG_KEY.favourites_onboarding),
      status: false,
      current_stage: 0,
      homeTabVisible: isFlagOn(FEATURE_FLAG_KEY.home_page),
    }),
  );
  if (!isSignedIn) return 'OnBoardAuth';
  return globalSession.latitude === 0 ? 'LocationOnBoard' : 'App';
}
