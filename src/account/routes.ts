/*
 * Registers the account screens and the parameters of their routes. A new screen needs an entry in
 * both places under the same name: the interface types the navigation to it, the table supplies
 * the component.
 */
import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

/**
 * Merges into the interface of the other module; undefined marks a route that takes no parameters.
 */
declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    SideBar: undefined;
    DeleteAccount: undefined;
    DeleteAccountNotification: undefined;
    DeleteAccountPrivacy: undefined;
    DeleteAccountOther: undefined;
  }
}

/**
 * The satisfies check holds the table to ScreenTable and still keeps its exact keys in the type.
 */
export const accountScreens = {
  SideBar: lazyScreen(() => import('./SideBarScreen')),
  DeleteAccount: lazyScreen(() => import('./deletion/DeleteAccountScreen')),
  DeleteAccountNotification: lazyScreen(() => import('./deletion/DeleteAccountNotificationScreen')),
  DeleteAccountPrivacy: lazyScreen(() => import('./deletion/DeleteAccountPrivacyScreen')),
  DeleteAccountOther: lazyScreen(() => import('./deletion/DeleteAccountOtherScreen')),
} satisfies ScreenTable;
