import { Image } from 'expo-image';
import { Pressable, StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { SearchBar } from '@/ui/search/SearchBar';

import { AttributeChips } from './AttributeChips';

interface Props {
  labels: readonly string[];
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
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={searchLabel}
          hitSlop={6}
          style={styles.search}
          onPress={openSearch}
        >
          <Image source={imageRegistry.Search_BG} contentFit="contain" style={styles.picture} />
        </Pressable>
      </>
    )}
  </View>
);

const PICTURE = percentOfHeight(4);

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
    justifyContent: 'center',
    paddingLeft: percentOfWidth(3),
  },
  picture: { width: PICTURE, height: PICTURE },
});
