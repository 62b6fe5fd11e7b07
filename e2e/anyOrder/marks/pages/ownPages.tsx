/*
 * Runs the hooks behind a person's own lists, counts, hearts and ticks, and hands what would be
 * shown to `usePage` instead of drawing it. A page tells an empty object until it has its data, so
 * that nothing half loaded is compared with the backend. Several pages tell the same key, such as
 * `wishlist count`, and each is held to the same truth.
 */
import { useEffect } from 'react';

import { useHasBeenTo, useIsSaved } from '@/core/marks/marks';
import type { CountedList } from '@/core/paging/useCountedList';
import { viewer } from '@/core/session/viewer';
import { useAppSelector } from '@/core/store/hooks';
import type { Id } from '@/core/store/types';
import { fetchPost } from '@/feed/fetchPost';
import { usePost } from '@/feed/postRecords';
import { useCuratedList } from '@/lists/profile/useCuratedList';
import { useFreshProfile } from '@/profile/page/useFreshProfile';
import { useBeenTo } from '@/profile/places/useBeenTo';
import { useWishlist } from '@/profile/places/useWishlist';

import { usePage, type Subjects } from './page';
import { wordHeld } from './wording';

/**
 * Asked anew at each drawing, as the person may change; 0 while nobody is signed in.
 */
const me = () => ({ userId: viewer()?.id ?? 0, isSelfProfile: true });

/** What follows the last row, where there is more. */
export const MORE = '…';

/**
 * `MORE` at the end says that the rows are only a start. With 5 and 6 read of 5, 6 and 7, the page
 * tells 5, 6, …, which agrees; 5, 6 without the mark would claim to be the whole list and be a
 * fault.
 */
const tellList = (name: string, { items, total, ...list }: CountedList<{ id: Id }>) =>
  list.loading === 'first' || list.failed
    ? {}
    : {
        [name]: [...items.map(({ id }) => String(id)), ...(list.hasNextPage ? [MORE] : [])],
        [`${name} count`]: total,
      };

export function WishlistPage() {
  const list = useWishlist(me());
  usePage('wishlist', tellList('wishlist', list), { scroll: list.loadNext });
  return null;
}

export function BeenToPage() {
  const list = useBeenTo(me());
  usePage('been to', tellList('been to', list), { scroll: list.loadNext });
  return null;
}

/** One's own profile, whose counts follow what is done elsewhere. */
export function OwnPage() {
  const profile = useAppSelector(({ cartReducer }) => cartReducer.userProfile?.profile);
  useFreshProfile('posted_by_user');
  // Before there is a profile all of these are undefined, and the page tells nothing.
  const { total_following: following, wishlist, been_to, total_lists } = profile ?? {};
  usePage(
    'own',
    following === undefined
      ? {}
      : {
          following: Number(following),
          'wishlist count': wishlist?.count,
          'been to count': been_to?.count,
          'lists count': total_lists,
        },
  );
  return null;
}

export function ListsPage() {
  const { loading, failed, curatedList, count } = useCuratedList(me());
  const isThere = loading !== 'first' && !failed;
  usePage(
    'lists',
    isThere
      ? {
          lists: curatedList.map((list) => `${list.body}: ${wordHeld(list)}`).join('; '),
          'lists count': count,
        }
      : {},
  );
  return null;
}

/** Hearts and ticks beside restaurants, and a list, all of which a page has read. */
export function HeartsPage({ list: slug, question, places }: Subjects) {
  useEffect(() => {
    void fetchPost(slug);
    void fetchPost(question);
  }, [slug, question]);
  // Just the first two places, each with its own calls below, since hooks must be called in the
  // same number and order at every drawing.
  const [one, other] = places.map((id) => ({ restaurant_id: id }));
  const hearts = [useIsSaved(one!), useIsSaved(other!)];
  const ticks = [useHasBeenTo(one!), useHasBeenTo(other!)];
  const list = usePost(slug);
  // Both posts must be there. `canSave` in presses.ts looks for the `hearts` key, so no heart can
  // be pressed before.
  const isThere = usePost(question) !== undefined && list !== undefined;
  usePage(
    'hearts',
    isThere
      ? {
          'list holds': wordHeld(list),
          'list name': list.body,
          hearts: hearts.map((isOn, at) => (ticks[at] ? 'been' : isOn)).join(),
        }
      : {},
  );
  return null;
}
