/*
 * Turns what happens on a profile into analytics events. The screens hand over a profile, a post,
 * a comment or the rows in view, and the functions here pick the properties and send them without
 * waiting for the result. Rows in view first pass through withRecords, which finds the record
 * behind a row and shifts its position. Like events take the entry as it was before the like.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { triggerSearchOptionClickEvent } from '@/core/analytics/postEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import { viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import { getRestaurantIdsAndRestaurantNames, namedRestaurants } from '@/core/text/mentions';
import { getPostTitle } from '@/core/text/textRuns';
import { postEventProperties } from '@/feed/events/postEventProperties';
import { postShownEventsOnItemChanged } from '@/feed/events/restaurantEvents';
import { postOf } from '@/feed/postRecords';
import type { PostHost } from '@/feed/types';
import type { ShownRow } from '@/platform/longList/types';

import type { ProfileEntry } from './api';
import { POST_FILTER_TAB_NAME } from './postTables';
import type { Profile, ProfileComment, ProfileFilter } from './types';

/**
 * The username is passed in because the callers take it from different places: one's own profile
 * gives `name`, that of others `profile.username`. The inner profile may be missing, and its
 * properties are then undefined.
 */
function reportViewed({ id, profile }: Profile, username: string | undefined): void {
  void combinedEvents('profile_viewed', {
    Profile_ID: id,
    Display_name: profile?.display_name,
    Username: username,
    Follower_count: profile?.total_follows,
    Following_count: profile?.total_following,
    Verified_type: profile?.verification_type,
  });
}

/**
 * Sends two events, first the tab with its filter and then the view of the profile.
 */
export function reportOwnProfile(own: Profile, filter: ProfileFilter): void {
  void combinedEvents('profile_tab_viewed', {
    Profile_ID: own.id,
    Profile_tab: POST_FILTER_TAB_NAME[filter],
    Post_count:
      filter === 'posted_by_user' ? own.profile?.total_questions_asked : own.profile?.total_lists,
  });
  reportViewed(own, own.name);
}

/** `found` tells that a search led to the profile, and at which position of its results it stood. */
export function reportPublicProfile(other: Profile, found?: { cardPosition?: number }): void {
  const { id, profile } = other;
  reportViewed(other, profile?.username);
  // Without a search there is just the view to report. An empty object still counts as found, with
  // an undefined position.
  if (!found) return;
  // A person was found, not a post, so the fields that describe a post stay empty.
  const searched = {
    optionType: 'Users',
    pageSource: 'Profile page',
    cardPosition: found.cardPosition,
    searchedUserId: id,
    searchedUserName: profile?.username,
    totalFollowers: profile?.total_follows,
    totalFollowings: profile?.total_following,
    media_data: [],
    user_data: { id: '', username: '' },
    post_type: '',
    body: '',
    created_date: '',
    total_likes: '',
    total_comments: '',
  } as const;
  triggerSearchOptionClickEvent(searched, viewer());
}

/**
 * Takes the state that the press leads to: true is sent as 'Follow', false as 'Unfollow'.
 */
export function reportProfileFollowed({ id, profile }: Profile, isFollowed: boolean): void {
  void combinedEvents('profile_followed', {
    Profile_ID: id,
    Display_name: profile?.display_name,
    Username: profile?.username,
    Follow_source: 'Profile screen',
    Post_ID: '',
    Comment_ID: '',
    Verified_type: profile?.verification_type,
    Status: isFollowed ? 'Follow' : 'Unfollow',
  });
}

export function reportProfileShared(): void {
  void combinedEvents('pop_up_shown', {
    Pop_up_type: 'Share drawer - popup',
    Pop_up_page: 'List details',
  });
}

/**
 * Reports have their own words for the post types: simple_post goes out as 'posts'. A type that is
 * missing here would not compile where reportPostLiked looks it up.
 */
const KINDS = { simple_post: 'posts', question: 'question', list: 'list' } as const;

/** The post as it was before. */
export function reportPostLiked(before: FeedPost): void {
  // The properties after the spread win over those of the same name from postEventProperties, so
  // their order matters. The same holds for the event below.
  void combinedEvents('post_liked', {
    ...postEventProperties(before, 'shared'),
    Post_type: KINDS[before.post_type],
    Post_source: 'Profile screen',
    Status: '',
  });
}

/** The comment as it was before. */
export function reportCommentLikedOnOwnProfile(before: ProfileComment): void {
  void combinedEvents('comment_liked', {
    ...postEventProperties(before, 'shared'),
    Post_type: 'comments',
    Post_source: 'Profile screen',
    Status: '',
    Comment_text: getPostTitle(before),
    Comment_position: 0,
    Comment_source: 'Own profile',
  });
}

export function reportCommentLikedOnProfile(before: ProfileComment): void {
  // This event is put together by hand instead of from postEventProperties. A comment that names
  // no restaurant sends '' as its Merchant_count, since 0 gives way to the empty string; three
  // restaurants send 3.
  const { ids, names } = getRestaurantIdsAndRestaurantNames(before);
  void combinedEvents('comment_liked', {
    Comment_text: getPostTitle(before),
    Post_ID: before.id,
    Post_type: 'comment',
    Merchant_count: namedRestaurants(before).length || '',
    Media_count: before.media_data?.length,
    Merchant_names: names,
    Merchant_IDs: ids,
    Profile_ID: before.user_id,
    Comment_position: 0,
    Comment_source: 'Own profile',
  });
}

/** Reports count the header and what is pinned below it as rows, too. */
const ROWS_ABOVE = 2;

/**
 * Index 0 becomes 2 and index 5 becomes 7. A row without a record drops out, but the others keep
 * the positions they had in the list.
 */
const withRecords = (rows: readonly ShownRow<ProfileEntry>[]) =>
  rows.flatMap(({ item: entry, index }) => {
    // A string is the key of a post whose record is kept elsewhere; a comment is its own record.
    const item = typeof entry === 'string' ? postOf(entry) : entry;
    return item ? [{ item, index: index + ROWS_ABOVE }] : [];
  });

/** Posts and comments have come into view. */
export function reportShownEntries(
  rows: readonly ShownRow<ProfileEntry>[],
  navigation: AppNavigation,
): void {
  postShownEventsOnItemChanged(withRecords(rows), navigation);
}

/** What somebody has stopped at: the last row in view. */
export function reportViewedEntry(
  inView: readonly ShownRow<ProfileEntry>[],
  { screenName }: PostHost,
): void {
  // Rows without a record go first, so `last` is the last row that can be reported: if the bottom
  // one has none, the one above it counts.
  const rows = withRecords(inView);
  const last = rows.at(-1);
  // Nothing in view, or nothing with a record, sends no event.
  if (!last) return;
  void combinedEvents('post_card_viewed', {
    ...postEventProperties(last.item, 'seenOnProfile'),
    Post_feed_type: screenName,
    Post_card_position: rows.at(-2)?.index,
  });
}
