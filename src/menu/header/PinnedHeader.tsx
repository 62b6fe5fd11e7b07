/*
 * Holds the search bar over the top of the menu while a second layer, made of the chips and the
 * children, slides behind it. `areChipsShown` drives the slide: an animated value runs between 0
 * and 1 and is multiplied into an upward shift. Without labels there are no chips and no shift, so
 * the children stay right below the search.
 */
import { type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { browserStyle } from '@/platform/browserStyle';
import { useMoveTo } from '@/ui/frame/useMoveTo';
import { SearchBar } from '@/ui/search/SearchBar';

import { AttributeChips } from './AttributeChips';

interface Props {
  /**
   * An empty list switches the slide off, whatever `areChipsShown` says.
   */
  labels: readonly string[];
  /** The chips make room while somebody reads on. */
  areChipsShown: boolean;
  selectedAttr: readonly string[];
  handleAttr: (label: string) => void;
  searchLabel: string;
  openSearch: () => void;
  goBack: () => void;
  /** Stands below, and moves with the chips. */
  children: ReactNode;
}

/**
 * Also the delay after which `away` hides the chips, so that they are hidden only once the slide
 * is over. The style is dropped when they return, and the delay with it, so they are visible from
 * the start of the way back.
 */
const SLIDE_MS = 200;

/** Search and filters, at hand wherever one has scrolled to. */
export function PinnedHeader({
  labels,
  areChipsShown,
  selectedAttr,
  handleAttr,
  searchLabel,
  openSearch,
  goBack,
  children,
}: Props) {
  // 0 is in place and 1 is fully up; at 0.5 the layer has moved by half of `CHIPS_HEIGHT`.
  const chipsUp = useMoveTo(areChipsShown ? 0 : 1, {
    duration: SLIDE_MS,
    easing: Easing.inOut(Easing.ease),
  });
  const hasChips = labels.length > 0;
  const translateY = Animated.multiply(chipsUp, -CHIPS_HEIGHT);
  return (
    <View pointerEvents="box-none" style={styles.header}>
      <View style={styles.search}>
        <SearchBar
          isButtonOnly
          renderBack
          renderSearch
          isFocused={false}
          placeholderText={searchLabel}
          onSearchPress={openSearch}
          onBackPress={goBack}
        />
      </View>
      <Animated.View pointerEvents="box-none" style={hasChips && { transform: [{ translateY }] }}>
        {hasChips && (
          <View style={[styles.chips, !areChipsShown && away]}>
            <AttributeChips labels={labels} selectedAttr={selectedAttr} handleAttr={handleAttr} />
          </View>
        )}
        {children}
      </Animated.View>
    </View>
  );
}

/** How much of the menu lies behind it while the chips are away. */
export const PINNED_HEIGHT = Math.round(fontRatio(42) + percentOfHeight(3));
/**
 * Both the height of the chips' row and the length of the slide. If the two differed, the children
 * would not end flush with the search bar.
 */
export const CHIPS_HEIGHT = percentOfHeight(7);

/** The Tab key would lead to them behind the search. */
const away = browserStyle({
  visibility: 'hidden',
  transitionProperty: 'visibility',
  transitionDelay: `${SLIDE_MS}ms`,
});

/**
 * The search needs its `zIndex`, because the sliding layer comes later in the tree and would be
 * painted over it.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', left: 0, right: 0, top: 0, zIndex: 2 },
  search: {
    zIndex: 1,
    height: PINNED_HEIGHT,
    paddingHorizontal: percentOfWidth(5),
    paddingTop: percentOfHeight(2),
    borderBottomWidth: 1,
    borderBottomColor: colorPalette.newLightGrey,
    backgroundColor: colorPalette.white,
  },
  chips: {
    height: CHIPS_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: percentOfWidth(5),
    borderBottomWidth: 2,
    borderBottomColor: colorPalette.ligthGrey,
    backgroundColor: colorPalette.white,
  },
});
