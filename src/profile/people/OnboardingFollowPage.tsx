/*
 * Offers people to follow and two ways out, both of which call onLeave: SKIP at any time, and the
 * button at the foot once somebody of the list is followed. Two requests feed it side by side: the
 * people to begin with fill PeopleList, and the suggestions that come with the first page of
 * followed people stand in when that list is empty. Both lists share one follow handler.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useFollowsAny } from '@/core/marks/marks';
import { usePagedList } from '@/core/paging/usePagedList';
import type { Id } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';
import { DashBorder } from '@/ui/widgets/DashBorder';

import type { FollowUser } from '../types';
import { fetchFollowPage, fetchPeopleToBeginWith } from './api';
import { PeopleList } from './PeopleList';
import { reportFollow } from './reportFollow';
import { SuggestedPeople } from './SuggestedPeople';

const keyOf = ({ id }: FollowUser) => id;
/**
 * Made once for the module, so both lists get the same function on each render.
 */
const onFollowChange = reportFollow('Onboarding follow page');

/** People to follow for who has just come. It ends with the first of them, or is skipped. */
export function OnboardingFollowPage({ userId, onLeave }: { userId: Id; onLeave: () => void }) {
  // The page number is ignored because the reply is the whole list: fetchPeopleToBeginWith answers
  // with hasNextPage false.
  const list = usePagedList({
    query: String(userId),
    load: (_, signal) => fetchPeopleToBeginWith(userId, signal),
    keyOf,
  });
  // Only the suggestions of that reply are used; its items are dropped. A null reply is passed on
  // as null instead of becoming an empty page.
  const suggested = usePagedList({
    query: String(userId),
    load: async (_, signal) => {
      const found = await fetchFollowPage(userId, 'following', 1, signal);
      return found && { items: found.suggested, hasNextPage: false };
    },
    keyOf,
  });
  // Worked out from the marks on each render, so taking back the only follow disables the button
  // again.
  const hasFollowed = useFollowsAny(list.items.map(keyOf));

  return (
    <Page>
      <NewCommonHeader
        title={strings.msgFloowYourFriends}
        rightComponent={
          <Press hitSlop={14} onPress={onLeave}>
            <Text style={textStyles.link}>SKIP &gt;</Text>
          </Press>
        }
      />
      <DashBorder styles={styles.rule} />
      <PeopleList
        list={list}
        fetchesAhead={0.9}
        onFollowChange={onFollowChange}
        empty={<SuggestedPeople people={suggested.items} onFollowChange={onFollowChange} />}
      />
      <View style={styles.foot}>
        <PrimaryButton label={strings.lblFinishBtn} disabled={!hasFollowed} onPress={onLeave} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  rule: { marginTop: fontRatio(10) },
  foot: { alignItems: 'center', paddingVertical: percentOfHeight(2) },
});
