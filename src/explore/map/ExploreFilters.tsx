/*
 * Draws a strip of chips and the modal for the sort order. Selection and order belong to the
 * caller: a press works out the next value and hands it up, and the chips change once it comes
 * back through the props. The only state kept here is whether the modal is open. Sort and Filter
 * open something and go through `choose` first, while a restaurant type takes effect at once.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View, type ImageRequireSource } from 'react-native';

import type { FilterGroup } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import type { SortOption } from '@/listings/filters/filterTypes';
import { LazyFilterModal } from '@/listings/filters/LazyFilterModal';
import { Press } from '@/ui/buttons/Press';
import type { PressProps } from '@/ui/buttons/pressProps';
import { ringAroundFace } from '@/ui/buttons/ringAroundFace';
import { SolidShadowWrapper } from '@/ui/buttons/SolidShadowWrapper';
import { SmallPicture } from '@/ui/images/SmallPicture';

import {
  restaurantTypeOf,
  selectedIds,
  withRestaurantType,
  type ExploreFilterSelection,
} from './exploreSelection';
import { liftedOffMap } from './liftedOffMap';

interface Props {
  filtersList: readonly FilterGroup[];
  sortsList: readonly SortOption[];
  sortValue: string | undefined;
  selectedFilters: ExploreFilterSelection;
  updateFilters: (selection: ExploreFilterSelection) => void;
  updateSort: (id: string) => void;
  /** Runs `open` once there is something to choose from. */
  choose: (open: () => void) => Promise<void>;
  /** Opens the screen with all filters. */
  showPopUp: () => void;
  /** The chips float over a map, which has no order. */
  mapActive: boolean;
}

/** The chips above friends' restaurants: their order, all filters, and what kind of restaurants. */
export function ExploreFilters({
  filtersList,
  sortsList,
  sortValue,
  selectedFilters,
  updateFilters,
  updateSort,
  choose,
  showPopUp,
  mapActive,
}: Props) {
  const [isSortShown, setSortShown] = useState(false);
  // Until the filters hold a group with this id there are no types, and the strip shows just its
  // fixed chips.
  const types = filtersList.find(({ id }) => id === 'restaurant_type')?.options ?? [];
  // Compared below with `String(id)`, because a numeric id would never strictly equal a string.
  const type = restaurantTypeOf(selectedFilters);

  // The count on the Filter chip is of selected ids, not of groups. From the modal only the first
  // chosen entry is used, and an empty choice leaves the order as it is. `onRequestClose` is the
  // state setter itself, so the value that the modal passes decides whether it stays open.
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.row}
      >
        {!mapActive && (
          <Chip
            label="Sort"
            icon={imageRegistry.imgSort}
            onPress={() => choose(() => setSortShown(true))}
          />
        )}
        <Chip
          label={`Filter (${selectedIds(selectedFilters).length})`}
          icon={imageRegistry.filterIcon}
          isOnMap={mapActive}
          onPress={() => choose(showPopUp)}
        />
        {types.map(({ id, name }) => (
          <Chip
            key={id}
            label={name}
            isOnMap={mapActive}
            isSelected={String(id) === type}
            onPress={() => updateFilters(withRestaurantType(selectedFilters, id))}
          />
        ))}
      </ScrollView>
      <LazyFilterModal
        data={sortsList.map((option) => ({ ...option, isSelected: option.id === sortValue }))}
        isShowModal={isSortShown}
        onClickSort={([chosen]) => chosen && updateSort(chosen.id)}
        onRequestClose={setSortShown}
      />
    </>
  );
}

interface ChipProps {
  label: string;
  icon?: ImageRequireSource;
  /** Left out for a chip that opens something. */
  isSelected?: boolean;
  isOnMap?: boolean;
  onPress: PressProps['onPress'];
}

/**
 * Both looks share one `face`, and a selected chip gets a solid shadow around it. When
 * `isSelected` is left out, `aria-pressed` stays undefined, so a chip that opens something isn't
 * marked as a switch that is off.
 */
function Chip({ label, icon, isSelected, isOnMap = false, onPress }: ChipProps) {
  // The order of the styles counts: `selected` comes last, so that its border, its fill and its
  // `boxShadow: 'none'` win over the look for the map or the list. The solid shadow then is the
  // only one.
  const face = (
    <View
      style={[styles.chip, isOnMap ? liftedOffMap : styles.border, isSelected && styles.selected]}
    >
      {icon !== undefined && <SmallPicture source={icon} style={styles.icon} />}
      <Text style={styles.label}>{label}</Text>
    </View>
  );
  return (
    <Press {...ringAroundFace} aria-pressed={isSelected} onPress={onPress} style={styles.touch}>
      {isSelected ? (
        <SolidShadowWrapper shadowWidth={fontRatio(2)} shadowRadius={CORNER}>
          {face}
        </SolidShadowWrapper>
      ) : (
        face
      )}
    </Press>
  );
}

/**
 * Shared by the chip and the shadow behind it, so that their corners match.
 */
const CORNER = fontRatio(4);
const CHIP = fontRatio(32);
/**
 * At least 44, however small the chips get. With a `CHIP` of 32 the strip is 44 high and its
 * margins are (32 - 44) / 2 = -6 above and below, so it takes up 32 in the layout, just like the
 * chips alone. With a `CHIP` of 50 both are 50 and the margins are 0.
 */
const TOUCH = Math.max(44, CHIP);

const styles = StyleSheet.create({
  // A finger's reach goes beyond the chips.
  strip: { flexGrow: 0, marginVertical: (CHIP - TOUCH) / 2 },
  row: { paddingHorizontal: percentOfWidth(5), gap: fontRatio(8) },
  touch: { height: TOUCH, justifyContent: 'center' },
  chip: {
    height: CHIP,
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(5),
    paddingHorizontal: fontRatio(10),
    borderRadius: CORNER,
    backgroundColor: colorPalette.pureWhite,
  },
  border: { borderWidth: 0.5, borderColor: colorPalette.cardBorder },
  selected: {
    borderWidth: 0.5,
    borderColor: colorPalette.black,
    backgroundColor: colorPalette.newYellow,
    boxShadow: 'none',
  },
  icon: { width: fontRatio(12), height: fontRatio(12) },
  label: textStyles.strongBody,
});
