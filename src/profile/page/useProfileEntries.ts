import { useState } from 'react';
import { shallowEqual } from 'react-redux';

import { usePagedList } from '@/core/paging/usePagedList';
import { useAppSelector } from '@/core/store/hooks';
import type { Id } from '@/core/store/types';

import { fetchProfilePostsPage, type ProfileEntry } from '../api';
import type { ProfileRules } from '../profileRules';
import type { ProfileFilter, ProfileTab } from '../types';

interface Options {
  userId: Id;
  filter?: ProfileFilter;
  firstTab?: ProfileTab;
  /** Another page is asked for. */
  onPage?: () => void;
}

export const keyOfEntry = (entry: ProfileEntry): string =>
  typeof entry === 'string' ? entry : `comment ${entry.id}`;

/**
 * What a profile lists on the tab that is open, page by page. Each tab is a list of its own: a page that
 * comes late for another one is dropped.
 */
export function useProfileEntries({ host }: ProfileRules, options: Options) {
  const { userId, filter = 'posted_by_user', firstTab = 'question', onPage } = options;
  const [tab, setTab] = useState(firstTab);
  const list = usePagedList<ProfileEntry>({
    query: JSON.stringify([String(userId), filter, tab]),
    keyOf: keyOfEntry,
    load(page, signal) {
      onPage?.();
      return fetchProfilePostsPage({ userId, filter, tab, id: host.profileId }, page, signal);
    },
  });
  /** Without posts that were deleted since they came. */
  const items = useAppSelector(
    ({ postReducer }) =>
      list.items.filter((entry) => typeof entry !== 'string' || postReducer[entry]),
    shallowEqual,
  );
  return { list: { ...list, items }, userId, tab, setTab };
}

export type ProfileEntryList = ReturnType<typeof useProfileEntries>;
