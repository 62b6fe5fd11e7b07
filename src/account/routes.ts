import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    SideBar: undefined;
  }
}

export const accountScreens = {
  SideBar: lazyScreen(() => import('./SideBarScreen')),
} satisfies ScreenTable;
