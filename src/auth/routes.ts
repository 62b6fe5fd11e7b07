import type { ScreenTable } from '@/core/navigation/screens';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    OnBoarding: undefined;
    Login: undefined;
    Verify: { mobile: string; isFromFeed?: boolean };
  }
}

export const authScreens = {} satisfies ScreenTable;
