import { useEffect, useEffectEvent, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { useLatestOnly } from '@/core/paging/latestOnly';

import { fetchUsernameSuggestions } from '../api';

const PAUSE_MS = 500;

/**
 * Usernames made from the name that is being typed, fetched whenever typing rests. They stay when
 * the name gets too short for new ones.
 */
export function useUsernameSuggestions(displayName = ''): string[] {
  const turns = useLatestOnly();
  const [suggestions, setSuggestions] = useState<string[]>([]);

  const fetchFor = useEffectEvent(async (name: string) => {
    const signal = turns.next();
    const usernames = await fetchUsernameSuggestions(name, signal);
    if (signal.aborted || !usernames) return;
    setSuggestions(usernames);
    void combinedEvents('suggested_username_shown', { usernames });
  });

  useEffect(() => {
    if (displayName.length < 3 || !displayName.trim()) return;
    const timer = setTimeout(() => void fetchFor(displayName), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [displayName]);

  return suggestions;
}
