import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

// Its parameters stand with core's `tokens/incentives`, which opens it.
export const rewardScreens = {
  TokensEarnedModal: lazyScreen(() => import('./TokensEarnedScreen'), 'transparent'),
} satisfies ScreenTable;
