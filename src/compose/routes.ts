import type { ScreenTable } from '@/core/navigation/screens';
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
  }
}

export const composeScreens = {
  FullScreenMediaViewer: lazyScreen(() => import('./FullScreenMediaViewer')),
} satisfies ScreenTable;
