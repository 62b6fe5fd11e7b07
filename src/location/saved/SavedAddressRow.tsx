/*
 * Draws an address as one pressable row: an icon and title worked out from its name, the caller's
 * line below, and the caller's element at the right. What the line says and what a press does is
 * left to the list around it, so the same row serves for picking and for editing.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { UserAddress } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

import { addressIcon, addressTitle } from '../savedAddresses';

interface Props {
  /**
   * Only `address_name` is read here. Without a name the row gets the general title and icon.
   */
  address: UserAddress;
  /** Where the address lies, in words. */
  line: string;
  /** Stands at the right and says what a press does. */
  end: ReactNode;
  onPress: () => void;
}

/** One address of a list. */
export const SavedAddressRow = ({ address, line, end, onPress }: Props) => (
  <Press style={styles.row} onPress={onPress}>
    <Image source={addressIcon(address.address_name)} style={styles.icon} contentFit="contain" />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {addressTitle(address.address_name)}
      </Text>
      <Text style={styles.line}>{line}</Text>
    </View>
    {end}
  </Press>
);

/**
 * The texts take the width left between the icon and `end`, so a long line wraps instead of
 * pushing `end` out. The icon stays level with the name, at the top, when that happens.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: fontRatio(12) },
  icon: { alignSelf: 'flex-start', width: fontRatio(20), height: fontRatio(20) },
  texts: { flex: 1, marginHorizontal: percentOfWidth(3) },
  name: { fontFamily: fontFamilies.sofiaBold, fontSize: fontRatio(14), color: colorPalette.black },
  line: {
    marginTop: fontRatio(3),
    ...textStyles.detail,
  },
});
