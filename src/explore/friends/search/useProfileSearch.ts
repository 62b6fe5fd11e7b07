import { useState } from 'react';

import { usePagedList } from '@/core/paging/usePagedList';
import { useSearchDebounce } from '@/core/util/debounce';
import type { ExploreFriend } from '@/explore/types';

import { searchProfiles, type FriendKind } from '../api';
import { unhurried } from '../unhurried';

const TYPING_PAUSE_MS = 300;

/** Finds friends or foodies by name once typing pauses. */
export function useProfileSearch(kind: FriendKind) {
  const [text, setText] = useState('');
  const [settled, settle] = useSearchDebounce(TYPING_PAUSE_MS);
  const query = settled?.trim() ? settled : null;
  const list = usePagedList<ExploreFriend>({
    query,
    load: unhurried((page, signal) => searchProfiles(query ?? '', kind, page, signal)),
    keyOf: ({ id }) => id,
  });
  return {
    kind,
    text,
    /** What was searched for last: typing may have gone on. */
    searched: query ?? '',
    list,
    /** The tab's own list gives way to what was found. */
    isSearching: query !== null,
    changeText(next: string) {
      setText(next);
      settle(next);
    },
  };
}

export type ProfileSearch = ReturnType<typeof useProfileSearch>;
