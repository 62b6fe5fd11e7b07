import type { ExploreFriend } from '@/explore/types';
import { memo } from '@/platform/memo';

import type { FriendKind } from '../api';
import { PersonRow } from './PersonRow';
import { personInSearch } from './shownPerson';

interface Props {
  data: ExploreFriend;
  /** What was searched for. */
  userType: FriendKind;
}

/** Somebody whom a search has found. */
export const ExploreSearchCard = memo(function ExploreSearchCard({ data, userType }: Props) {
  return <PersonRow person={personInSearch(data, userType)} />;
});
