import { useEffect, useEffectEvent, useState } from 'react';

import { useIsFollowed } from '@/core/marks/marks';
import { useLatestOnly } from '@/core/paging/latestOnly';
import { useIsViewer } from '@/core/session/viewer';
import { useAppSelector } from '@/core/store/hooks';
import type { Id } from '@/core/store/types';
import { useDebounce } from '@/core/util/debounce';

import { fetchProfile } from '../api';
import { fetchOwnProfile } from '../fetchOwnProfile';
import { onRestaurantSaved } from '../onRestaurantSaved';
import type { Profile } from '../types';

/** What is counted on a profile may need a moment to follow. */
const COUNTED_AFTER_MS = 1000;

/** With a follower more or less since the profile was asked for. */
function useCountedFollowers(other: Profile | undefined): Profile | undefined {
  const isFollowed = useIsFollowed(other?.id ?? '');
  const { total_follows: followers = 0 } = other?.profile ?? {};
  if (!other || isFollowed === Boolean(other.is_following)) return other;
  const total_follows = Math.max(0, followers + (isFollowed ? 1 : -1));
  return { ...other, profile: { ...other.profile, total_follows } };
}

/** Somebody's profile, and how to ask for it again. `onProfile` hears of each answer. */
export function usePublicProfile(userId: Id, onProfile: (profile: Profile) => void) {
  const [profile, setProfile] = useState<Profile>();
  const [trouble, setTrouble] = useState<'gone' | 'failed' | null>(null);
  const turns = useLatestOnly();
  const isOwn = useIsViewer(userId);
  const own = useAppSelector(({ cartReducer }) => cartReducer.userProfile);

  async function ask(): Promise<void> {
    const signal = turns.next();
    const answer = await (isOwn ? fetchOwnProfile() : fetchProfile(userId, signal));
    if (signal.aborted) return;
    if (answer && answer !== 'gone') {
      setProfile(answer);
      setTrouble(null);
      onProfile(answer);
    } else {
      setTrouble(answer ?? 'failed');
    }
  }

  const askLater = useDebounce(() => void ask(), COUNTED_AFTER_MS);
  const askSoon = useEffectEvent(askLater);
  useEffect(() => onRestaurantSaved(() => askSoon()), []);

  // A visit that was told since the profile opened may be one that both have in common.
  const visits = useAppSelector(({ homeReducer }) => homeReducer.restaurantAddedInBeenToList);
  const [known] = useState(visits);
  useEffect(() => {
    if (visits !== known && visits.length > 0) askSoon();
  }, [visits, known]);

  const counted = useCountedFollowers(profile);
  // What they have edited since stands in the store.
  return { profile: counted && isOwn ? { ...counted, ...own } : counted, trouble, ask };
}
