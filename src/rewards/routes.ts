import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    Tokens: undefined;
    TokenEconomy: undefined;
    /** The page that the person comes from, for analytics. */
    ReferralsScreen: { pageSource?: string } | undefined;
    GameScreen: { hasUserPlayedAlready?: boolean } | undefined;
  }
}

export const rewardScreens = {
  Tokens: lazyScreen(() => import('./tokens/TokensScreen')),
  TokenEconomy: lazyScreen(() => import('./tokens/TokenEconomyScreen')),
  ReferralsScreen: lazyScreen(() => import('./referrals/ReferralsScreen')),
  GameScreen: lazyScreen(() => import('./game/GameScreen')),
  // Its parameters stand with core's `tokens/incentives`, which opens it.
  TokensEarnedModal: lazyScreen(() => import('./TokensEarnedScreen'), 'transparent'),
} satisfies ScreenTable;
