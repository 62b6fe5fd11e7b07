import { useEffect, useEffectEvent } from 'react';

import type { FeedPost } from '@/core/store/socialTypes';
import { EVENT_KEYS } from '@/core/tables/enums';
import { eventBus } from '@/core/util/eventBus';

import { postOf } from './postRecords';

/** Tells of each post, question and list that the person who uses the app has made, once it is there. */
export function useNewPosts(onNewPost: (post: FeedPost) => void): void {
  const tell = useEffectEvent((slug: string) => {
    const post = postOf(slug);
    if (post) onNewPost(post);
  });
  useEffect(() => eventBus.on(EVENT_KEYS.POST_CREATED, (slug) => tell(slug)), []);
}

/** A list with the new entry in front, which it may know already. */
export const startingWith = <Entry>(first: Entry, entries: readonly Entry[]): Entry[] => [
  first,
  ...entries.filter((entry) => entry !== first),
];
