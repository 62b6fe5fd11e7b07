/*
 * Shows the followers of a person and those they follow as two tabs over one list of people. Both
 * lists are set up from the start, whichever side is open, since each tab shows its own total. The
 * pages of the following side also bring suggestions, which are kept here and shown when that side
 * is empty. Follower lists that are empty offer the share card, but only to their owner.
 */
import { useState } from 'react';

import { useCountedList, type CountedList } from '@/core/paging/useCountedList';
import { useIsViewer } from '@/core/session/viewer';
import type { Id, SocialProfile } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { ScreenContainer } from '@/ui/frame/ScreenContainer';
import { Tabs } from '@/ui/widgets/Tabs';

import type { FollowUser } from '../types';
import { fetchFollowPage, type FollowSide } from './api';
import { PeopleList } from './PeopleList';
import { reportFollow } from './reportFollow';
import { ShareProfileCard } from './ShareProfileCard';
import { SuggestedPeople } from './SuggestedPeople';

interface Props {
  userId: Id;
  firstSide: FollowSide;
  /** What the opener knows of the person. */
  profile?: Pick<SocialProfile, 'profile'>;
}

const keyOf = ({ id }: FollowUser) => id;
/**
 * Made once for the module, so the rows get the same function on each render and their `memo`
 * isn't defeated by it.
 */
const onFollowChange = reportFollow('Follower list');

/** Until the list itself tells how many there are, the profile does. */
const counted = (word: string, list: CountedList<FollowUser>, known = 0): string => {
  // With 1200 known from the profile, the tab says "1,200 followers" during the first load, and
  // also after a failure that left no items. If a later page fails, the items are there and the
  // list's own total stays.
  const isUntold = list.loading === 'first' || (list.failed && list.items.length === 0);
  return `${(isUntold ? known : list.total).toLocaleString('en-IN')} ${word.toLowerCase()}`;
};

/** Who follows somebody, and whom they follow. */
export function FollowLists({ userId, firstSide, profile }: Props) {
  const [side, setSide] = useState(firstSide);
  const [suggested, setSuggested] = useState<FollowUser[]>([]);
  const isOwn = useIsViewer(userId);
  const followers = useCountedList({
    query: String(userId),
    load: (page, signal) => fetchFollowPage(userId, 'followers', page, signal),
    keyOf,
  });
  const following = useCountedList({
    query: String(userId),
    load: async (page, signal) => {
      const found = await fetchFollowPage(userId, 'following', page, signal);
      // An aborted request may still answer, and must not put its suggestions over newer ones. A
      // failed page leaves the earlier ones standing.
      if (found && !signal.aborted) setSuggested(found.suggested);
      return found;
    },
    keyOf,
  });

  return (
    <ScreenContainer withHeaderShadow withPadding={false} title={profile?.profile?.display_name}>
      <Tabs
        tabs={[
          {
            tab: 'followers',
            label: counted(strings.lblFollowers, followers, profile?.profile?.total_follows),
          },
          {
            tab: 'following',
            label: counted(strings.lblFollowing, following, profile?.profile?.total_following),
          },
        ]}
        selected={side}
        onSelect={setSide}
      />
      <PeopleList
        // Each begins at its top.
        key={side}
        list={side === 'followers' ? followers : following}
        fetchesAhead={0.9}
        onFollowChange={onFollowChange}
        empty={
          side === 'following' ? (
            <SuggestedPeople people={suggested} onFollowChange={onFollowChange} />
          ) : (
            <>{isOwn && <ShareProfileCard profile={profile} />}</>
          )
        }
      />
    </ScreenContainer>
  );
}
