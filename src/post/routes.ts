import type { HorizontalFeedParams } from './types';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    HorizontalFeed: HorizontalFeedParams;
    /** The same pager, for a simple post and for a question. */
    PostDetails: Omit<HorizontalFeedParams, 'type'>;
    SingleFeed: Omit<HorizontalFeedParams, 'type'>;
  }
}
