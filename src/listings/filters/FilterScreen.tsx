import { Image } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import {
  setFilterApplied,
  setHomeFilters,
  setReastaurantFilters,
  setSortingTypeFilter,
} from '@/core/store/filterSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { store } from '@/core/store/store';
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

import { FilterGroupRow } from './FilterGroupRow';
import {
  chosenFilters,
  clearSelection,
  modeOf,
  toggleOption,
  toggleSwitch,
} from './filterSelection';

/** All filters of a list. Nothing changes there until they are applied. */
export default function FilterScreen({ navigation, route }: ScreenProps<'FilterScreen'>) {
  const { isFromHome = false, onReturn } = route.params ?? {};
  const dispatch = useAppDispatch();
  const [before] = useState(() => {
    const { homeFilters, reastaurantFilters } = store.getState().filterReducer;
    return isFromHome ? homeFilters : reastaurantFilters;
  });
  const [groups, setGroups] = useState(before);
  const chosen = chosenFilters(groups);

  const apply = () => {
    if (!navigation.isFocused()) return;
    void combinedEvents('filter', { Filters: chosen.map(({ name }) => name).join(', ') });
    if (isFromHome) {
      // Delivery and pickup are sorted by different things.
      if (modeOf(groups) !== modeOf(before)) dispatch(setSortingTypeFilter(null));
      dispatch(setFilterApplied(true));
      dispatch(setHomeFilters(groups));
    } else {
      dispatch(setReastaurantFilters(groups));
    }
    onReturn?.();
    navigation.goBack();
  };

  return (
    <Page>
      <NewCommonHeader
        title={strings.lblAllFilters}
        backButton={navigation.goBack}
        rightComponent={
          chosen.length > 0 && (
            <Press
              hitSlop={14}
              onPress={() => setGroups(clearSelection(groups, { keepsMode: true }))}
              style={styles.clear}
            >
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
      <ScrollView style={styles.groups} contentContainerStyle={styles.content}>
        {groups.map((group) => (
          <FilterGroupRow
            key={group.id}
            group={group}
            onToggle={() => setGroups(toggleSwitch(groups, group.id))}
            onClickOption={({ id }) => setGroups(toggleOption(groups, group.id, id))}
          />
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <PrimaryButton next noDebounce label={strings.btnApplyFilter} onPress={apply} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  clear: { flexDirection: 'row', alignItems: 'center' },
  clearText: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(11),
    color: colorPalette.eggPlant,
  },
  arrow: { width: fontRatio(9), height: fontRatio(9), marginLeft: fontRatio(4) },
  groups: { flex: 1, marginTop: percentOfHeight(1) },
  content: {
    paddingHorizontal: percentOfWidth(5),
    borderTopWidth: 1,
    borderTopColor: colorPalette.antiWhite,
  },
  foot: {
    alignItems: 'center',
    paddingTop: percentOfHeight(1.5),
    paddingBottom: percentOfHeight(2),
  },
});
