import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    GameScreen: { hasUserPlayedAlready?: boolean } | undefined;
  }
}

export const rewardScreens = {
  GameScreen: lazyScreen(() => import('./game/GameScreen')),
  // Its parameters stand with core's `tokens/incentives`, which opens it.
  TokensEarnedModal: lazyScreen(() => import('./TokensEarnedScreen'), 'transparent'),
} satisfies ScreenTable;
