/*
 * Shows a sheet with a search field, a list of cuisines to tick and a button that sends them.
 * Keyword, matches and ticks all live in `choice`, which the parent owns. Typing and pressing a
 * row call into it, and the list is drawn again from what it then holds. Closing the sheet
 * therefore loses nothing by itself.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';

import type { FilterOption } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { PopupButton } from '@/ui/popups/PopupButton';
import { SearchBar } from '@/ui/search/SearchBar';

import type { CuisineChoice } from './useCuisineChoice';

interface Props {
  restaurantName: string;
  /**
   * Made by `useCuisineChoice` in the parent, not here, because this component is unmounted
   * whenever the sheet closes. Ticks have to survive that for a second try at sending.
   */
  choice: CuisineChoice;
  /**
   * Takes no arguments: the parent reads the ticked cuisines from the same `choice`. The button
   * stays off while nothing is ticked, so this isn't called with an empty selection.
   */
  onClickAddCuisine: () => void;
  onClose: () => void;
}

/** Asks what a restaurant cooks. Mounted while it is open. */
export const AddCuisine = ({ restaurantName, choice, onClickAddCuisine, onClose }: Props) => (
  <BottomPopup hasList heading={strings.lblAddCuisines} subtitle={restaurantName} onClose={onClose}>
    <View style={styles.section}>
      <SearchBar
        renderSearch
        renderClear
        isFocused={false}
        value={choice.keyword}
        placeholderText={strings.lblSearchForCuisines}
        onChangeText={choice.search}
      />
      <FlatList
        data={choice.cuisines}
        // Rows also change with the ticks.
        extraData={choice.selected}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <Row
            cuisine={item}
            isSelected={choice.isSelected(item)}
            onPress={() => choice.toggle(item)}
          />
        )}
        ListEmptyComponent={<Text style={styles.none}>{strings.lblSorryCuisineNotFound}</Text>}
      />
    </View>
    <PopupButton
      next
      label={strings.lblAddCuisines.toUpperCase()}
      disabled={choice.selected.length === 0}
      onPress={onClickAddCuisine}
    />
  </BottomPopup>
);

/**
 * A row keeps no tick of its own. `isSelected` is worked out from `choice` on each draw, so a row
 * that a search hides and brings back shows the right state.
 */
interface RowProps {
  cuisine: FilterOption;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The whole row is the checkbox, named by its text. The picture only mirrors `isSelected`, which
 * screen readers get from `aria-checked`.
 */
const Row = ({ cuisine: { name }, isSelected, onPress }: RowProps) => (
  <Press
    accessibilityRole="checkbox"
    aria-checked={isSelected}
    style={styles.row}
    onPress={onPress}
  >
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <SmallPicture
      source={isSelected ? imageRegistry.mediaChecked : imageRegistry.list_unchecked}
      style={styles.box}
    />
  </Press>
);

/**
 * Rows are at least 44 high, enough for a finger. The name takes the width that is left, which
 * puts the boxes in one column at the right.
 */
const styles = StyleSheet.create({
  // It gives way to the keyboard.
  section: {
    flexShrink: 1,
    height: percentOfHeight(35),
    gap: fontRatio(6),
    marginTop: fontRatio(14),
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    minHeight: 44,
    paddingHorizontal: fontRatio(4),
  },
  name: { ...textStyles.strongBody, flex: 1 },
  box: { width: percentOfHeight(2.6), height: percentOfHeight(2.6) },
  none: { ...textStyles.body, padding: fontRatio(12), color: colorPalette.slate },
});
