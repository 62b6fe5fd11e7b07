import { callsTo } from './recorder';
import type { FirebaseAnalytics } from './types';

const call = callsTo('Firebase Analytics');

export const firebaseAnalytics: FirebaseAnalytics = {
  logEvent: async (event, properties) => call('logEvent')(event, properties),
  setUserProperty: call('setUserProperty'),
  // That a call was made is enough to see here: the address itself stays out of the list.
  initiateOnDeviceConversionMeasurementWithEmailAddress: () =>
    call('initiateOnDeviceConversionMeasurementWithEmailAddress')(),
};
