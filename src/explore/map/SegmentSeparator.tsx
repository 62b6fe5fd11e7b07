/*
 * Turns plain titles into a row of tabs for the shared Tabs widget. Each title is both the key and
 * the label of its tab, so titles must differ from one another. The choice itself lives with the
 * caller: a press goes out through updateActive, and the selected tab follows whatever active
 * comes back in.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { Tabs } from '@/ui/widgets/Tabs';

interface Props<Title extends string> {
  segments: readonly { title: Title }[];
  active: Title;
  updateActive: (title: Title) => void;
  /**
   * Merged into the row's styles alone, after the defaults: it can change the bar's height or
   * padding, not the single tabs.
   */
  style?: ViewStyle;
}

/** A small switch between ways to look at the same things. */
export const SegmentSeparator = <Title extends string>({
  segments,
  active,
  updateActive,
  style,
}: Props<Title>) => (
  <Tabs
    tabs={segments.map(({ title }) => ({ tab: title, label: title }))}
    selected={active}
    onSelect={updateActive}
    looks={{ ...styles, row: { ...styles.row, ...style } }}
    hitSlop={4}
  />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: fontRatio(40),
    padding: fontRatio(4),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
  },
  tab: {
    width: fontRatio(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fontRatio(4),
  },
  selected: { backgroundColor: colorPalette.eggPlant },
  label: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(14),
    color: colorPalette.black,
  },
  selectedLabel: { color: colorPalette.pureWhite },
});
