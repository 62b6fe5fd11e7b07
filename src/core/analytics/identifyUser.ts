import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { sessionRecorder } from '@/platform/services/sessionRecorder';

import type { UserProfile } from '../store/types';
import { CTUserProfileSet, identifyId, setPeople } from './profiles';

/** Tells the outside services who has signed in. Every way to sign in or up ends with this call. */
export function identifyUser(
  user: UserProfile & { address?: unknown },
  kind: { isLogin: boolean; isNewUser: boolean },
): void {
  const { id, name, mobile, email, country_code, address } = user;
  const dob = user.date_of_birth;
  CTUserProfileSet({ UserObject: { id, name, mobile, email, dob, country_code }, ...kind });
  identifyId(id);
  setPeople({
    name,
    mobile,
    dob,
    email,
    id,
    ...(address ? { user_saved_locations: address } : {}),
  });
  sessionRecorder.setUser(String(id), { name, mobile, email });
  if (email) firebaseAnalytics.initiateOnDeviceConversionMeasurementWithEmailAddress(email);
}
