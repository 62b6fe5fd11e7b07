/*
 * Draws the locality and the area of a place beside an icon, with a small button below them for
 * choosing another. It keeps no state: the texts come from the caller, and a press goes back to
 * it, so the caller decides where the place is changed.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

interface Props {
  locality: string;
  /**
   * Can be a whole address: AddAddressScreen passes that if the place has one. Hence up to three
   * lines, where the locality gets one.
   */
  deliveryArea: string;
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
      <Press hitSlop={10} onPress={onPressChangeAddress} style={styles.change}>
        <Text style={styles.changeText}>{strings.lblChangeLocation}</Text>
      </Press>
    </View>
  </View>
);

/**
 * `flex: 1` gives the column the width that the icon leaves, so long texts wrap or are cut inside
 * the row. `flex-start` keeps the button as wide as its words; stretched, its border would run
 * across the whole column.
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
    ...textStyles.heading,
  },
  area: {
    ...textStyles.body,
  },
  change: {
    marginTop: fontRatio(8),
    paddingHorizontal: fontRatio(10),
    paddingVertical: fontRatio(4),
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(6),
  },
  changeText: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(16),
    color: colorPalette.eggPlant,
  },
});
