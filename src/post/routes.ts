import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

import type { HorizontalFeedParams } from './types';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    HorizontalFeed: HorizontalFeedParams;
    /** The same pager, for a simple post and for a question. */
    PostDetails: Omit<HorizontalFeedParams, 'type'>;
    SingleFeed: Omit<HorizontalFeedParams, 'type'>;
    /** Answers the question with this slug. */
    CommentBank: { slug: string };
  }
}

/** The pager gets the pages of lists, too: `app/` puts it together. */
export const postScreens = {
  CommentBank: lazyScreen(() => import('./answer/CommentBankScreen')),
} satisfies ScreenTable;
