import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { globalSession } from '@/core/session/globalSession';
import { setHomeFilters } from '@/core/store/filterSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { ChipButton } from '@/ui/buttons/ChipButton';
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

const NO_CHIPS: readonly FilterChip[] = [];
const HOME_SWITCH = 3;

/** The chips above a list of restaurants, or grey ones while there are none. */
export function SortFilter({ data = NO_CHIPS, isFromHome = false, onSelectItem }: Props) {
  const dispatch = useAppDispatch();
  const row = useRef<ScrollView>(null);
  const homeFilters = useAppSelector(({ filterReducer }) => filterReducer.homeFilters);
  const homeSort = useAppSelector(({ filterReducer }) => filterReducer.sortingTypeFilter?.sort_by);
  const chips = isFromHome ? filterChips(homeFilters, homeSort) : data;

  const press = (chip: FilterChip, position: number) => {
    if (globalSession.latitude === 0) return;
    if (chip.id === undefined) return onSelectItem(chip, position);
    // A chosen chip moves to the front: the row follows it there.
    if (!chip.isSelected) row.current?.scrollTo({ x: 0, animated: true });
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
        const isSelected = chip.isSelected === true;
        return (
          <ChipButton
            key={chip.id ?? position}
            label={chip.name}
            icon={chip.id === undefined ? ICONS[position]?.() : undefined}
            isSelected={isSelected}
            aria-pressed={chip.id === undefined ? undefined : isSelected}
            accessibilityState={{ selected: isSelected }}
            onPress={() => press(chip, position)}
          />
        );
      })}
    </ScrollView>
  );
}

const ICONS: Record<number, () => number> = {
  [SORT_CHIP]: () => imageRegistry.imgSort,
  [FILTERS_CHIP]: () => imageRegistry.filterIcon,
};

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { paddingHorizontal: percentOfWidth(5), gap: fontRatio(8) },
  // Grey chips have half their gap on either side: the first begins on the margin of the page.
  touch: {
    height: Math.max(44, fontRatio(44)),
    justifyContent: 'center',
    paddingHorizontal: percentOfWidth(2),
  },
});
