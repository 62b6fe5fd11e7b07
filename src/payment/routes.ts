import type { ScreenTable } from '@/core/navigation/screens';
import { withForms } from '@/platform/forms/forms';
import { lazyScreen } from '@/ui/frame/lazyScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** Pays for the cart in the store. */
    PaymentOptions: undefined;
    /** Chooses the bank for net banking. */
    SelectBanks: undefined;
  }
}

export const paymentScreens = {
  PaymentOptions: lazyScreen(() => withForms(import('./PaymentOptionsScreen'))),
  SelectBanks: lazyScreen(() => import('./SelectBanksScreen')),
} satisfies ScreenTable;
