/*
 * Shows one filter group, in one of two forms decided by whether it has options. Without them it
 * is a single checkbox row; with them it is a heading that folds out a row for each option. Only
 * the folding is kept here. What is chosen comes in with `group`, and presses go out through the
 * callbacks, so a mark changes only when the parent passes a changed group.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { FilterGroup, FilterOption } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

interface Props {
  group: FilterGroup;
  /** For a group without options. */
  onToggle: () => void;
  onClickOption: (option: FilterOption) => void;
}

/** A row of a filter screen: a switch, or a list of options that opens and closes. */
export function FilterGroupRow({ group, onToggle, onClickOption }: Props) {
  // Stands before the early return because hooks must run in the same order on every render. Each
  // group has its own state, so several can be open at once.
  const [isOpen, setIsOpen] = useState(false);
  const { name, options, is_multiselect: isMultiple, isSelected } = group;

  // Only a missing list makes a switch. An empty array is still a list: it gets a heading that
  // opens onto nothing.
  if (!options) {
    return (
      <Row isHeading name={name} isChosen={isSelected === true} isMultiple onPress={onToggle} />
    );
  }
  // Shown in the heading, on one line, so the choice can be read while the group is closed. Two
  // chosen options named "A" and "B" read "A, B".
  const chosen = options.filter((option) => option.isSelected).map((option) => option.name);
  return (
    <View style={styles.group}>
      <Press aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.row}>
        <Text style={styles.heading}>{name}</Text>
        <Text numberOfLines={1} style={styles.chosen}>
          {chosen.join(', ')}
        </Text>
        <Image
          source={imageRegistry.imgArrow}
          style={[styles.arrow, isOpen && styles.turned]}
          contentFit="contain"
        />
      </Press>
      {isOpen && (
        <View style={styles.options}>
          {options.map((option) => (
            <Row
              key={option.id}
              name={option.name}
              isChosen={option.isSelected === true}
              isMultiple={isMultiple === true}
              onPress={() => onClickOption(option)}
            />
          ))}
        </View>
      )}
    </View>
  );
}

interface RowProps {
  name: string;
  isChosen: boolean;
  isMultiple: boolean;
  isHeading?: boolean;
  onPress: () => void;
}

/**
 * Serves both a switch and an option. `isMultiple` picks the box or the radio mark together with
 * the matching accessibility role, while `isHeading` changes only the look.
 */
function Row({ name, isChosen, isMultiple, isHeading = false, onPress }: RowProps) {
  const [on, off] = isMultiple
    ? [imageRegistry.imgCheckBox, imageRegistry.imgBox]
    : [imageRegistry.imgSelected, imageRegistry.imgUnSelected];
  // `option` follows `row` in the style list, so its `minHeight` of 44 replaces the larger one.
  // The green tint goes only to a ticked box; radio marks keep the colours of their image.
  return (
    <Press
      accessibilityRole={isMultiple ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, isHeading ? styles.group : styles.option]}
    >
      <Text style={isHeading ? styles.heading : styles.name}>{name}</Text>
      <Image
        source={isChosen ? on : off}
        tintColor={isChosen && isMultiple ? colorPalette.green : undefined}
        style={styles.mark}
      />
    </Press>
  );
}

/**
 * `Math.max` keeps a row at least 48 high where `fontRatio` scales down: a scaled 42 still gives
 * 48, a scaled 54 gives 54.
 */
const styles = StyleSheet.create({
  group: { borderBottomWidth: 1, borderBottomColor: colorPalette.antiWhite },
  row: {
    minHeight: Math.max(48, fontRatio(48)),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  option: { minHeight: 44 },
  heading: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(13),
    lineHeight: fontRatio(20),
    color: colorPalette.black,
  },
  chosen: {
    flex: 1,
    marginHorizontal: fontRatio(12),
    textAlign: 'right',
    ...textStyles.detail,
  },
  arrow: { width: fontRatio(12), height: fontRatio(12) },
  turned: { transform: [{ rotate: '90deg' }] },
  options: { paddingLeft: percentOfWidth(3), paddingBottom: fontRatio(8) },
  name: {
    flex: 1,
    ...textStyles.body,
  },
  mark: { width: fontRatio(20), height: fontRatio(20) },
});
