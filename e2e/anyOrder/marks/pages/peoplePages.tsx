/*
 * Three places where the same person can be followed: their profile, a list of people, and the
 * search for friends. All use `useFollowButton` for that person, so a press on one has to show on
 * the others. The profile presses early and leaves the count to others, while the two lists wait
 * for the press to succeed before they call `countFollowing`, and offer no button while it is
 * being sent.
 */
import { markPinned, useIsPinned } from '@/core/marks/marks';
import { usePagedList } from '@/core/paging/usePagedList';
import { personInHit, searchProfiles } from '@/explore/friends/api';
import { togglePin } from '@/explore/friends/togglePin';
import { countFollowing } from '@/feed/follow/countFollowing';
import { useFollowButton } from '@/feed/follow/useFollowButton';
import { usePost } from '@/feed/postRecords';
import { fetchProfilePostsPage } from '@/profile/api';
import { usePublicProfile } from '@/profile/page/usePublicProfile';
import { fetchFollowPage } from '@/profile/people/api';

import { usePage, type Subjects } from './page';
import { wordPostLike } from './wording';

/** Somebody's profile, with what they wrote. */
export function AuthorPage({ author, post: slug }: Subjects) {
  const { profile } = usePublicProfile(author, () => undefined);
  const { isFollowed, press } = useFollowButton(author);
  const wanted = { userId: author, filter: 'posted_by_user', tab: 'simple_post' } as const;
  // The rows aren't used; the like is told from the post's own record.
  usePagedList({ load: (page, signal) => fetchProfilePostsPage(wanted, page, signal) });
  const post = usePost(slug);
  usePage(
    'author',
    profile
      ? {
          follows: isFollowed,
          followers: profile.profile?.total_follows,
          like: post && wordPostLike(post),
        }
      : {},
    profile && { follow: () => press({ isEarly: true }) },
  );
  return null;
}

/** A list of people, in which a follow counts once the backend has it. */
export function PeoplePage({ author, friendOfAuthor }: Subjects) {
  const { items } = usePagedList({
    load: (page, signal) => fetchFollowPage(friendOfAuthor, 'following', page, signal),
  });
  const { isFollowed, isSending, press } = useFollowButton(author);
  const isThere = items.some(({ id }) => id === author);
  const follow = async () => {
    // `isFollowed` is from the drawing in which the button was pressed, so true means that this
    // press ended the follow, and the count goes down by one.
    if (await press()) countFollowing(isFollowed ? -1 : 1);
  };
  usePage(
    'people',
    isThere ? { follows: isFollowed } : {},
    isThere && !isSending ? { follow } : {},
  );
  return null;
}

/** Where friends are found, and pinned to the map. */
export function FriendsPage({ author, authorName }: Subjects) {
  const { items } = usePagedList({
    load: (page, signal) => searchProfiles(authorName, 'foodie', page, signal),
  });
  const { isFollowed, isSending, press } = useFollowButton(author);
  const isPinned = useIsPinned(author);
  const isThere = items.some((one) => personInHit(one) === author);
  const follow = async () => {
    // A press that fails leaves both the pin and the count as they were.
    if (!(await press({ followType: 'foodie' }))) return;
    markPinned(author, true)(true);
    countFollowing(1);
  };
  // One button at a time: a stranger can be followed, somebody followed can be pinned. Nobody is
  // unfollowed from here, which is why the count above only goes up.
  const action: Record<string, () => unknown> = isFollowed
    ? { pin: () => togglePin(author) }
    : { follow };
  usePage(
    'friends',
    isThere ? { friend: isFollowed ? (isPinned ? 'pinned' : 'followed') : 'stranger' } : {},
    isThere && !isSending ? action : {},
  );
  return null;
}
