/*
 * Fills an empty tab on somebody's own profile with an invitation and a button. Filter and tab
 * together choose the picture and the words, and the button leads to the feed, in some cases after
 * leaving word in the store of what to create there.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { setNavigationToCreateRecooPostList } from '@/core/store/feedSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { percentOfHeight } from '@/core/tables/windowShare';
import { ProfileZeroState } from '@/feed/ProfileZeroState';

import { ZERO_STATE_DATA_FOR_FILTER_TYPE } from '../postTables';
import type { ProfileFilter, ProfileTab } from '../types';

interface Props {
  activeFilter: ProfileFilter;
  selectedPostType: ProfileTab;
}

/** Invites people to write something, where their own profile has nothing to show yet. */
export function EmptyView({ activeFilter, selectedPostType: tab }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const dispatch = useAppDispatch();
  // Looked up by filter first and tab second, so the table needs an entry for every pair of the
  // two; a missing filter would throw here.
  const { message, ctaLabel, image, tokenBannerMessage } =
    ZERO_STATE_DATA_FOR_FILTER_TYPE[activeFilter][tab];

  // The tab is put in the store before navigating, so it is already there when the feed comes up.
  // With "posted_by_user" and "question" the store receives "question"; on the comments tab, or
  // under another filter, the button just opens the feed.
  const begin = () => {
    if (activeFilter === 'posted_by_user' && tab !== 'comments') {
      dispatch(setNavigationToCreateRecooPostList(tab));
    }
    navigation.navigate('FeedTab');
  };
  return (
    <View style={styles.block}>
      <ProfileZeroState
        image={image}
        heading={message}
        tokenBannerMessage={tokenBannerMessage}
        btnText={ctaLabel.toUpperCase()}
        onPress={begin}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  /** Down to the edge of the screen, on the ground of what it holds. */
  block: {
    minHeight: percentOfHeight(52),
    paddingVertical: percentOfHeight(3),
    backgroundColor: colorPalette.white,
  },
});
