/*
 * Fetches the lists of people and turns each reply into a page for the paging hooks. Null means
 * that there is no data. The two paged requests also hand on who is followed to the shared marks,
 * so that a follow shows alike in each list; the people to begin with come without that step.
 */
import { expectMarks, type MarkedPerson } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { listOf } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { whyMissing } from '@/core/net/results';
import type { Page } from '@/core/paging/page';
import type { CountedPage } from '@/core/paging/useCountedList';
import type { Id } from '@/core/store/types';

import { readFollowListPage, readSuggestedUser, type FollowUser } from '../types';

export type FollowSide = 'followers' | 'following';

interface FollowPage extends CountedPage<FollowUser> {
  /** Whom the person who looks could follow. */
  suggested: FollowUser[];
}

/**
 * Picks the two fields that the marks need and leaves the rest of the person behind.
 */
const marksOf = (people: readonly FollowUser[]): MarkedPerson[] =>
  people.map(({ id, followed_by_user: isFollowed }) => ({ id, isFollowed }));

/** Who follows somebody, or whom they follow. */
export async function fetchFollowPage(
  userId: Id,
  side: FollowSide,
  page: number,
  signal: AbortSignal,
): Promise<FollowPage | null> {
  // Taken before the request goes out and called only once data has come; a failed request leaves
  // the marks untouched.
  const keep = expectMarks();
  const { data } = await getRequestCall(
    pathTo(apiEndpoints.USER_PROFILE, userId, side),
    { page_no: page },
    'v1/',
    { read: readFollowListPage, signal },
  );
  if (!data) return null;
  // Both the flag and the count of pages must allow a next page. With has_next_page true and 3
  // pages, page 2 has a next one and page 3 has none; without a count the flag alone decides.
  const { users, suggested_users: suggested, total_results: total, total_pages: pages } = data;
  keep({ people: marksOf(users) });
  return {
    items: users,
    total,
    hasNextPage: data.has_next_page && page < (pages ?? Infinity),
    suggested,
  };
}

/** Whom somebody could follow who has just come. */
export async function fetchPeopleToBeginWith(
  userId: Id,
  signal: AbortSignal,
): Promise<Page<FollowUser> | null> {
  const { data } = await getRequestCall(
    pathTo(apiEndpoints.USER_PROFILE, 'onboarding_followers'),
    { user_id: userId },
    'v1/',
    { read: listOf(readSuggestedUser), signal },
  );
  // An empty array is truthy, so nobody to suggest gives an empty page, and only missing data
  // gives null.
  return data && { items: data, hasNextPage: false };
}

/** Who likes a post; "gone" once there is no such post. */
export async function fetchLikers(
  slug: string,
  page: number,
  signal: AbortSignal,
): Promise<Page<FollowUser> | 'gone' | null> {
  const keep = expectMarks();
  const { data, message } = await getRequestCall(
    apiEndpoints.USER_LIKES,
    { page_no: page, entity: 'Post', entity_id: '', slug },
    'v1/',
    { read: readFollowListPage, signal },
  );
  // The message of the reply decides between "gone" and null, which callers have to tell apart.
  if (!data) return whyMissing(message);
  keep({ people: marksOf(data.users) });
  return { items: data.users, hasNextPage: data.has_next_page };
}
