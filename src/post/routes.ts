import type { HorizontalFeedParams } from './types';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    HorizontalFeed: HorizontalFeedParams;
  }
}
