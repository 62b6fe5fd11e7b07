/*
 * Fetches one page of a user's visited or wished-for restaurants and turns it into the counted
 * page that a paged list takes. Both fetchers go the same way: a record reader checks the reply,
 * the status of the restaurants goes to the shared marks, and the rows are flattened into places.
 * A reply without data ends in null before the marks are touched, so a failed page can be told
 * from an empty one.
 */
import { expectMarks } from '@/core/marks/marks';
import { statusMarks } from '@/core/marks/statusMarks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import {
  flag,
  id,
  listOf,
  needed,
  number,
  or,
  record,
  text,
  type Reader,
} from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import type { CountedPage } from '@/core/paging/useCountedList';
import { activePoint } from '@/core/session/activePoint';
import type { Id } from '@/core/store/types';
import type { TrackableRestaurant } from '@/lists/types';

const readPlace = record({
  name: needed(text),
  location: text,
  /** Kilometres. */
  distance: number,
});

/** Null stands for a score that is still locked. Nothing stands for none. */
const readScore: Reader<number | null | undefined> = (sent) =>
  sent === null ? null : number(sent);

const readBeenToEntry = record({
  restaurant_id: needed(id),
  score: readScore,
  restaurant: needed(readPlace),
  /** What it is to the person who looks. */
  current_user_status: or(text, ''),
});

const readWishlistEntry = record({
  restaurant_id: needed(id),
  restaurant: needed(readPlace),
  distance: number,
  /** What it is to the owner of the list. */
  status: or(text, ''),
  current_user_status: or(text, ''),
});

/**
 * Without a total a page reads as 0 results, and without has_next_page as the last one.
 */
const whole = { total_results: or(number, 0), has_next_page: or(flag, false) };
const readBeenToPage = record({ ...whole, been_to: needed(listOf(readBeenToEntry)) });
const readWishlistPage = record({ ...whole, wishlist: needed(listOf(readWishlistEntry)) });

/** A place where somebody has been, with what they made of it. */
export interface VisitedPlace extends TrackableRestaurant {
  /** Null while it is locked. */
  score?: number | null;
}

/** Whose list it is, and whether that is the person who looks. */
export interface PlacesOf {
  userId: Id;
  /**
   * Handed in by the caller, not worked out from userId; it decides which marks the fetchers keep.
   */
  isSelfProfile: boolean;
}

const where = (page: number) => ({ page_no: page, ...activePoint() });

export async function fetchBeenTo(
  { userId, isSelfProfile }: PlacesOf,
  page: number,
  signal: AbortSignal,
): Promise<CountedPage<VisitedPlace> | null> {
  // Has to run before the await: the function it returns takes the marks once the reply is in.
  const keep = expectMarks();
  const { data } = await getRequestCall(
    pathTo(apiEndpoints.USER_PROFILE, userId, 'been_to'),
    where(page),
    'v1/',
    { read: readBeenToPage, signal },
  );
  if (!data) return null;
  // Being on one's own list is proof of the visit, so the status sent is passed over there.
  keep({
    restaurants: data.been_to.map(({ restaurant_id, current_user_status }) => ({
      restaurant_id,
      ...(isSelfProfile ? { is_been_to: true } : statusMarks(current_user_status)),
    })),
  });
  // A place goes by its restaurant's id; the reader doesn't take over the id of the entry itself.
  return {
    items: data.been_to.map(({ restaurant_id, restaurant, score }) => ({
      ...restaurant,
      id: restaurant_id,
      restaurant_id,
      score,
    })),
    total: data.total_results,
    hasNextPage: data.has_next_page,
  };
}

export async function fetchWishlist(
  { userId, isSelfProfile }: PlacesOf,
  page: number,
  signal: AbortSignal,
): Promise<CountedPage<TrackableRestaurant> | null> {
  const keep = expectMarks();
  const { data } = await getRequestCall(
    pathTo(apiEndpoints.USER_PROFILE, userId, 'wishlist'),
    where(page),
    'v1/',
    { read: readWishlistPage, signal },
  );
  if (!data) return null;
  // is_saved is spread last, so on one's own wishlist it wins over whatever the status gives.
  keep({
    restaurants: data.wishlist.map(({ restaurant_id, status, current_user_status }) => ({
      restaurant_id,
      ...statusMarks(isSelfProfile ? status : current_user_status),
      ...(isSelfProfile && { is_saved: true }),
    })),
  });
  return {
    items: data.wishlist.map(({ restaurant_id, restaurant, distance }) => ({
      ...restaurant,
      distance,
      id: restaurant_id,
      restaurant_id,
    })),
    total: data.total_results,
    hasNextPage: data.has_next_page,
  };
}
