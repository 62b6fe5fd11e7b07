/*
 * Records Singular's calls for the sandbox in a browser, where onLink is never called.
 */
import { callsTo } from './recorder';
import type { Singular } from './types';

const call = callsTo('Singular');

export const singular: Singular = {
  start: ({ globalProperties }) => call('init')({ globalProperties }),
  eventWithArgs: call('eventWithArgs'),
  customRevenueWithArgs: call('customRevenueWithArgs'),
  setUninstallToken: call('setUninstallToken'),
};
