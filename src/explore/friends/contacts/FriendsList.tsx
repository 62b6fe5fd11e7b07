/*
 * Puts two paged lists into one long list: contacts who are members come first, then a toggle,
 * then contacts who could be invited. friendRows joins both into rows and renderRow picks a
 * component by the row's kind. The two parts load separately: the invitable ones at the end of the
 * list, the members when the toggle comes into view. All data and the expanded state come from the
 * caller's hook.
 */
import { Image } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useEndReached } from '@/core/paging/useEndReached';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { LongList } from '@/platform/longList/LongList';
import type { LongListControls } from '@/platform/longList/types';
import { Press } from '@/ui/buttons/Press';
import { ListFoot } from '@/ui/loader/ListFoot';

import { PinAllHeading } from '../PinAllHeading';
import { ExploreFriendCard } from '../rows/ExploreFriendCard';
import { ExploreSearchSkelton } from '../search/ExploreSearchSkelton';
import { ActionCard } from './ActionCard';
import { FIRST_MEMBERS, friendRows, keyOfRow, type FriendListRow } from './friendRows';
import type { useFriendsData } from './useFriendsData';

/** Contacts who are members, and below them those who could be invited. */
export function FriendsList({ data }: { data: ReturnType<typeof useFriendsData> }) {
  const { members, invitable, totalMorsleUsers, showFullUsers, setShowFullUsers } = data;
  const list = useRef<LongListControls>(null);
  // Watches the invitable contacts only, as they are the ones at the list's real end.
  const onEndReached = useEndReached(invitable);

  const toggle = () => {
    setShowFullUsers(!showFullUsers);
    // Expanding or collapsing changes how many rows lie above the toggle, so the old scroll
    // position would point at other people. The ref is null until the list has mounted, hence the
    // optional call.
    list.current?.scrollToTop();
  };

  const renderRow = (row: FriendListRow) => {
    // Rows with a friend are told apart first, whichever list they come from; their kind goes on
    // to the card. After the heading only the toggle is left.
    if ('friend' in row) return <ExploreFriendCard data={row.friend} userType={row.kind} />;
    if (row.kind === 'invite heading') return <InviteHeading />;
    // The members' own foot sits here because their end is in the middle of the list. It shows
    // only while expanded, and only for a page that is loading or has failed, so it takes no room
    // otherwise.
    return (
      <>
        {showFullUsers && (members.loading === 'next' || members.failed) && (
          <ListFoot list={members} skeleton={<ExploreSearchSkelton />} empty={<></>} />
        )}
        <Toggle
          isExpanded={showFullUsers}
          more={totalMorsleUsers - FIRST_MEMBERS}
          onPress={toggle}
        />
      </>
    );
  };

  // Passing the kind as item type lets the list reuse a row's views for rows of the same kind. The
  // pin heading needs at least one loaded member, and the share card is what the foot shows when
  // nobody can be invited.
  return (
    <LongList
      ref={list}
      data={friendRows(members.items, showFullUsers, invitable.items)}
      keyExtractor={keyOfRow}
      getItemType={({ kind }) => kind}
      renderItem={({ item }) => renderRow(item)}
      above={
        members.items.length > 0 && (
          <PinAllHeading title="Your friends on Morsle" onPinAll={data.onPinAll} />
        )
      }
      below={
        <ListFoot
          list={invitable}
          firstSkeletons={3}
          skeleton={<ExploreSearchSkelton />}
          empty={
            <View style={styles.share}>
              <ActionCard
                icon={imageRegistry.contactIcon}
                text="Share contacts to find your friends on Morsle"
                label="Share >"
                onPress={() => void data.onShareClick()}
              />
            </View>
          }
        />
      }
      // The end of the members lies in the middle of the list.
      onShown={(_, inView) => {
        // The toggle follows the last loaded member, so seeing it means that the members are
        // running out. Collapsed, it is in view without anybody asking for more, so nothing is
        // fetched then.
        if (showFullUsers && inView.some(({ item }) => item.kind === 'toggle')) {
          void members.loadAhead();
        }
      }}
      onEndReached={onEndReached}
    />
  );
}

/**
 * Separates the contacts to invite from the members above; it is a row of the list and scrolls
 * along.
 */
const InviteHeading = () => (
  <View style={styles.heading}>
    <Text accessibilityRole="header" style={textStyles.cardTitle}>
      Send an invite to join Morsle
    </Text>
    <Text style={textStyles.detail}>Send via whatsapp or sms to invite your friend</Text>
  </View>
);

/**
 * The count comes from the total the server reports, not from the rows loaded so far: if the total
 * is 12 and FIRST_MEMBERS were 3, it reads "See all friends (9)". Once expanded the number isn't
 * shown.
 */
interface ToggleProps {
  isExpanded: boolean;
  /** How many members don't show. */
  more: number;
  onPress: () => void;
}

/**
 * Keeps no state; aria-expanded tells screen readers what the arrow shows to the eye.
 */
const Toggle = ({ isExpanded, more, onPress }: ToggleProps) => (
  <Press aria-expanded={isExpanded} onPress={onPress} style={styles.toggle}>
    <Text style={textStyles.strongBody}>
      {isExpanded ? 'See less friends' : `See all friends (${more})`}
    </Text>
    <Image
      source={isExpanded ? imageRegistry.upArrowBlack : imageRegistry.downArrowBlack}
      contentFit="contain"
      style={styles.arrow}
    />
  </Press>
);

/**
 * The toggle has only a line of text and a small arrow, so minHeight gives it a touch area of at
 * least 44.
 */
const styles = StyleSheet.create({
  heading: {
    gap: fontRatio(2),
    paddingTop: fontRatio(18),
    paddingBottom: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
  },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fontRatio(6),
    minHeight: 44,
  },
  arrow: { width: fontRatio(12), height: fontRatio(12) },
  share: { paddingVertical: fontRatio(18) },
});
