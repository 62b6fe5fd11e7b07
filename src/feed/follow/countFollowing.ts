import { showSavedProfile } from '@/auth/session';
import { viewer } from '@/core/session/viewer';

/** One more or less among those whom the person follows, as their own profile tells it. */
export function countFollowing(change: 1 | -1): void {
  const user = viewer();
  const count = user?.profile?.total_following;
  if (!user || count === undefined) return;
  const profile = { ...user.profile, total_following: Math.max(0, Number(count) + change) };
  showSavedProfile({ ...user, profile });
}
