/*
 * Sends events, user properties and an email address for conversion measurement to Firebase
 * Analytics.
 */
import { keys } from './keys';
import { outsideService } from './outsideService';
import type { FirebaseAnalytics } from './types';

/**
 * Module and instance travel together, since each function of the module takes the instance first.
 */
const withClient = outsideService(keys.GOOGLE_SERVICES_FILE, async () => {
  const firebase = await import('@react-native-firebase/analytics');
  return { firebase, analytics: firebase.getAnalytics() };
});

/** The service refuses longer names. */
const LONGEST_NAME = 40;

export const firebaseAnalytics: FirebaseAnalytics = {
  // Names that agree in their first 40 characters become one event; a name of 45 loses its last
  // five.
  logEvent: (event, properties) =>
    withClient(({ firebase, analytics }) =>
      firebase.logEvent(analytics, event.slice(0, LONGEST_NAME), { ...properties }),
    ),
  setUserProperty: (property, value) =>
    void withClient(({ firebase, analytics }) =>
      firebase.setUserProperty(analytics, property, value),
    ),
  initiateOnDeviceConversionMeasurementWithEmailAddress: (email) =>
    void withClient(({ firebase, analytics }) =>
      firebase.initiateOnDeviceConversionMeasurementWithEmailAddress(analytics, email),
    ),
};
