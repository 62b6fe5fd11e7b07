/*
 * Lists suggested people under a heading, each in the same row that PeopleList uses. The rows get
 * no onProfileClick here, only the follow handler. People are drawn all at once with a plain map,
 * without paging, and with an empty array the heading still stands there alone.
 */
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import type { FollowUser } from '../types';
import { FollowUserRow } from './FollowUserRow';

interface Props {
  people: readonly FollowUser[];
  onFollowChange: (person: FollowUser, isFollowed: boolean) => void;
}

/** Whom somebody could follow, in place of a list without people. */
export const SuggestedPeople = ({ people, onFollowChange }: Props) => (
  <View style={styles.list}>
    <Text accessibilityRole="header" style={textStyles.cardTitle}>
      {strings.lblSuggestedUser}
    </Text>
    {people.map((person) => (
      <FollowUserRow key={person.id} item={person} onFollowChange={onFollowChange} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: {
    gap: percentOfHeight(2),
    paddingHorizontal: percentOfWidth(5),
    paddingTop: percentOfHeight(1),
    paddingBottom: percentOfHeight(3),
  },
});
