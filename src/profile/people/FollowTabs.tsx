/*
 * Draws two tabs of equal width, each with its total and its word, and marks the selected one by
 * colour and for screen readers. It keeps no state: a press only calls `onSelect`, and the mark
 * moves once the caller passes a new `side`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

import type { FollowSide } from './api';

interface Props {
  side: FollowSide;
  totals: Readonly<Record<FollowSide, number>>;
  onSelect: (side: FollowSide) => void;
}

/**
 * The order here is the order on the screen. `as const` keeps each `side` a literal type, as
 * `onSelect` and `totals` need; as plain strings they wouldn't compile.
 */
const SIDES = [
  { side: 'followers', word: strings.lblFollowers.toLowerCase() },
  { side: 'following', word: strings.lblFollowing.toLowerCase() },
] as const;

/** Switches between those who follow somebody and those whom they follow. */
export const FollowTabs = ({ side: selected, totals, onSelect }: Props) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {SIDES.map(({ side, word }) => (
      <Press
        key={side}
        accessibilityRole="tab"
        aria-selected={side === selected}
        onPress={() => onSelect(side)}
        style={[styles.tab, side === selected && styles.selected]}
      >
        <Text numberOfLines={1} style={[styles.label, side === selected && styles.selectedLabel]}>
          {totals[side]} {word}
        </Text>
      </Press>
    ))}
  </View>
);

/**
 * A tab is at least 44 high however small the font scale: where `fontRatio(40)` gives 36 it is 44,
 * and where it gives 50 it is 50.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    marginVertical: fontRatio(8),
    marginHorizontal: percentOfWidth(5),
  },
  tab: {
    flex: 1,
    height: Math.max(44, fontRatio(40)),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fontRatio(6),
  },
  selected: { backgroundColor: colorPalette.eggPlant },
  label: { ...textStyles.label, color: colorPalette.slate },
  selectedLabel: { color: colorPalette.pureWhite },
});
