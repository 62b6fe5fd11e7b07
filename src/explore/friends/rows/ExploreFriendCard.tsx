import type { ExploreFriend } from '@/explore/types';
import { memo } from '@/platform/memo';

import { PersonRow } from './PersonRow';
import { personInList } from './shownPerson';

interface Props {
  data: ExploreFriend;
  /** A contact who is a member, one who isn't, or a popular member. */
  userType: 'morsleFriend' | 'nonMorsle' | 'foodies';
}

/** Somebody in the lists of friends and foodies. */
export const ExploreFriendCard = memo(function ExploreFriendCard({ data, userType }: Props) {
  return <PersonRow person={personInList(data, userType)} />;
});
