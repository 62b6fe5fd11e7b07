import type { ScreenTable } from '@/core/navigation/screens';
import type { PostMediaItem } from '@/core/store/socialTypes';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { MediaFile } from '@/ui/media/mediaFile';

import type { PastQuestion } from './ask/api';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    FullScreenMediaViewer: {
      mediaFiles?: MediaFile[];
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
    AddTag: {
      /** With what was still being typed as the last one. */
      savedTags?: readonly string[];
      onTagSave: (tags: readonly string[]) => void;
    };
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
  FullScreenMediaViewer: lazyScreen(() => import('./FullScreenMediaViewer')),
  MediaSlider: lazyScreen(() => import('./MediaSliderScreen')),
  VideoPlayer: lazyScreen(() => import('./VideoPlayerScreen')),
  AddTag: lazyScreen(() => import('./AddTagScreen')),
  AskRecommendation: lazyScreen(() => import('./ask/AskRecommendationScreen')),
  PastFavouritesRecco: lazyScreen(() => import('./ask/PastFavouritesReccoScreen')),
  PostMediaScreen: lazyScreen(() => import('./media/PostMediaScreen')),
  PostSharedScreen: lazyScreen(() => import('./shared/PostSharedScreen')),
} satisfies ScreenTable;
