/*
 * Lays out the filter screen: a header, a scrolling list of groups and a button fixed at the foot.
 * It holds no state; every press is passed to the owner, which returns new `groups` to show. The
 * callbacks of a row are bound here to their group, because a row reports only the option that was
 * pressed.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { FilterGroup, FilterOption } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { FilterGroupRow } from './FilterGroupRow';

interface Props {
  /** With their chosen options marked. */
  groups: readonly FilterGroup[];
  /**
   * False removes the clear button from the header altogether instead of disabling it.
   */
  canClear: boolean;
  onBack: () => void;
  onClear: () => void;
  /** For a group without options. */
  onToggle: (group: FilterGroup) => void;
  /**
   * Gets the group as well, so the owner can find the option within it and needn't rely on option
   * ids that are unique across groups.
   */
  onPickOption: (group: FilterGroup, option: FilterOption) => void;
  onApply: () => void;
}

/** All filters of a list, each in a row that opens. */
export function FilterPage({
  groups,
  canClear,
  onBack,
  onClear,
  onToggle,
  onPickOption,
  onApply,
}: Props) {
  // Rows are keyed by `group.id`, so a group stays open when a choice replaces `groups`; ids must
  // be unique and stable for that. The `hitSlop` of 14 widens the touch area around the small
  // clear text.
  return (
    <Page>
      <NewCommonHeader
        title={strings.lblAllFilters}
        backButton={onBack}
        rightComponent={
          canClear && (
            <Press hitSlop={14} onPress={onClear} style={styles.clear}>
              <Text style={styles.clearText}>{strings.lblClearAll}</Text>
              <Image
                source={imageRegistry.imgArrow}
                tintColor={colorPalette.eggPlant}
                style={styles.arrow}
                contentFit="contain"
              />
            </Press>
          )
        }
      />
      <DashBorder />
      <ScrollView style={styles.groups} contentContainerStyle={styles.content}>
        {groups.map((group) => (
          <FilterGroupRow
            key={group.id}
            group={group}
            onToggle={() => onToggle(group)}
            onClickOption={(option) => onPickOption(group, option)}
          />
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <PrimaryButton next noDebounce label={strings.btnApplyFilter} onPress={onApply} />
      </View>
    </Page>
  );
}

/**
 * `flex: 1` on `groups` gives the list the height that header and foot leave over, which keeps the
 * apply button in view however many groups there are.
 */
const styles = StyleSheet.create({
  clear: { flexDirection: 'row', alignItems: 'center' },
  clearText: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(11),
    color: colorPalette.eggPlant,
  },
  arrow: { width: fontRatio(9), height: fontRatio(9), marginLeft: fontRatio(4) },
  groups: { flex: 1 },
  content: { paddingHorizontal: percentOfWidth(5) },
  foot: {
    alignItems: 'center',
    paddingTop: percentOfHeight(1.5),
    paddingBottom: percentOfHeight(2),
  },
});
