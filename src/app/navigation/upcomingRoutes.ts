/**
 * Routes whose screens are still being built. A feature that brings one declares it, with its real
 * parameters, in its own `routes.ts` and takes it out of this list.
 */
type LooseParams = Record<string, unknown> | undefined;

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    ProfileStack: LooseParams;
  }
}

export {};
