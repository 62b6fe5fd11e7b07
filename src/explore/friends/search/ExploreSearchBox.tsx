/*
 * Draws a search field that keeps no text of its own: each keystroke goes to `changeText` and
 * comes back as `text` with the next render. The kind of search only picks the placeholder.
 */
import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { SearchBar } from '@/ui/search/SearchBar';

import type { ProfileSearch } from './useProfileSearch';

/** The field over a list of friends or foodies. */
export const ExploreSearchBox = ({ search }: { search: ProfileSearch }) => (
  <View style={styles.place}>
    <SearchBar
      renderSearch
      renderClear
      isFocused={false}
      value={search.text}
      placeholderText={
        search.kind === 'friend' ? 'Search your friends' : 'Search your fellow foodies'
      }
      onChangeText={search.changeText}
    />
  </View>
);

const styles = StyleSheet.create({
  place: { paddingHorizontal: percentOfWidth(5), paddingBottom: fontRatio(10) },
});
