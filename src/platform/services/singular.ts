/*
 * Starts Singular on a phone and passes it events, revenue and the uninstall token. All of it goes
 * through one queue, which loads the package after the first screen and keeps the order of the
 * calls: whatever is called before start reaches the package before init.
 */
import type { Singular } from 'singular-react-native';

import { keys } from './keys';
import { outsideService } from './outsideService';
import type { Singular as SingularService } from './types';

/**
 * The client is the whole module, since start needs its SingularConfig beside Singular itself.
 */
const withClient = outsideService(keys.SINGULAR_KEY, () => import('singular-react-native'));

/** The package's types ask for plain JSON, which is what the callers' records are. */
type Args = Parameters<typeof Singular.eventWithArgs>[1];

export const singular: SingularService = {
  start: ({ globalProperties, onLink }) =>
    void withClient((client) => {
      const settings = new client.SingularConfig(keys.SINGULAR_KEY, keys.SINGULAR_SECRET_KEY)
        .withSingularLink(({ deeplink, passthrough }) => onLink(deeplink, passthrough))
        .withSkAdNetworkEnabled(true);
      // The properties have to be in the settings before init receives them.
      for (const [name, value] of Object.entries(globalProperties)) {
        settings.withGlobalProperty(name, value, true);
      }
      client.Singular.init(settings);
    }),
  eventWithArgs: (event, properties) =>
    void withClient((client) => client.Singular.eventWithArgs(event, properties as Args)),
  customRevenueWithArgs: (event, currency, amount, properties) =>
    void withClient((client) =>
      client.Singular.customRevenueWithArgs(event, currency, amount, properties as Args),
    ),
  setUninstallToken: (token) =>
    void withClient((client) => client.Singular.setUninstallToken(token)),
};
