import { createNavigationContainerRef } from '@react-navigation/native';

import type { RouteName, RouteParams } from './routeParams';

/** The root navigation, for code outside screens. Imports nothing of the app. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** A route with its parameters. */
export type Destination = {
  [Name in RouteName]: undefined extends RouteParams[Name]
    ? [name: Name, params?: RouteParams[Name]]
    : [name: Name, params: RouteParams[Name]];
}[RouteName];

/** Opens a route. Before the navigation is ready the call has no effect. */
export function navigate(...destination: Destination): void {
  if (!navigationRef.isReady()) return;
  const [name, params] = destination as [string, object | undefined];
  navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params } });
}
