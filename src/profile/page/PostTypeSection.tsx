/*
 * Draws the tabs that choose which kind of entry a profile lists. The choice itself is held by the
 * parent, which passes it in and hears of a new one through `onChange`.
 */
import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';
import { Tabs } from '@/ui/widgets/Tabs';

import { POST_TYPE_OPTIONS } from '../postTables';
import type { ProfileTab } from '../types';

interface Props {
  selectedPostType: ProfileTab;
  /**
   * Called with a tab that differs from the selected one, so the parent need not guard against
   * repeats.
   */
  onChange: (tab: ProfileTab) => void;
}

/** Switches between what somebody has asked, posted and commented. */
export const PostTypeSection = memo(function PostTypeSection({
  selectedPostType,
  onChange,
}: Props) {
  // Options come as `id` and `name` and are renamed to what `Tabs` expects. With "question"
  // selected, a press on "question" ends at the comparison, while one on "comments" reaches the
  // parent.
  return (
    <Tabs
      tabs={POST_TYPE_OPTIONS.map(({ id, name }) => ({ tab: id, label: name }))}
      selected={selectedPostType}
      onSelect={(tab) => tab !== selectedPostType && onChange(tab)}
      looks={styles}
      hitSlop={4}
    />
  );
});

/**
 * Passed whole to `Tabs` as its looks, so these keys are a contract with that component and cannot
 * be renamed here alone.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'center',
    padding: 2,
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
  },
  tab: {
    width: percentOfWidth(29),
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fontRatio(6),
  },
  selected: { backgroundColor: colorPalette.eggPlant },
  label: { ...textStyles.strongBody, color: colorPalette.slate },
  selectedLabel: { color: colorPalette.pureWhite },
});
