import {
  id,
  listOf,
  needed,
  number,
  or,
  personName,
  record,
  text,
  type Read,
} from '@/core/net/records';
import { readFeedPost } from '@/core/store/socialTypes';
import { readCuratedList, readCuratedRestaurant } from '@/feed/curatedCard';

/** Versions such as "2.3.1"; empty when the backend names none. */
export type LatestBuild = Read<typeof readLatestBuild>;
export const readLatestBuild = record({
  minimum_supported_version: or(text, ''),
  current_version: or(text, ''),
});

/** What the hub shows of the community around a place. */
export type LandingContents = Read<typeof readLandingContents>;
export const readLandingContents = record({
  curated_lists: or(listOf(readCuratedList), []),
  curated_restaurants: or(listOf(readCuratedRestaurant), []),
  latest_buzz: or(listOf(readFeedPost), []),
});

export type JoinedFriend = Read<typeof readJoinedFriend>;
const readJoinedFriend = record({
  user_id: needed(id),
  name: or(personName, ''),
  image_url: text,
});

/** Who has joined through the person since they were last told, and what that has earned. */
export type JoinedFriends = Read<typeof readJoinedFriends>;
export const readJoinedFriends = record({
  message: or(text, ''),
  total_tokens: or(number, 0),
  friends: or(listOf(readJoinedFriend), []),
});
