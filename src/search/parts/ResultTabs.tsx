import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

export type ResultGroup = 'restaurants' | 'dishes' | 'feed' | 'people';

interface Props {
  group: ResultGroup;
  onSelect: (group: ResultGroup) => void;
}

const NAMES: [ResultGroup, string][] = [
  ['restaurants', strings.lblRestaurants],
  ['dishes', 'Dishes'],
  ['feed', 'Feed'],
  ['people', 'People'],
];

/** The groups of what a search has found. */
export const ResultTabs = ({ group, onSelect }: Props) => (
  <View accessibilityRole="tablist" style={styles.tabs}>
    {NAMES.map(([name, label]) => (
      <Press
        key={name}
        accessibilityRole="tab"
        aria-selected={name === group}
        onPress={() => onSelect(name)}
        style={[styles.tab, name === group && styles.selected]}
      >
        <Text style={[textStyles.label, name !== group && styles.other]}>{label}</Text>
      </Press>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    marginHorizontal: percentOfWidth(5),
    borderBottomWidth: 1,
    borderBottomColor: colorPalette.antiWhite,
  },
  tab: {
    flexGrow: 1,
    paddingHorizontal: fontRatio(6),
    height: Math.max(44, fontRatio(44)),
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: -1,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: colorPalette.eggPlant },
  other: { color: colorPalette.slate },
});
