/*
 * Offers the sort orders of a list as radio buttons in a sheet. A press only records a pick in
 * local state; the button at the foot hands the picked option to the caller and closes the sheet.
 * Closing by any path forgets the pick, so the next opening starts from the order in force. That
 * order comes from the store or from the marks in `data`, depending on `isFromHome`.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { showDialog } from '@/platform/dialogs/dialogs';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { PopupCard } from '@/ui/popups/PopupCard';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

import type { SortOption } from './filterTypes';

interface Props {
  /** The one in force is marked; without a mark it is "recommended". */
  data: readonly SortOption[];
  isShowModal: boolean;
  /** The Home listing keeps its order in the store: that counts instead of the marks. */
  isFromHome?: boolean;
  /** Gets the chosen option, alone in a list. */
  onClickSort: (chosen: SortOption[]) => void;
  /**
   * Typed to get only `false`, so a state setter for the open flag can be passed directly.
   */
  onRequestClose: (isOpen: false) => void;
}

/** The sheet that orders a list. What is chosen counts only once it is applied. */
export function FilterModal({
  data,
  isShowModal,
  isFromHome = false,
  onClickSort,
  onRequestClose,
}: Props) {
  const homeSort = useAppSelector(({ filterReducer }) => filterReducer.sortingTypeFilter?.sort_by);
  // Undefined means that nothing has been pressed since the sheet was last closed.
  const [picked, setPicked] = useState<string>();
  const inForce = isFromHome ? homeSort : data.find(({ isSelected }) => isSelected)?.id;
  // The user's pick goes first, then the order in force, then the default. With "a" in force and
  // "b" pressed, "b" is marked; after closing without applying it is "a" again.
  const marked = picked ?? inForce ?? 'recommended';

  // Clearing the pick matters because this state outlives a closed sheet for as long as the
  // component stays mounted.
  const close = () => {
    setPicked(undefined);
    onRequestClose(false);
  };

  // Looks the marked id up in `data`, as it may not be there: while the options are loading, or
  // when the default isn't among them. Then a dialog asks for a choice and the sheet stays open.
  // Otherwise the caller gets the option before the sheet closes, and the events are sent without
  // being awaited.
  const apply = () => {
    const option = data.find(({ id }) => id === marked);
    if (!option) return showDialog({ title: strings.msgSelectAnyOption });
    onClickSort([option]);
    close();
    void combinedEvents('sort', { Source: 'Listing Page', Sort_type: option.id });
    void combinedEvents('button_clicked', {
      Button_source: 'Filter Modal',
      Button_title: strings.btnApply,
    });
  };

  return (
    <SlidingSheet isVisible={isShowModal} onDismiss={close}>
      <PopupCard heading={strings.lblSortBy} onClose={close}>
        <View accessibilityRole="radiogroup" style={styles.options}>
          {data.length === 0 && <LoadingOptions />}
          {data.map(({ id, name }) => (
            <Press
              key={id}
              accessibilityRole="radio"
              aria-checked={id === marked}
              onPress={() => setPicked(id)}
              style={styles.option}
            >
              <Text style={[styles.name, id === marked && styles.chosen]}>{name}</Text>
              <Image
                source={id === marked ? imageRegistry.imgSelected : imageRegistry.imgUnSelected}
                style={styles.radio}
              />
            </Press>
          ))}
        </View>
        <PrimaryButton
          noDebounce
          label={strings.btnApply}
          width={percentOfWidth(86)}
          onPress={apply}
        />
      </PopupCard>
    </SlidingSheet>
  );
}

/**
 * Three grey bars in rows of the same style as real options, so the sheet keeps a similar shape
 * while `data` is empty. The widths serve as keys too and must differ.
 */
const LoadingOptions = () =>
  (['45%', '35%', '50%'] as const).map((width) => (
    <View key={width} style={styles.option}>
      <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.bar, { width }]} />
    </View>
  ));

const styles = StyleSheet.create({
  options: { marginVertical: fontRatio(8) },
  option: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  bar: { height: fontRatio(14) },
  name: {
    flex: 1,
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(13),
    lineHeight: fontRatio(20),
    color: colorPalette.black,
  },
  chosen: { fontFamily: fontFamilies.secondarySemiBold },
  radio: { width: fontRatio(20), height: fontRatio(20) },
});
