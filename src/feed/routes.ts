import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** `latestBuzz` is the slug of a post to begin with; its record must be kept already. */
    Feed: { latestBuzz?: string } | undefined;
    /** A text to search for, or the name of a tag. */
    FeedSearch: { searchQuery?: string; tagData?: string } | undefined;
  }
}

export const feedScreens = {
  Feed: lazyScreen(() => import('./FeedScreen')),
  FeedSearch: lazyScreen(() => import('./search/FeedSearchScreen')),
} satisfies ScreenTable;
