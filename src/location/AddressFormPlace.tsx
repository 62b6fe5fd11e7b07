/*
 * Draws an icon beside a locality, its delivery area and a button for choosing another place. It
 * keeps no state: both texts come from the caller, and a press goes straight back to it.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';

interface Props {
  /**
   * Kept to one line; a longer name is cut off at its end.
   */
  locality: string;
  /**
   * May wrap, but is cut off after the third line, so a long address can't push the form far down.
   */
  deliveryArea: string;
  /**
   * Also called for touches up to 10 points outside the button's border, as the button itself is
   * small.
   */
  onPressChangeAddress: () => void;
}

/** The place that an address is being written for. */
export const AddressFormPlace = ({ locality, deliveryArea, onPressChangeAddress }: Props) => (
  <View style={styles.row}>
    <Image source={imageRegistry.otherAddress} style={styles.icon} contentFit="contain" />
    <View style={styles.column}>
      <Text numberOfLines={1} style={styles.locality}>
        {locality}
      </Text>
      <Text numberOfLines={3} style={styles.area}>
        {deliveryArea}
      </Text>
      <Pressable
        accessibilityRole="button"
        hitSlop={10}
        onPress={onPressChangeAddress}
        style={({ pressed }) => [styles.change, pressed && styles.pressed]}
      >
        <Text style={styles.changeText}>{strings.lblChangeLocation}</Text>
      </Pressable>
    </View>
  </View>
);

/**
 * `flex: 1` gives the column the width that the icon leaves, so long texts wrap or are cut there
 * and don't run off the screen. `alignItems: 'flex-start'` keeps the bordered button as wide as
 * its label; by default it would stretch across the column.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: percentOfWidth(2),
    paddingHorizontal: percentOfWidth(5),
    paddingTop: fontRatio(16),
  },
  icon: { width: fontRatio(24), height: fontRatio(24) },
  column: { flex: 1, alignItems: 'flex-start' },
  locality: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(18),
    lineHeight: fontRatio(24),
    color: colorPalette.black,
  },
  area: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
    color: colorPalette.black,
  },
  change: {
    marginTop: fontRatio(8),
    paddingHorizontal: fontRatio(10),
    paddingVertical: fontRatio(4),
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(6),
  },
  pressed: { opacity: 0.6 },
  changeText: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(16),
    color: colorPalette.eggPlant,
  },
});
