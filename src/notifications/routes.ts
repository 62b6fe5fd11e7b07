/*
 * Adds the notification list to the app's routes, as a screen without params whose code is
 * imported lazily.
 */
import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    NotificationScreen: undefined;
  }
}

export const notificationScreens = {
  NotificationScreen: lazyScreen(() => import('./list/NotificationScreen')),
} satisfies ScreenTable;
