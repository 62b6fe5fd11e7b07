/**
 * Every route of the app with its parameters. Each feature adds its own in its `routes.ts`:
 *
 *     declare module '@/core/navigation/routeParams' {
 *       interface RouteParams { Verify: { mobile: string } }
 *     }
 *
 * so that `navigation.navigate('Verify', …)` is checked wherever it is written, and no feature
 * has to import another one to open its screens.
 */
export interface RouteParams {}

export type RouteName = keyof RouteParams;

/** `RouteParams` as the navigation library accepts it. */
export type RouteParamList = { [Name in RouteName]: RouteParams[Name] };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
