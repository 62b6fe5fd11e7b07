/*
 * Draws the row of tabs over the search results and reports the one pressed; the caller holds the
 * selection.
 */
import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Tabs } from '@/ui/widgets/Tabs';

/**
 * These names are also the keys by which SearchResults counts and orders its groups, so a new one
 * needs an entry there as well as a tab here.
 */
export type ResultGroup = 'restaurants' | 'dishes' | 'feed' | 'people';

interface Props {
  group: ResultGroup;
  onSelect: (group: ResultGroup) => void;
}

/**
 * The tabs keep this order, whichever group opens first.
 */
const GROUPS = [
  { tab: 'restaurants', label: strings.lblRestaurants },
  { tab: 'dishes', label: 'Dishes' },
  { tab: 'feed', label: 'Feed' },
  { tab: 'people', label: 'People' },
] as const;

/** The groups of what a search has found. */
export const ResultTabs = ({ group, onSelect }: Props) => (
  <Tabs tabs={GROUPS} selected={group} onSelect={onSelect} looks={styles} />
);

/**
 * Each tab overlaps the row's line by 1, so the selected underline covers it. The transparent
 * border keeps labels from shifting on selection.
 */
const styles = StyleSheet.create({
  row: {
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
  label: { ...textStyles.label, color: colorPalette.slate },
  selectedLabel: { color: textStyles.label.color },
});
