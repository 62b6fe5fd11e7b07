/*
 * Draws a row of checkbox chips, one for each label of the menu, that scrolls sideways when it is
 * too long. It keeps no selection itself: the owner passes in the selected labels and gets the
 * pressed one back. Short names and pictures are looked up from the full label, which stays the
 * key everywhere else.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';

import { selectedStateBorder } from '@/core/tables/chipStyles';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

interface Props {
  /** The labels that the menu offers. */
  labels: readonly string[];
  /**
   * Holds full labels, spelled as in labels, since the two are compared as they are. 'Veg' would
   * select nothing.
   */
  selectedAttr: readonly string[];
  /**
   * Gets the full label on every press, whether the chip was selected or not, so adding or
   * removing it is up to the owner.
   */
  handleAttr: (label: string) => void;
}

/**
 * For display only. A label without an entry is shown unchanged.
 */
const SHORT: Record<string, string> = { Vegetarian: 'Veg', 'Non-vegetarian': 'Non Veg' };

/**
 * Any label other than these two gets the egg picture, so a new kind of label needs its own line
 * here.
 */
const pictureOf = (label: string) => {
  if (label === 'Vegetarian') return imageRegistry.imgVeg;
  return label === 'Non-vegetarian' ? imageRegistry.imgNonVeg : imageRegistry.imgEgg;
};

/** Narrow a menu to vegetarian dishes and others. */
export const AttributeChips = ({ labels, selectedAttr, handleAttr }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.strip}
    contentContainerStyle={styles.row}
  >
    {labels.map((label) => {
      const isSelected = selectedAttr.includes(label);
      return (
        <Press
          key={label}
          role="checkbox"
          aria-checked={isSelected}
          hitSlop={{ top: ROOM, bottom: ROOM }}
          style={[styles.chip, isSelected && selectedStateBorder]}
          onPress={() => handleAttr(label)}
        >
          <SmallPicture source={pictureOf(label)} style={styles.icon} />
          <Text style={[styles.text, isSelected && styles.selectedText]}>
            {SHORT[label] ?? label}
          </Text>
        </Press>
      );
    })}
  </ScrollView>
);

/**
 * Used three times, and the values must stay equal: the touch area reaches 8 beyond a chip at the
 * top and bottom, the row's padding makes space for that inside the strip, and the strip's
 * negative margin takes the same 8 back from the layout.
 */
const ROOM = 8;
const ICON = percentOfHeight(1.5);

const styles = StyleSheet.create({
  // Higher than the chips, without taking more room: it cuts off the touches that miss them a little.
  strip: { flexGrow: 0, flexShrink: 1, marginVertical: -ROOM },
  row: { alignItems: 'center', gap: percentOfWidth(1.5), paddingVertical: ROOM },
  chip: {
    height: percentOfHeight(3.5),
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(0.75),
    paddingHorizontal: percentOfWidth(3),
    borderWidth: 1,
    borderColor: colorPalette.silver,
    borderRadius: percentOfHeight(0.8),
    backgroundColor: colorPalette.white,
  },
  icon: { width: ICON, height: ICON },
  text: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(12),
    color: colorPalette.slate,
  },
  selectedText: { color: colorPalette.black },
});
