/*
 * Reads the posts of the snapshot strip and shapes them for the cards and for analytics. The
 * reader checks the fields, `toSnapshots` turns each post into a snapshot with its pictures and
 * restaurants, and `prepareDefaultData` flattens one into an event. The kind of a post decides
 * where its pictures come from.
 */
import {
  listOf,
  needed,
  number,
  or,
  personName,
  record,
  text,
  type Read,
} from '@/core/net/records';
import { namedRestaurants, readMentionsData } from '@/core/text/mentions';
import { getPostTitle } from '@/core/text/textRuns';
import { FEED_TYPE } from '@/core/util/kinds';

const readRestaurant = record({ id: needed(number), name: or(text, ''), image_url: text });

type SnapshotPost = Read<typeof readPost>;
/**
 * The kind is read as plain text, so that an unknown one gets as far as `toSnapshots`, which must
 * see it to give up the whole strip.
 */
const readPost = record({
  id: needed(number),
  slug: or(text, ''),
  post_type: or(text, ''),
  body: text,
  mentions_data: readMentionsData,
  media_data: listOf(record({ media_type: text, media_url: text, thumbnail_url: text })),
  restaurant_details: listOf(readRestaurant),
  views: record({ count: number, profile_images: listOf(text) }),
  created_date_and_time: text,
  tag_names: listOf(text),
  total_likes: number,
  total_comments: number,
  user_details: record({ id: number, username: personName }),
});

export const readSnapshots = record({ snapshot_data: needed(listOf(readPost)) });

export interface Asset {
  url?: string;
  /** Of a restaurant. */
  name?: string;
}

type SnapshotKind = (typeof FEED_TYPE)[keyof typeof FEED_TYPE];

/** A post as the strip shows it. */
export interface FeedSnapshot {
  type: SnapshotKind;
  post: SnapshotPost;
  /** From 1. */
  position: number;
  assets: Asset[];
  /**
   * The answers for a question, the restaurants mentioned for the other kinds.
   */
  merchants?: { id: number; name: string }[];
}

const assetOf = ({ image_url: url, name }: { image_url?: string; name: string }): Asset => ({
  url,
  name,
});

/**
 * The cast lets `includes` take any string; the list itself holds only the known kinds.
 */
const isKnown = (type: string): type is SnapshotKind =>
  (Object.values(FEED_TYPE) as string[]).includes(type);

function toSnapshot(post: SnapshotPost, index: number): FeedSnapshot | null {
  const type = post.post_type;
  if (!isKnown(type)) return null;
  const snapshot = { type, post, position: index + 1 };
  const mentioned = namedRestaurants(post);
  if (type === FEED_TYPE.recco) {
    // Without answers in the data this stays undefined, and so does the count in analytics, while
    // the pictures become an empty list.
    const merchants = post.restaurant_details;
    return { ...snapshot, merchants, assets: (merchants ?? []).map(assetOf) };
  }
  if (type === FEED_TYPE.list) {
    return { ...snapshot, merchants: mentioned, assets: mentioned.map(assetOf) };
  }
  // An empty still is passed over like a missing one. These assets have no name, so they show no
  // caption.
  const assets = (post.media_data ?? []).map(
    ({ media_type: kind, media_url: url, thumbnail_url: still }) => ({
      url: kind === 'video' ? still || url : url,
    }),
  );
  return { ...snapshot, merchants: mentioned, assets };
}

/** The backend picks them to go together: with a kind that this version doesn't know, there are none. */
export function toSnapshots(posts: readonly SnapshotPost[]): FeedSnapshot[] {
  const snapshots = posts.map(toSnapshot).filter((snapshot) => snapshot !== null);
  // If one of three posts is unknown, 2 differs from 3 and nothing is shown.
  return snapshots.length === posts.length ? snapshots : [];
}

/** What analytics gets to know about a snapshot. */
export function prepareDefaultData(
  { type, post, position, merchants }: FeedSnapshot,
  currentUser: { id?: unknown; displayName?: string; username?: string },
) {
  // Fields the backend left out stay undefined. Restaurants 4 and 7 become "4, 7". The media count
  // is that of the post's own media, not of the pictures shown, which for a list are its
  // restaurants'.
  return {
    Post_feed_type: 'Feed Snapshot',
    Post_card_position: position,
    Profile_ID: currentUser.id,
    Display_name: currentUser.displayName,
    Username: currentUser.username,
    Post_time: post.created_date_and_time,
    Post_title: getPostTitle(post),
    Post_tags: post.tag_names?.join(', '),
    Post_ID: post.id,
    Post_type: type,
    Merchant_IDs: merchants?.map(({ id }) => id).join(', '),
    Merchant_names: merchants?.map(({ name }) => name).join(', '),
    Merchant_count: merchants?.length,
    Media_count: post.media_data?.length,
    Like_count: post.total_likes,
    Comment_count: post.total_comments,
    Creator_ID: post.user_details?.id,
    Creator_username: post.user_details?.username,
  };
}
