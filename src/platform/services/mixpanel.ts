/*
 * Reports events and profile changes to Mixpanel from a phone. The methods share one queue, which
 * creates the client at the first call after the first screen and then runs the calls in order.
 */
import { config } from '../config';
import { outsideService } from './outsideService';
import type { Mixpanel } from './types';

const withClient = outsideService(config.MIX_PANEL_KEY, async () => {
  const { Mixpanel: Client } = await import('mixpanel-react-native');
  const client = new Client(config.MIX_PANEL_KEY, true);
  await client.init().catch(() => undefined); // It keeps events by itself until it can start.
  return client;
});

export const mixpanel: Mixpanel = {
  track: (event, properties) => void withClient((client) => client.track(event, properties)),
  identify: (userId) => void withClient((client) => client.identify(userId)),
  // Without a key or after a failure the queue answers with undefined, which becomes the null that
  // callers expect.
  getDistinctId: async () => (await withClient((client) => client.getDistinctId())) ?? null,
  people: {
    set: (properties) => void withClient((client) => client.getPeople().set(properties)),
    setOnce: (properties) => void withClient((client) => client.getPeople().setOnce(properties)),
    union: (property, values) =>
      void withClient((client) => client.getPeople().union(property, [...values])),
  },
};
