import { expectMarks } from '@/core/marks/marks';
import { apiEndpoints } from '@/core/net/endpoints';
import { flag, listOf, number, or, record } from '@/core/net/records';
import { getRequestCall, requestCall } from '@/core/net/requests';
import type { Id } from '@/core/store/types';

import { readExploreFriend, type ExploreFriend } from '../types';
import type { ContactEntry } from './contacts/getUniqueContacts';

const people = or(listOf(readExploreFriend), []);
const more = or(flag, false);
const readFoodies = record({ foodies: people, has_next_page: more });
const readHits = record({ profiles: people, has_next_page: more });
const readMorsleUsers = record({
  /** Whether the person has ever shared their contacts. */
  shared_contact: or(flag, false),
  morsle_users: people,
  total_results: or(number, 0),
  has_next_page: more,
});
const readNonMorsleUsers = record({ non_morsle_users: people, has_next_page: more });

/** Whom follows and pins name: hits have another number for that than rows of lists. */
export const personInHit = ({ id, user_id: person = id }: ExploreFriend): Id => person;

const marksOf = (
  friends: readonly ExploreFriend[],
  personOf = ({ id }: ExploreFriend): Id => id,
) => ({
  people: friends.map((friend) => ({
    id: personOf(friend),
    isFollowed: friend.is_following ?? friend.followed_by_user,
    isPinned: friend.is_pin,
  })),
});

/** Popular members. */
export async function fetchFoodies(page: number, signal: AbortSignal) {
  const keep = expectMarks();
  const { data } = await getRequestCall(apiEndpoints.EXPLORE_FOODIES, { page_no: page }, 'v1/', {
    read: readFoodies,
    signal,
  });
  if (data) keep(marksOf(data.foodies));
  return data && { items: data.foodies, hasNextPage: data.has_next_page };
}

/** Contacts who are members. */
export async function fetchMorsleUsers(page: number, signal: AbortSignal) {
  const keep = expectMarks();
  const { data } = await getRequestCall(
    apiEndpoints.EXPLORE_MORSLE_USERS,
    { page_no: page },
    'v1/',
    { read: readMorsleUsers, signal },
  );
  if (data) keep(marksOf(data.morsle_users));
  return data;
}

/** Contacts who could be invited. */
export async function fetchNonMorsleUsers(page: number, signal: AbortSignal) {
  const { data } = await getRequestCall(
    apiEndpoints.EXPLORE_NON_MORSLE_USERS,
    { page_no: page },
    'v1/',
    { read: readNonMorsleUsers, signal },
  );
  return data && { items: data.non_morsle_users, hasNextPage: data.has_next_page };
}

export async function searchProfiles(
  query: string,
  type: FriendKind,
  page: number,
  signal: AbortSignal,
) {
  const keep = expectMarks();
  const { data } = await getRequestCall(
    apiEndpoints.EXPLORE_SEARCH,
    { search_query: query, search_type: type, page_no: page },
    'v1/',
    { read: readHits, signal },
  );
  if (data) keep(marksOf(data.profiles, personInHit));
  return data && { items: data.profiles, hasNextPage: data.has_next_page };
}

/** What a person is to somebody: one of their contacts, or a member whom many follow. */
export type FriendKind = 'friend' | 'foodie';

/** Pins all there are of a kind, also those on pages yet to come. */
export const pinAll = (type: FriendKind) =>
  requestCall(apiEndpoints.PIN_ALL_FRIEND, { follow_type: type });

export const sendContacts = async (contacts: readonly ContactEntry[]): Promise<boolean> =>
  (await requestCall(apiEndpoints.SHARE_BULK_CONTACTS, { contacts })).status;
