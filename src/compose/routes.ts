import type { ScreenTable } from '@/core/navigation/screens';
import type { PostMediaItem } from '@/core/store/socialTypes';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { MediaFile } from '@/ui/media/mediaFile';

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
  }
}

export const composeScreens = {
  FullScreenMediaViewer: lazyScreen(() => import('./FullScreenMediaViewer')),
  MediaSlider: lazyScreen(() => import('./MediaSliderScreen')),
  VideoPlayer: lazyScreen(() => import('./VideoPlayerScreen')),
  AddTag: lazyScreen(() => import('./AddTagScreen')),
} satisfies ScreenTable;
