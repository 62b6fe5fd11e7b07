/*
 * Draws a horizontal row of chips and turns presses into filter changes. On Home the chips are
 * computed from the filters and sort in the store, so a press dispatches new filters and the row
 * redraws itself from them. Any other list passes its chips as `data` and has to change them
 * itself when `onSelectItem` is called. Without chips a skeleton takes the place of the row.
 */
import { Image } from 'expo-image';
import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { globalSession } from '@/core/session/globalSession';
import { setHomeFilters } from '@/core/store/filterSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectedStateBorder, unSelectedStateBorder } from '@/core/tables/chipStyles';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { ringAroundFace } from '@/ui/buttons/ringAroundFace';
import { HomeScreenFilters } from '@/ui/skeletons/HomeScreenFilters';

import { filterChips, FILTERS_CHIP, flipChip, SORT_CHIP, type FilterChip } from './filterChips';

interface Props {
  /** The chips of any list but Home's, made with `filterChips`. */
  data?: readonly FilterChip[];
  /** Shows and changes the filters of the Home listing by itself. */
  isFromHome?: boolean;
  /** Position 0 is "Sort", 1 "Filters"; every switch of the Home listing reports 3. */
  onSelectItem: (chip: FilterChip, position: number) => void;
}

/**
 * One shared array, so that a missing `data` is the same value on each draw; being empty, it leads
 * to the skeleton.
 */
const NO_CHIPS: readonly FilterChip[] = [];
const HOME_SWITCH = 3;

/** The chips above a list of restaurants, or grey ones while there are none. */
export function SortFilter({ data = NO_CHIPS, isFromHome = false, onSelectItem }: Props) {
  const dispatch = useAppDispatch();
  const row = useRef<ScrollView>(null);
  // Both values are read for every list, since hooks can't depend on `isFromHome`; other lists
  // just ignore them.
  const homeFilters = useAppSelector(({ filterReducer }) => filterReducer.homeFilters);
  const homeSort = useAppSelector(({ filterReducer }) => filterReducer.sortingTypeFilter?.sort_by);
  const chips = isFromHome ? filterChips(homeFilters, homeSort) : data;

  const press = (chip: FilterChip, position: number) => {
    // At latitude 0 a press does nothing at all, for Sort and Filters too: no scroll, no change in
    // the store, no report.
    if (globalSession.latitude === 0) return;
    // Chips without an id hold no state of their own: they report their real position, also on
    // Home, and the row stays where it is.
    if (chip.id === undefined) return onSelectItem(chip, position);
    // A chosen chip moves to the front: the row follows it there.
    if (!chip.isSelected) row.current?.scrollTo({ x: 0, animated: true });
    // The store changes before the parent is told. The parent still gets the chip as it was drawn,
    // so `isSelected` there is the state before the press.
    if (isFromHome) dispatch(setHomeFilters(flipChip(homeFilters, chip.id)));
    onSelectItem(chip, isFromHome ? HOME_SWITCH : position);
  };

  if (chips.length === 0) {
    return (
      <View style={styles.touch}>
        <HomeScreenFilters />
      </View>
    );
  }
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {chips.map((chip, position) => {
        // `isSelected` can be missing; the comparison makes it a plain boolean for the
        // accessibility props.
        const isSelected = chip.isSelected === true;
        // Position alone isn't enough: in a list that starts with a switch, that switch would get
        // the Sort icon. Positions without an entry in `ICONS` give undefined, and no image is
        // drawn.
        const icon = chip.id === undefined && ICONS[position]?.();
        return (
          <Pressable
            {...ringAroundFace}
            key={chip.id ?? position}
            accessibilityRole="button"
            aria-pressed={chip.id === undefined ? undefined : isSelected}
            accessibilityState={{ selected: isSelected }}
            onPress={() => press(chip, position)}
            style={({ pressed }) => [styles.touch, pressed && styles.pressed]}
          >
            <View style={[isSelected ? selectedStateBorder : unSelectedStateBorder, styles.chip]}>
              {icon && <Image source={icon} style={styles.icon} contentFit="contain" />}
              <Text style={styles.label}>{chip.name}</Text>
            </View>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * Functions, so that an image is looked up in the registry when a chip is drawn and not when this
 * module loads.
 */
const ICONS: Record<number, () => number> = {
  [SORT_CHIP]: () => imageRegistry.imgSort,
  [FILTERS_CHIP]: () => imageRegistry.filterIcon,
};

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { paddingHorizontal: percentOfWidth(5), gap: fontRatio(8) },
  // Taller than the chip: a finger needs the room.
  touch: { height: Math.max(44, fontRatio(44)), justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  chip: {
    height: percentOfHeight(3.9),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: fontRatio(10),
  },
  icon: { width: fontRatio(12), height: fontRatio(12), marginRight: fontRatio(5) },
  label: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(16),
    color: colorPalette.black,
  },
});
