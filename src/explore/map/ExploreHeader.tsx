/*
 * Draws the way back, the address and the switch between map and list in one row, with the
 * caller's chips below. It keeps no state: the address comes from the store and the view from the
 * caller. The view decides the look, which is lifted and without a ground over the map, but
 * bordered on a plain ground over the list. As the header is positioned absolutely and takes no
 * room in the layout, it reports its height through `onHeight`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isSavedAddress } from '@/location/activeLocation';
import { placeHeading } from '@/location/placeText';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

import { liftedOffMap } from './liftedOffMap';
import { SegmentSeparator } from './SegmentSeparator';

export type ExploreView = 'Map' | 'List';

/**
 * The titles are the very values of `ExploreView`. `as const` keeps them literal, where they would
 * otherwise widen to plain strings.
 */
const segments = [{ title: 'Map' }, { title: 'List' }] as const;

interface Props {
  view: ExploreView;
  onChangeView: (view: ExploreView) => void;
  onBack: () => void;
  onPressAddress: () => void;
  /**
   * Called after the first layout and again when the layout changes. The height includes the safe
   * area's top inset and the chips.
   */
  onHeight: (height: number) => void;
  /** The chips under the row. */
  children: ReactNode;
}

/** Floats over the map or the list: the way back, the address and the switch between the two. */
export function ExploreHeader({
  view,
  onChangeView,
  onBack,
  onPressAddress,
  onHeight,
  children,
}: Props) {
  const { top, left, right } = useSafeAreaInsets();
  // Only the first entry counts. If there is none, the title becomes a prompt to select a
  // location, `line` is undefined and the detail beside the title stays empty.
  const place = useAppSelector(({ addressReducer }) => addressReducer.activeLocation[0]);
  const { title, line } = place ? placeHeading(place) : { title: strings.lblSelectLocation };
  const isMap = view === 'Map';
  const face = isMap ? styles.onMap : styles.onList;

  // Over the map the header has no ground, and `box-none` lets touches between its controls reach
  // the map. The row needs it as well as the header, or its gaps and side padding would catch
  // them.
  return (
    <View
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={[
        styles.header,
        { paddingTop: top + fontRatio(16), paddingLeft: left, paddingRight: right },
        !isMap && styles.ground,
      ]}
    >
      <View style={styles.row}>
        <IconButton
          label="Back"
          icon={imageRegistry.customBack}
          size={fontRatio(32)}
          box={fontRatio(40)}
          onPress={onBack}
          style={[styles.box, isMap && liftedOffMap]}
        />
        <Press
          accessibilityLabel={`Change the address: ${title}`}
          onPress={onPressAddress}
          style={[styles.box, styles.address, face]}
        >
          <SmallPicture source={imageRegistry.purpleLocationPin} style={styles.pin} />
          <View style={styles.place}>
            <Text
              numberOfLines={1}
              style={[styles.title, place && isSavedAddress(place) && styles.saved]}
            >
              {title}
            </Text>
            <Text numberOfLines={1} style={styles.detail}>
              {line}
            </Text>
          </View>
        </Press>
        <SegmentSeparator
          segments={segments}
          active={view}
          updateActive={onChangeView}
          style={face}
        />
      </View>
      {children}
    </View>
  );
}

/**
 * `LINE` is the height of `place` and the line height of both texts in it, so that exactly one
 * line shows and a wrapped one is clipped. These have to change together.
 */
const SIDE = fontRatio(40);
const LINE = fontRatio(18);

/**
 * Whether the detail shows depends on its `flexBasis` of 56. Say `place` is 200 wide at a scale of
 * 1: a title of 120 and the gap of 4 leave 76, so the detail stays on the line and grows into the
 * rest. A title of 150 leaves 46, so the detail wraps and is clipped. A title too long for the
 * line is held to the full width by `maxWidth`.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    gap: fontRatio(16),
    paddingBottom: fontRatio(16),
    pointerEvents: 'box-none',
  },
  ground: {
    borderBottomWidth: 0.5,
    borderBottomColor: colorPalette.cardBorder,
    backgroundColor: colorPalette.pureWhite,
  },
  row: {
    flexDirection: 'row',
    gap: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
    pointerEvents: 'box-none',
  },
  box: { height: SIDE, borderRadius: fontRatio(8), backgroundColor: colorPalette.pureWhite },
  onMap: { ...liftedOffMap, borderWidth: 0.5, borderColor: colorPalette.pureWhite },
  onList: { borderWidth: 0.5, borderColor: colorPalette.cardBorder },
  address: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: fontRatio(8),
  },
  pin: { width: fontRatio(16), height: fontRatio(16), marginRight: fontRatio(4) },
  // Of one line: the detail wraps out of sight where only its first letters would fit.
  place: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: fontRatio(4),
    height: LINE,
    overflow: 'hidden',
  },
  title: { ...textStyles.body, maxWidth: '100%', lineHeight: LINE },
  saved: { fontFamily: fontFamilies.secondaryBold },
  detail: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: fontRatio(56),
    lineHeight: LINE,
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(10),
    color: colorPalette.newSilver,
  },
});
