import type { Id } from '@/core/store/types';
import type { ExploreFriend } from '@/explore/types';

import { personInHit, type FriendKind } from '../api';

/** What a row shows of a person, and by which numbers the backend knows them. */
export interface ShownPerson {
  /** Whom follows and pins name. */
  id: Id;
  /** Whose profile a touch opens. */
  profile: Id;
  /** Whom analytics name. */
  reported: Id | undefined;
  isMember: boolean;
  kind: FriendKind;
  title: string;
  detail: string;
  /** For the initials of who has no photo. */
  name: string;
  imageUrl: string | undefined;
  mobile: string;
  /** What they call themselves. Their name may be private: it can come from an address book. */
  displayName: string | undefined;
}

const withCode = (mobile: string): string => (mobile ? `+91 ${mobile}` : '');

interface Counts {
  total_follows: number;
  total_been_to_count: number;
}
const countsOf = ({ total_follows: followers, total_been_to_count: restaurants }: Counts) =>
  `${followers} followers . ${restaurants} restaurants`;

const handleOf = (username: string | undefined): string => (username ? `@${username}` : '');

const common = (data: ExploreFriend) => ({
  name: data.name,
  imageUrl: data.image_url,
  mobile: data.mobile,
  displayName: data.display_name,
  reported: data.user_id,
});

/** Only with a username there is a profile to tell of. */
function detailOfMember(kind: FriendKind, { profile }: ExploreFriend): string {
  if (!profile?.username) return '';
  return kind === 'friend' ? handleOf(profile.username) : countsOf(profile);
}

/** Somebody in a list of members, or of contacts who could become one. */
export function personInList(
  data: ExploreFriend,
  userType: 'morsleFriend' | 'nonMorsle' | 'foodies',
): ShownPerson {
  const isMember = userType !== 'nonMorsle';
  const kind = userType === 'foodies' ? 'foodie' : 'friend';
  const number = withCode(data.mobile);
  return {
    ...common(data),
    ...(kind === 'foodie' && { displayName: data.display_name ?? data.name }),
    id: data.id,
    profile: data.id,
    isMember,
    kind,
    title: data.name || number,
    detail: isMember ? detailOfMember(kind, data) : data.name && number,
  };
}

/** Somebody whom a search has found. */
export function personInSearch(data: ExploreFriend, kind: FriendKind): ShownPerson {
  const id = personInHit(data);
  const isMember = data.profile_configured;
  const number = withCode(data.mobile);
  const name = (isMember && data.display_name) || data.name;
  const isUnnamed = data.profile !== undefined && !data.profile.username;
  const told = kind === 'friend' ? handleOf(data.username) : countsOf(data);
  return {
    ...common(data),
    id,
    profile: data.contact_user_id ?? id,
    isMember,
    kind,
    name,
    title: name || number,
    detail: isMember ? (isUnnamed ? '' : told) : name && number,
  };
}
