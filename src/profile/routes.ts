import type { ScreenTable } from '@/core/navigation/screens';
import type { Id } from '@/core/store/types';
import { lazyScreen } from '@/ui/frame/lazyScreen';

import type { Profile, ProfileComment, ProfileFilter, ProfileTab } from './types';

/** A list of places on somebody's profile. */
interface PlaceListParams {
  userId: Id;
  /** It is the person's own. */
  isSelfProfile?: boolean;
}

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** The gate in `app/` decides what stands there. */
    OwnProfile:
      | {
          /** The name stands above from the start. */
          isFromNotification?: boolean;
          filterTab?: ProfileFilter;
          postType?: ProfileTab;
        }
      | undefined;
    /** Open it with `openProfile` of `core/navigation`. */
    PublicProfile: {
      userData: Id;
      /** Found by a search, at this position of its results. */
      isFromFeedSearch?: boolean;
      cardPosition?: number;
    };
    /** A comment on a page of its own, as the list had it. */
    SingleComment: { commentData: ProfileComment };
    /** `profileData` is what the opener knows of the person. */
    ProfileFollowersFollowing: {
      user_id: Id;
      for_screen: 'followers' | 'following' | 'contact_list';
      profileData?: Profile;
      mode?: string;
    };
    /** Who likes the post with this slug. */
    UsersLike: { slug: string };
    BeenTo: PlaceListParams;
    Wishlist: PlaceListParams;
  }
}

export const profileScreens = {
  BeenTo: lazyScreen(() => import('./places/BeenToScreen')),
  OwnProfile: lazyScreen(() => import('./OwnProfileScreen')),
  ProfileFollowersFollowing: lazyScreen(() => import('./people/ProfileFollowersFollowingScreen')),
  PublicProfile: lazyScreen(() => import('./PublicProfileScreen')),
  SingleComment: lazyScreen(() => import('./comments/SingleCommentScreen')),
  UsersLike: lazyScreen(() => import('./people/UsersLikeScreen')),
  Wishlist: lazyScreen(() => import('./places/WishlistScreen')),
} satisfies ScreenTable;
