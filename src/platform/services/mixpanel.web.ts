/*
 * Records Mixpanel's calls for the sandbox in a browser, and answers for the distinct id from a
 * variable that identify replaces.
 */
import { callsTo } from './recorder';
import type { Mixpanel } from './types';

const call = callsTo('Mixpanel');
let distinctId = `browser-${Math.random().toString(36).slice(2)}`;

export const mixpanel: Mixpanel = {
  track: call('track'),
  identify: (userId) => {
    distinctId = userId;
    call('identify')(userId);
  },
  getDistinctId: async () => distinctId,
  people: {
    set: call('people.set'),
    setOnce: call('people.setOnce'),
    union: call('people.union'),
  },
};
