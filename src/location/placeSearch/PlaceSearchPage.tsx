/*
 * Draws the page for finding a place: a search bar, a row for detecting the own position, an
 * optional notice, and below them either suggestions or what the caller puts there. The state
 * lives in the search object, which the caller creates with usePlaceSearch. Typed text goes into
 * it, and its predictions, apology and isOpening decide what is drawn. A pressed suggestion is
 * opened through the same object, while going back and detecting are left to the caller.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { Press } from '@/ui/buttons/Press';
import { NoDataFound } from '@/ui/frame/NoDataFound';
import { Loader } from '@/ui/loader/Loader';
import { SearchBar } from '@/ui/search/SearchBar';
import { DashBorder } from '@/ui/widgets/DashBorder';

import type { PlaceSearch } from './usePlaceSearch';

interface Props {
  /**
   * The caller makes it, because the pause before searching and what happens with a found place
   * differ from screen to screen.
   */
  search: PlaceSearch;
  onBack: () => void;
  /**
   * Only reports the press. Asking for permission and showing a refusal are up to the caller,
   * which can use the notice for it.
   */
  onDetect: () => void;
  /** It stands in a sheet, clear of the system's bar. */
  isInSheet?: boolean;
  /** Between the way to the own position and what was found. */
  notice?: ReactNode;
  /** Takes the place of the suggestions while there are none. */
  children?: ReactNode;
}

/** A field to type a place into, the way to the own position, and the places that fit. */
export function PlaceSearchPage({
  search,
  onBack,
  onDetect,
  isInSheet = false,
  notice,
  children,
}: Props) {
  // In a sheet the top padding is 0; elsewhere the inset keeps the search bar below the status
  // bar.
  const { top } = useSafeAreaInsets();
  // Suggestions win over everything else in the lower part. Without them, an apology is a plain
  // line above the children, or fills the space as NoDataFound when there are no children. A
  // caller that passes false, as the search does when it has no saved addresses to show, therefore
  // gets the large form. An empty apology leaves just the children.
  return (
    <View style={[styles.page, { paddingTop: isInSheet ? 0 : top }]}>
      <View style={styles.bar}>
        <SearchBar
          renderBack
          renderSearch
          isFocused={false}
          placeholderText={strings.lblSearchSpecificLocation}
          value={search.text}
          errorMessage={search.error}
          onChangeText={search.changeText}
          onBackPress={onBack}
        />
      </View>
      <Press style={styles.detect} onPress={onDetect}>
        <Image source={imageRegistry.newCurrentLocation} style={styles.icon} contentFit="contain" />
        <Text style={styles.detectText}>{strings.lblDetectCurrentLocation}</Text>
        <Image source={imageRegistry.newRightArrow} style={styles.arrow} contentFit="contain" />
      </Press>
      {notice}
      {search.predictions.length > 0 ? (
        <FlatList
          data={search.predictions}
          keyExtractor={({ place_id }) => place_id}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          ItemSeparatorComponent={DashBorder}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <Press
              style={styles.suggestion}
              onPress={() => {
                // The list lets taps through while the keyboard is open, so a tap on a suggestion
                // does not close it and it has to be dismissed here.
                dismissKeyboard();
                // Not awaited: the loader at the end of the page follows search.isOpening instead.
                void search.open(item);
              }}
            >
              <Text style={styles.suggestionText}>{item.description}</Text>
            </Press>
          )}
        />
      ) : (
        <>
          {search.apology !== '' &&
            (children ? (
              <Text style={styles.apology}>{search.apology}</Text>
            ) : (
              <NoDataFound heading={strings.lblOOPS} subheading={search.apology} />
            ))}
          {children}
        </>
      )}
      <Loader loading={search.isOpening} />
    </View>
  );
}

/**
 * The minimum height of 44 keeps the detect row and one-line suggestions large enough to tap, and
 * longer suggestions can still grow.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorPalette.white },
  bar: { marginTop: fontRatio(10), marginHorizontal: percentOfWidth(5) },
  detect: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginTop: fontRatio(8),
    paddingVertical: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
  },
  icon: { width: fontRatio(20), height: fontRatio(20) },
  detectText: {
    flex: 1,
    marginHorizontal: percentOfWidth(3),
    ...textStyles.label,
  },
  arrow: { width: fontRatio(14), height: fontRatio(14) },
  apology: {
    marginTop: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
    ...textStyles.body,
  },
  list: { paddingHorizontal: percentOfWidth(5), paddingBottom: fontRatio(20) },
  suggestion: { minHeight: 44, justifyContent: 'center', paddingVertical: fontRatio(12) },
  suggestionText: {
    ...textStyles.body,
  },
});
