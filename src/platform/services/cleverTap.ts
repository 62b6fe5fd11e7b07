/*
 * Hands events, profiles, location and push matters to the CleverTap package, which `withClient`
 * loads by a dynamic import. Nearly everything here returns nothing, so callers can't tell whether
 * a call went through; only the id is waited for.
 */
import { silently } from '../silently';
import { keys } from './keys';
import { outsideService } from './outsideService';
import type { CleverTap } from './types';

const withClient = outsideService(
  keys.CLEVERTAP_ACCOUNT_ID,
  async () => (await import('clevertap-react-native')).default,
);

/** The package writes its own form of dates into what it is given, which still belongs to the caller. */
const copy = <Value extends object>(value: Value): Value => ({ ...value });

export const cleverTap: CleverTap = {
  recordEvent: (event, properties) =>
    void withClient((client) => client.recordEvent(event, copy(properties))),
  // `copy` is shallow, so each item is copied by itself. Copying the list alone would leave the
  // caller's own items in the package's hands.
  recordChargedEvent: (details, items) =>
    void withClient((client) => client.recordChargedEvent(copy(details), items.map(copy))),
  onUserLogin: (profile) => void withClient((client) => client.onUserLogin(copy(profile))),
  profileSet: (properties) => void withClient((client) => client.profileSet(copy(properties))),
  profileAddMultiValueForKey: (value, property) =>
    void withClient((client) => client.profileAddMultiValueForKey(value, property)),
  // The spread gives the package an array of its own, apart from the caller's.
  profileAddMultiValuesForKey: (values, property) =>
    void withClient((client) => client.profileAddMultiValuesForKey([...values], property)),
  setLocation: (latitude, longitude) =>
    void withClient((client) => client.setLocation(latitude, longitude)),
  // Turns the package's callback into a promise. The error is passed over: an empty or missing id
  // becomes null, and so does an undefined result of `withClient`.
  getCleverTapID: async () =>
    (await withClient(
      (client) =>
        new Promise<string | null>((resolve) =>
          client.getCleverTapID((_error: object, id: string) => resolve(id || null)),
        ),
    )) ?? null,
  // Whoever has the token can send the device messages.
  setFCMPushToken: (token) =>
    void withClient((client) => silently(() => client.setFCMPushToken(token))),
  createNotificationChannel: (...channel) =>
    void withClient((client) => client.createNotificationChannel(...channel)),
  onPushClicked: (listener) =>
    void withClient((client) =>
      client.addListener(client.CleverTapPushNotificationClicked, listener),
    ),
  onDisplayUnits: (listener) =>
    void withClient((client) => client.addListener(client.CleverTapDisplayUnitsLoaded, listener)),
};
