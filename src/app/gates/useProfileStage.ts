import { useState } from 'react';

import { useAppSelector } from '@/core/store/hooks';

/**
 * How far the person's own profile is. "unknown": who is signed in has perhaps a complete one.
 * "awaited": that will be known in a moment, and a form would go away under their fingers.
 */
export type ProfileStage = 'guest' | 'awaited' | 'unknown' | 'unfinished' | 'complete';

export function useProfileStage(): ProfileStage {
  const stage = useAppSelector(({ cartReducer }) => {
    const { userProfile, isProfileAwaited } = cartReducer;
    if (userProfile?.profile_completed === true) return 'complete';
    if (userProfile?.profile_completed === false) return 'unfinished';
    if (isProfileAwaited) return 'awaited';
    return userProfile ? 'unknown' : 'guest';
  });
  // A session that ends takes away no form that is being filled in: saving it asks to sign in again.
  const [shown, setShown] = useState(stage);
  const isKept = shown === 'unfinished' && (stage === 'guest' || stage === 'awaited');
  const next = isKept ? shown : stage;
  if (next !== shown) setShown(next);
  return next;
}
