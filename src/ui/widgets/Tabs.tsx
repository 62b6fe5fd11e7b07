/*
 * Draws a row of tabs and marks the one that equals selected. It holds no selection itself: a
 * press only calls onSelect, and the mark moves when the owner passes a new value. The looks can
 * be swapped as a whole.
 */
import { StyleSheet, Text, View, type TextStyle, type ViewStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';

import { Press } from '../buttons/Press';

/**
 * A custom set replaces the default styles entirely and is not merged with them, hence no part is
 * optional.
 */
interface Looks {
  row: ViewStyle;
  tab: ViewStyle;
  selected: ViewStyle;
  label: TextStyle;
  selectedLabel: TextStyle;
}

interface Props<Tab extends string | number> {
  /**
   * Each tab value also serves as the React key, so it must be unique within the row.
   */
  tabs: readonly { tab: Tab; label: string }[];
  selected: Tab;
  /** Told of every press, also of one on the selected tab. */
  onSelect: (tab: Tab) => void;
  looks?: Looks;
  /** For tabs that are lower than a finger needs. */
  hitSlop?: number;
}

const PADDING = fontRatio(8);
/**
 * A tab is at least 44 high, however small fontRatio makes it.
 */
const TAB = Math.max(44, fontRatio(40));
/**
 * The height of the row in its default looks: were fontRatio to return its argument, 44 + 2 * 8 =
 * 60. It doesn't hold for custom looks.
 */
export const TABS_HEIGHT = TAB + 2 * PADDING;

/** Switches between the lists of a page, such as followers and following. */
export const Tabs = <Tab extends string | number>({
  tabs,
  selected,
  onSelect,
  looks = styles,
  hitSlop,
}: Props<Tab>) => (
  <View accessibilityRole="tablist" style={looks.row}>
    {tabs.map(({ tab, label }) => (
      <Press
        key={tab}
        accessibilityRole="tab"
        aria-selected={tab === selected}
        hitSlop={hitSlop}
        onPress={() => onSelect(tab)}
        style={[looks.tab, tab === selected && looks.selected]}
      >
        <Text
          numberOfLines={1}
          selectable={false}
          style={[looks.label, tab === selected && looks.selectedLabel]}
        >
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
