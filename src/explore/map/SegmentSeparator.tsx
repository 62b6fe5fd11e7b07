import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { Press } from '@/ui/buttons/Press';

interface Props<Title extends string> {
  segments: readonly { title: Title }[];
  active: Title;
  /** Told of every press, also of one on the active segment. */
  updateActive: (title: Title) => void;
  style?: StyleProp<ViewStyle>;
}

/** A small switch between ways to look at the same things. */
export const SegmentSeparator = <Title extends string>({
  segments,
  active,
  updateActive,
  style,
}: Props<Title>) => (
  <View accessibilityRole="tablist" style={[styles.row, style]}>
    {segments.map(({ title }) => (
      <Press
        key={title}
        accessibilityRole="tab"
        aria-selected={title === active}
        hitSlop={4}
        onPress={() => updateActive(title)}
        style={[styles.segment, title === active && styles.active]}
      >
        <Text numberOfLines={1} style={[styles.title, title === active && styles.activeTitle]}>
          {title}
        </Text>
      </Press>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: fontRatio(40),
    padding: fontRatio(4),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
  },
  segment: {
    width: fontRatio(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fontRatio(4),
  },
  active: { backgroundColor: colorPalette.eggPlant },
  title: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(14),
    color: colorPalette.black,
  },
  activeTitle: { color: colorPalette.pureWhite },
});
