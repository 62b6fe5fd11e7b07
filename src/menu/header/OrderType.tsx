/*
 * Lays out the row with the menu's attribute filters and the entrance to its search. It keeps no
 * state: labels, selection and both callbacks come from the parent, and a tap only calls back.
 * Without labels a search bar that acts as a button fills the row; with at least one, the chips
 * come first and the search shrinks to an icon that leads to the same `openSearch`.
 */
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';
import { SearchBar } from '@/ui/search/SearchBar';

import { AttributeChips } from './AttributeChips';

interface Props {
  labels: readonly string[];
  /**
   * Goes to the chips as it is, and is not read while `labels` is empty.
   */
  selectedAttr: readonly string[];
  handleAttr: (label: string) => void;
  /** "Search in …" */
  searchLabel: string;
  openSearch: () => void;
}

/** The filters of a menu and the way to its search, which has the whole row without filters. */
export const OrderType = ({ labels, selectedAttr, handleAttr, searchLabel, openSearch }: Props) => (
  <View style={styles.row}>
    {labels.length === 0 ? (
      <View style={styles.wide}>
        <SearchBar
          isButtonOnly
          renderSearch
          isFocused={false}
          placeholderText={searchLabel}
          onSearchPress={openSearch}
        />
      </View>
    ) : (
      <>
        <AttributeChips labels={labels} selectedAttr={selectedAttr} handleAttr={handleAttr} />
        <IconButton
          label={searchLabel}
          icon={imageRegistry.Search_BG}
          size={percentOfHeight(4)}
          style={styles.search}
          onPress={openSearch}
        />
      </>
    )}
  </View>
);

/**
 * `space-between` pushes chips and icon to opposite edges.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: percentOfWidth(3),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: colorPalette.white,
  },
  wide: { flex: 1 },
  search: {
    height: percentOfHeight(6.4),
  },
});
