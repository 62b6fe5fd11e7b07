import type { ScreenTable } from '@/core/navigation/screens';
import type { PostMediaItem } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { MediaFile } from '@/ui/media/mediaFile';

import type { PastQuestion } from './ask/api';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** A new post begins with the `postSelectedMedia` of the store, or else with what waits for its writer. */
    CreatePost: undefined | { isEditPost: true; slug: string };
    /** The post that a liked review makes. */
    PostFromFeedback: { orderReviewId: Id; ratingId: string };
    FullScreenMediaViewer: {
      mediaFiles?: readonly MediaFile[];
      /** Where it opens. */
      initialIndex?: number;
      /** Gets what is left of the list. Without it nothing can be deleted. */
      onDelete?: (left: MediaFile[]) => void;
    };
    MediaSlider: {
      arrMediaFiles?: readonly PostMediaItem[];
      /** Where it opens. */
      currentIndex?: number;
    };
    VideoPlayer: { videoURL?: string };
    AskRecommendation:
      | {
          /** To begin with. */
          searchData?: string;
          /** What others have asked didn't help: the question goes out as it stands. */
          isConfirmed?: boolean;
        }
      | undefined;
    PastFavouritesRecco: { feeds: readonly PastQuestion[] };
    PostMediaScreen:
      | {
          /** The composer lies below: what is picked joins its files, and it comes back as it was. */
          addMore?: boolean;
        }
      | undefined;
    PostSharedScreen: { slug: string };
  }
}

export const composeScreens = {
  CreatePost: lazyScreen(() => import('./post/CreatePostScreen')),
  PostFromFeedback: lazyScreen(() => import('./post/PostFromFeedbackScreen')),
  FullScreenMediaViewer: lazyScreen(() => import('./viewers/FullScreenMediaViewer')),
  MediaSlider: lazyScreen(() => import('./viewers/MediaSliderScreen')),
  VideoPlayer: lazyScreen(() => import('./viewers/VideoPlayerScreen')),
  AskRecommendation: lazyScreen(() => import('./ask/AskRecommendationScreen')),
  PastFavouritesRecco: lazyScreen(() => import('./ask/PastFavouritesReccoScreen')),
  PostMediaScreen: lazyScreen(() => import('./picker/PostMediaScreen')),
  PostSharedScreen: lazyScreen(() => import('./published/PostSharedScreen')),
} satisfies ScreenTable;
