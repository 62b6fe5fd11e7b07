/*
 * Lists the outlets of a restaurant as radio rows, the current one highlighted, and works out
 * where a sheet with that many rows has to begin. That position is calculated, not measured, from
 * the same row height and bottom padding that the list is drawn with. Whoever changes the layout
 * of the rows must therefore keep `topOfOutlets` in step.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { DashBorder } from '@/ui/widgets/DashBorder';

import type { Outlet } from '../types';

interface Props {
  arrOutlets: readonly Outlet[];
  /** The one that the page shows. */
  current: Id;
  /** Of the restaurant: all outlets share it. */
  picture: string | undefined;
  /**
   * Called with the id of the pressed row, also if that outlet is the current one.
   */
  onItemClick: (id: number) => void;
}

/**
 * Fixed, so that the height of the list follows from the number of outlets.
 */
const ROW_HEIGHT = fontRatio(45);
/**
 * Room above the rows that counts towards the sheet's height, though nothing in the list draws it.
 */
const HANDLE_HEIGHT = fontRatio(30);

/** Where the sheet with so many outlets begins. With many it scrolls. */
export const topOfOutlets = (count: number, bottomInset: number): number => {
  // The 1 beside each row allows for the dashed rule. The last two terms repeat the bottom padding
  // of the `ScrollView`.
  const height = HANDLE_HEIGHT + count * (ROW_HEIGHT + 1) + bottomInset + percentOfWidth(5);
  // Measured from the top of the window. In one 800 high, contents of 300 begin at 500. Contents
  // of 900 are capped at 70 percent, 560, and begin at 240; the rest is reached by scrolling.
  return percentOfHeight(100) - Math.min(height, percentOfHeight(70));
};

/** The outlets of a restaurant, to choose from. */
export function AllOutlets({ arrOutlets, current, picture, onItemClick }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom + percentOfWidth(5) }}>
      {arrOutlets.map((outlet, index) => {
        // The current id may come as text, and "12" would never strictly equal 12. Text that is no
        // number becomes NaN, which matches no outlet.
        const isCurrent = outlet.id === Number(current);
        return (
          <View key={outlet.id}>
            {index > 0 && <DashBorder styles={styles.rule} />}
            <Press
              role="radio"
              aria-checked={isCurrent}
              style={[styles.row, isCurrent && styles.current]}
              onPress={() => onItemClick(outlet.id)}
            >
              <GumletScaledImage
                source={{ uri: picture }}
                contentFit="cover"
                style={styles.picture}
              />
              <Text numberOfLines={1} style={[styles.name, isCurrent && styles.strong]}>
                {outlet.locality}
              </Text>
            </Press>
          </View>
        );
      })}
    </ScrollView>
  );
}

/**
 * `row` must keep `ROW_HEIGHT` as its height. The name is limited to one line, so a long locality
 * is cut and cannot outgrow it.
 */
const styles = StyleSheet.create({
  rule: { marginHorizontal: percentOfWidth(5) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(3),
    height: ROW_HEIGHT,
    paddingHorizontal: percentOfWidth(5),
  },
  current: { backgroundColor: colorPalette.accent },
  picture: { width: fontRatio(24), height: fontRatio(24), borderRadius: 4 },
  name: {
    flex: 1,
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(13),
    color: colorPalette.black,
  },
  strong: { fontFamily: fontFamilies.secondarySemiBold },
});
