import type { ScreenTable } from '@/core/navigation/screens';
import type { UserProfile } from '@/core/store/types';
import { lazyScreen } from '@/ui/frame/lazyScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    SideBar: undefined;
    DeleteAccount: undefined;
    DeleteAccountNotification: undefined;
    DeleteAccountPrivacy: undefined;
    DeleteAccountOther: undefined;
    CancellationPolicy: undefined;
    PrivacyPolicy: undefined;
    PaymentMethods: undefined;
    PaymentCard: undefined;
    MyProfileEdit: { profileData: UserProfile };
  }
}

export const accountScreens = {
  SideBar: lazyScreen(() => import('./SideBarScreen')),
  DeleteAccount: lazyScreen(() => import('./deletion/DeleteAccountScreen')),
  DeleteAccountNotification: lazyScreen(() => import('./deletion/DeleteAccountNotificationScreen')),
  DeleteAccountPrivacy: lazyScreen(() => import('./deletion/DeleteAccountPrivacyScreen')),
  DeleteAccountOther: lazyScreen(() => import('./deletion/DeleteAccountOtherScreen')),
  CancellationPolicy: lazyScreen(() => import('./pages/CancellationPolicyScreen')),
  PrivacyPolicy: lazyScreen(() => import('./pages/PrivacyPolicyScreen')),
  PaymentMethods: lazyScreen(() => import('./payment/PaymentMethodsScreen')),
  PaymentCard: lazyScreen(() => import('./payment/PaymentCardScreen')),
  MyProfileEdit: lazyScreen(() => import('./profile/MyProfileEditScreen')),
} satisfies ScreenTable;
