/*
 * Draws the switch between the two lists of people. It keeps no state: the parent passes the
 * active tab and gets the pressed one back through onSelect.
 */
import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Tabs } from '@/ui/widgets/Tabs';

export type FriendTab = 'friends' | 'foodies';

interface Props {
  active: FriendTab;
  onSelect: (tab: FriendTab) => void;
}

/**
 * The const assertion keeps the tab names as literal types; as plain strings they wouldn't fit
 * FriendTab.
 */
const TABS = [
  { tab: 'friends', label: 'Your friends' },
  { tab: 'foodies', label: 'Morsle Foodies' },
] as const;

export const FriendTabs = ({ active, onSelect }: Props) => (
  <Tabs tabs={TABS} selected={active} onSelect={onSelect} looks={styles} />
);

/**
 * The height never falls below 44: if fontRatio(42) gives 40, 44 is used; if it gives 50, 50 is.
 * Hidden overflow clips the selected tab's fill to the rounded corners.
 */
const styles = StyleSheet.create({
  row: {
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
  selected: { backgroundColor: colorPalette.eggPlant },
  label: { ...textStyles.label, color: colorPalette.oldSilver },
  selectedLabel: { color: colorPalette.pureWhite },
});
