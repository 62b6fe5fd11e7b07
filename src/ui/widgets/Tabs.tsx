import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';

import { Press } from '../buttons/Press';

interface Props<Tab extends string> {
  tabs: readonly { tab: Tab; label: string }[];
  selected: Tab;
  onSelect: (tab: Tab) => void;
}

const PADDING = fontRatio(8);
const TAB = Math.max(44, fontRatio(40));
export const TABS_HEIGHT = TAB + 2 * PADDING;

/** Switches between the lists of a page, such as followers and following. */
export const Tabs = <Tab extends string>({ tabs, selected, onSelect }: Props<Tab>) => (
  <View accessibilityRole="tablist" style={styles.row}>
    {tabs.map(({ tab, label }) => (
      <Press
        key={tab}
        accessibilityRole="tab"
        aria-selected={tab === selected}
        onPress={() => onSelect(tab)}
        style={[styles.tab, tab === selected && styles.selected]}
      >
        <Text numberOfLines={1} style={[styles.label, tab === selected && styles.selectedLabel]}>
          {label}
        </Text>
      </Press>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: PADDING,
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: colorPalette.pureWhite,
  },
  tab: {
    flex: 1,
    height: TAB,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fontRatio(6),
  },
  selected: { backgroundColor: colorPalette.eggPlant },
  label: { ...textStyles.label, color: colorPalette.slate },
  selectedLabel: { color: colorPalette.pureWhite },
});
