import type { ScreenTable } from '@/core/navigation/screens';
import type { UserProfile } from '@/core/store/types';
import { lazyScreen } from '@/ui/frame/lazyScreen';

/** Pages that are there but that nothing opens. One that gets a way in moves to its feature. */
declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    AddTag: {
      /** With what was still being typed as the last one. */
      savedTags?: readonly string[];
      onTagSave: (tags: readonly string[]) => void;
    };
    CancellationPolicy: undefined;
    /** Answers the question with this slug. */
    CommentBank: { slug: string };
    EditListDetails: undefined;
    FilterFeedScreen: undefined;
    MyProfileEdit: { profileData: UserProfile };
    PaymentCard: undefined;
    PaymentMethods: undefined;
    PrivacyPolicy: undefined;
  }
}

export const unopenedScreens = {
  AddTag: lazyScreen(() => import('./AddTagScreen')),
  CancellationPolicy: lazyScreen(() => import('./policies/CancellationPolicyScreen')),
  CommentBank: lazyScreen(() => import('./answer/CommentBankScreen')),
  EditListDetails: lazyScreen(() => import('./EditListDetailsScreen')),
  FilterFeedScreen: lazyScreen(() => import('./FilterFeedScreen')),
  MyProfileEdit: lazyScreen(() => import('./MyProfileEditScreen')),
  PaymentCard: lazyScreen(() => import('./payment/PaymentCardScreen')),
  PaymentMethods: lazyScreen(() => import('./payment/PaymentMethodsScreen')),
  PrivacyPolicy: lazyScreen(() => import('./policies/PrivacyPolicyScreen')),
} satisfies ScreenTable;
