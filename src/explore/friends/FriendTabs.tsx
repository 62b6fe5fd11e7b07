import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

export type FriendTab = 'friends' | 'foodies';

interface Props {
  active: FriendTab;
  onSelect: (tab: FriendTab) => void;
}

const TABS: readonly [FriendTab, string][] = [
  ['friends', 'Your friends'],
  ['foodies', 'Morsle Foodies'],
];

export const FriendTabs = ({ active, onSelect }: Props) => (
  <View accessibilityRole="tablist" style={styles.tabs}>
    {TABS.map(([tab, label]) => (
      <Press
        key={tab}
        accessibilityRole="tab"
        aria-selected={tab === active}
        onPress={() => onSelect(tab)}
        style={[styles.tab, tab === active && styles.active]}
      >
        <Text style={[textStyles.label, styles.label, tab === active && styles.activeLabel]}>
          {label}
        </Text>
      </Press>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    height: Math.max(44, fontRatio(42)),
    margin: percentOfWidth(5),
    marginTop: fontRatio(14),
    marginBottom: fontRatio(12),
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(8),
    overflow: 'hidden',
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  active: { backgroundColor: colorPalette.eggPlant },
  label: { color: colorPalette.oldSilver },
  activeLabel: { color: colorPalette.pureWhite },
});
