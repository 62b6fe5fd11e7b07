import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

/** One more or less among those whom the person follows, as their own profile tells it. */
export function countFollowing(change: 1 | -1): void {
  const user = store.getState().cartReducer.userProfile;
  const count = user?.profile?.total_following;
  if (!user || count === undefined) return;
  const profile = { ...user.profile, total_following: Math.max(0, Number(count) + change) };
  store.dispatch(setUserProfile({ ...user, profile }));
}
