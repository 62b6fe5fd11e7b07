/*
 * Keeps a person's profile up to date in Mixpanel, for product analytics, and in CleverTap, for
 * engagement. `identifyId` and `setPeople` serve the first, the functions that begin with `CT`
 * serve the second, and the two `peopleProfileProperties…` functions write to both. `identifyId`
 * has to come before other Mixpanel profile writes, so that they land on the right person. The
 * module holds no state of its own besides the constant empty lists.
 */
import { Platform } from 'react-native';

import { cleverTap } from '@/platform/services/cleverTap';
import { mixpanel } from '@/platform/services/mixpanel';

import { getUserDataForCleverTap, type EngagementUser } from './engagementProfile';
import { MixpanelEvents } from './events';
import { withoutToken } from './withoutToken';

/**
 * Used in two ways: `setPeople` writes these only where a profile has none yet, while
 * `CTUserProfileUpdate` overwrites what is there.
 */
const emptyLists = {
  Favourite_IDs: [],
  Favourite_names: [],
  Transacted_Merchant_IDs: [],
  Transacted_Merchant_Names: [],
};

export function identifyId(id: number | string): void {
  // Mixpanel takes its distinct id as a string, so 7 becomes '7'; the property below keeps the id
  // in the type it came in.
  mixpanel.identify(String(id));
  mixpanel.people.set({ $CleverTap_user_id: id });
}

/** Call it after `identifyId`. */
export function setPeople(properties: object): void {
  mixpanel.people.set(withoutToken(properties));
  // `setOnce` skips properties that exist already. With a plain `set`, each call would put earned
  // and redeemed totals back to 0 and empty the lists.
  mixpanel.people.setOnce({ ...emptyLists, Tokens_earned: 0, Tokens_redeemed: 0 });
}

type TokenTotal = 'Tokens_earned' | 'Tokens_redeemed' | 'Token_balance';
type MerchantList = 'Transacted_Merchant_IDs' | 'Transacted_Merchant_Names';

/** Product analytics keeps the latest total, the engagement service all that were reported. */
export function peopleProfilePropertiesReset(property: TokenTotal, total: number): void {
  mixpanel.people.set({ [property]: total });
  // CleverTap's multi-value properties hold strings, hence the conversion. After totals of 40 and
  // 55, Mixpanel has 55 and CleverTap has been given both '40' and '55'.
  cleverTap.profileAddMultiValueForKey(String(total), property);
}

/** Adds to a list what it doesn't hold yet. */
export function peopleProfilePropertiesUpdate(
  property: MerchantList,
  values: readonly (number | string)[],
): void {
  // Mixpanel gets the values in their own type and CleverTap as strings, so the merchant 12 is 12
  // in one and '12' in the other.
  mixpanel.people.union(property, values);
  cleverTap.profileAddMultiValuesForKey(values.map(String), property);
}

export const mixPanelDistinctID = (): Promise<string | null> => mixpanel.getDistinctId();

/** Where the recording of this session can be watched. */
export function mixPanelUXCamEvent(properties: { session_url: string }): void {
  mixpanel.track(MixpanelEvents.UserExperiorURL, properties);
}

interface SignIn {
  UserObject: EngagementUser;
  /** False for a sign-up. */
  isLogin: boolean;
  isNewUser: boolean;
}

/**
 * The two flags act independently: `isNewUser` decides whether consent is sent along, `isLogin`
 * whether a sign-up is recorded. The login comes first, so that the event is booked on the person
 * who has just been made current.
 */
export function CTUserProfileSet({ UserObject, isLogin, isNewUser }: SignIn): void {
  const profile = getUserDataForCleverTap(UserObject);
  const consent = { 'MSG-email': true, 'MSG-push': true, 'MSG-sms': true, 'MSG-whatsapp': true };
  // For somebody who isn't new the consent keys are left out, since sending them would turn on
  // again a channel that the person had turned off, as `CTUpdateNotificationPermission` can do for
  // push.
  cleverTap.onUserLogin(isNewUser ? { ...profile, ...consent } : profile);
  if (isLogin) return;
  const { Phone, FirstName, LastName, DOB } = profile;
  cleverTap.recordEvent('SignUp', { Phone, FirstName, LastName, DOB, Source: Platform.OS });
}

/** After an edit the service starts its four lists anew. */
export function CTUserProfileUpdate({ UserObject }: { UserObject: EngagementUser }): void {
  // The lists are spread last, so they win over a key of the same name in the profile.
  cleverTap.profileSet({ ...getUserDataForCleverTap(UserObject), ...emptyLists });
}

interface SocialUser {
  username?: string;
  displayname?: string;
  bio?: string;
}

export function CTUserSocialProfileUpdate({ UserObject }: { UserObject: SocialUser }): void {
  const { username, displayname, bio } = UserObject;
  cleverTap.profileSet({ Username: username, DisplayName: displayname, Bio: bio });
}

export function CTLocationUpdate(latitude: number | string, longitude: number | string): void {
  // Coordinates may arrive as text: '12.97' becomes 12.97. Text that isn't a number becomes NaN
  // and is passed on as such.
  cleverTap.setLocation(Number(latitude), Number(longitude));
}

export function CTLocationNameUpdate(place: {
  locationData?: { state?: string; city?: string } | null;
}): void {
  if (!place.locationData) return;
  const { state, city } = place.locationData;
  cleverTap.profileSet({ State: state, City: city });
}

export function CTUpdateNotificationPermission(isGranted: boolean): void {
  cleverTap.profileSet({ 'MSG-push': isGranted });
}
