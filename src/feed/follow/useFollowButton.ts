import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { mayTakePart } from '@/auth/socialGate';
import { useIsFollowed } from '@/core/marks/marks';
import type { AppNavigation } from '@/core/navigation/screens';
import type { Id } from '@/core/store/types';

import { toggleFollow, type ToggleOptions } from './toggleFollow';

/** What every button to follow a person does. How it looks, and what it reports, is up to the button. */
export function useFollowButton(person: Id) {
  const navigation = useNavigation<AppNavigation>();
  const isFollowed = useIsFollowed(person);
  // Rows of a list are used again for other people.
  const [asked, setAsked] = useState<Id>();
  const isSending = asked === person;

  return {
    isFollowed,
    isSending,
    /** Tells whether the backend has done what was asked for. */
    async press(options: ToggleOptions = {}): Promise<boolean> {
      // Only what has changed at once can be changed back at once.
      if ((isSending && !options.isEarly) || !mayTakePart(navigation)) return false;
      setAsked(person);
      const isDone = await toggleFollow(person, options);
      setAsked((now) => (now === person ? undefined : now));
      return isDone;
    },
  };
}
