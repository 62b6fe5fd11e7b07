/** Nothing opens this page. It shows all filters and sorts of the feed, but lets nobody choose. */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { store } from '@/core/store/store';
import type { FilterGroup } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { BackButton } from '@/ui/buttons/BackButton';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Page } from '@/ui/frame/Page';
import { DashBorder } from '@/ui/widgets/DashBorder';

/**
 * Everything shown comes from one reading of the store. The back button is the one control with a
 * handler: the Press for clearing, the group rows and the button at the foot get no onPress.
 */
export default function FilterFeedScreen({ navigation }: ScreenProps<'FilterFeedScreen'>) {
  // Two arrays are unpacked here. The outer one is the pair from useState, of which just the value
  // is taken; the inner one is `feedFilter`, with filters first and sorts second. The defaults
  // cover an entry that is undefined, not one that is null. The initialiser runs once, on mount,
  // so later changes in the store don't reach an open page.
  const [[filters = [], sorts = []]] = useState(() => store.getState().filterReducer.feedFilter);

  // Filters and sorts are two separate lists of children, so a group's id has to be unique within
  // its own list but may occur in the other.
  return (
    <Page>
      <View style={styles.page}>
        <BackButton color={colorPalette.pureWhite} onPress={navigation.goBack} />
        <View style={styles.header}>
          <Text accessibilityRole="header" style={textStyles.heading}>
            {strings.lblFilterBy}
          </Text>
          <Press hitSlop={14} style={styles.clear}>
            <Text style={textStyles.link}>{strings.lblClearAll}</Text>
            <Image
              source={imageRegistry.imgArrow}
              tintColor={colorPalette.eggPlant}
              style={styles.arrow}
              contentFit="contain"
            />
          </Press>
        </View>
        <DashBorder />
        <ScrollView style={styles.groups}>
          {filters.map((group) => (
            <ExpandableComponent key={group.id} group={group} />
          ))}
          <Text accessibilityRole="header" style={[textStyles.heading, styles.sorts]}>
            {strings.lblSortBy}
          </Text>
          <DashBorder />
          {sorts.map((group) => (
            <ExpandableComponent key={group.id} group={group} />
          ))}
        </ScrollView>
        <View style={styles.foot}>
          <PrimaryButton next label={strings.btnApplyFilter} />
        </View>
      </View>
    </Page>
  );
}

/**
 * A group with options leads to more choices and gets an arrow; one without is itself a choice and
 * gets a box.
 */
function iconOf({ options, isSelected }: FilterGroup) {
  // The test is whether `options` exists, not whether it holds anything: an empty array is truthy
  // and still gives the arrow.
  if (options) return imageRegistry.imgArrow;
  return isSelected ? imageRegistry.imgCheckBox : imageRegistry.imgBox;
}

/** A group, and what is chosen in it. */
function ExpandableComponent({ group }: { group: FilterGroup }) {
  const { name, options, isSelected } = group;
  // With options A, B and C, of which A and C are selected, the row reads "A, C". If none is
  // selected the text is empty, and without options `chosen` stays undefined, which renders
  // nothing.
  const chosen = options?.filter((option) => option.isSelected).map((option) => option.name);
  // The middle Text is drawn even when empty, because its `flex: 1` pushes the icon to the right
  // edge. Just the ticked box of a group without options is tinted green; an undefined tint leaves
  // the arrow and the empty box in their own colours.
  return (
    <Press style={styles.group}>
      <Text style={textStyles.body}>{name}</Text>
      <Text numberOfLines={1} style={[textStyles.detail, styles.chosen]}>
        {chosen?.join(', ')}
      </Text>
      <Image
        source={iconOf(group)}
        tintColor={!options && isSelected ? colorPalette.green : undefined}
        style={styles.icon}
        contentFit="contain"
      />
    </Press>
  );
}

/**
 * `page` and `groups` both need `flex: 1`: the scrolling part then takes the height that is left
 * over, and the foot stays in view below it. Rows have a minimum height rather than a fixed one,
 * so larger text can make them grow.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: percentOfWidth(5) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: fontRatio(12),
  },
  clear: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: fontRatio(9), height: fontRatio(9), marginLeft: fontRatio(4) },
  groups: { flex: 1 },
  sorts: { marginTop: fontRatio(20), marginBottom: fontRatio(12) },
  group: { minHeight: 48, flexDirection: 'row', alignItems: 'center' },
  chosen: { flex: 1, marginHorizontal: fontRatio(12), textAlign: 'right' },
  icon: { width: fontRatio(16), height: fontRatio(16) },
  foot: { alignItems: 'center', paddingVertical: percentOfHeight(2) },
});
