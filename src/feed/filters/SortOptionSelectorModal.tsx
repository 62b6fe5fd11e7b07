/*
 * Shows the sort orders as radio buttons in a sliding sheet. A press reports the choice at once,
 * but the sheet closes a moment later, so the moved mark can be seen. Dismissing the sheet or
 * closing the card skips that wait. Whether the sheet is visible and which option is marked both
 * come from the owner.
 */
import { Image } from 'expo-image';
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';
import { PopupCard } from '@/ui/popups/PopupCard';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';

import type { CategoryKey, FilterCategory, SelectionType } from './filterOptions';

/** The new mark is seen before the sheet goes. */
const MARK_SHOWN_MS = 200;

interface Props {
  isVisible: boolean;
  state: FilterCategory;
  onChange: (key: CategoryKey, option: Id, selectionType: SelectionType) => void;
  onClose: () => void;
}

/** In which order the posts come. */
export function SortOptionSelectorModal({ isVisible, state, onChange, onClose }: Props) {
  // Kept in a ref because the timer must outlast the render that the choice causes, and changing
  // it needs no render.
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this the timer could still call `onClose` after the sheet has been unmounted.
  useEffect(() => () => clearTimeout(closing.current), []);

  const choose = (option: Id) => {
    onChange('sort', option, 'single');
    // A second press starts the wait again: presses at 0 and 150 ms close the sheet once, at 350
    // ms. Pressing the order already chosen changes nothing, yet closes the sheet too.
    clearTimeout(closing.current);
    closing.current = setTimeout(onClose, MARK_SHOWN_MS);
  };

  return (
    <SlidingSheet isVisible={isVisible} onDismiss={onClose}>
      <PopupCard heading={strings.lblSortBy} onClose={onClose}>
        <View accessibilityRole="radiogroup" style={styles.options}>
          {state.options.map(({ id, name, isSelected }) => (
            <Press
              key={id}
              accessibilityRole="radio"
              aria-checked={isSelected}
              onPress={() => choose(id)}
              style={({ pressed }) => [styles.option, pressed && styles.pressed]}
            >
              <Text style={styles.name}>{name}</Text>
              <Image
                source={isSelected ? imageRegistry.radio_checked : imageRegistry.radio_unchecked}
                style={styles.mark}
              />
            </Press>
          ))}
        </View>
      </PopupCard>
    </SlidingSheet>
  );
}

/**
 * The name takes all the free width, which puts the marks in one column at the right edge.
 */
const styles = StyleSheet.create({
  options: { marginTop: fontRatio(8) },
  option: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: fontRatio(12) },
  pressed: { backgroundColor: colorPalette.accent },
  name: { ...textStyles.strongBody, flex: 1, fontSize: fontRatio(13) },
  mark: { width: fontRatio(18), height: fontRatio(18) },
});
