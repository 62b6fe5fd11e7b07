import type { HorizontalFeedParams } from './types';

/** `app/navigation/PostPager` is their screen: it shows the pages of lists, too. */
declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    HorizontalFeed: HorizontalFeedParams;
    /** The pager for a simple post and for a question. Nothing opens it by these names. */
    PostDetails: Omit<HorizontalFeedParams, 'type'>;
    SingleFeed: Omit<HorizontalFeedParams, 'type'>;
  }
}
