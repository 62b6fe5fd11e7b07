/*
 * Draws the address types as a row of chips that work like radio buttons. The choice isn't kept
 * here: a press reports its type, and the chips change once the parent passes that type back. In
 * AddressForm both ends belong to the field `address_type`, which also decides about the name and
 * whether its field is shown.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { selectedStateBorder, unSelectedStateBorder } from '@/core/tables/chipStyles';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

import { ADDRESS_TYPES, type AddressType } from './addressRules';

/**
 * Found by type, so a type in ADDRESS_TYPES without an entry here would have no icon or label to
 * draw. The order on the screen follows ADDRESS_TYPES, not this table.
 */
const chips = {
  Home: { icon: imageRegistry.addrHome, label: strings.lblHome },
  Work: { icon: imageRegistry.addrBag, label: strings.lblWork },
  Other: { icon: imageRegistry.addrOther, label: strings.lblOther },
};

interface Props {
  selectedType: AddressType;
  /**
   * Called for a press on the chosen chip too, so it has to bear the same type twice.
   */
  onChange: (type: AddressType) => void;
}

export const AddressFormTypes = ({ selectedType, onChange }: Props) => (
  <View accessibilityRole="radiogroup" style={styles.row}>
    {ADDRESS_TYPES.map((type) => {
      const isSelected = type === selectedType;
      // Icon and label share this color, so they can't show different states.
      const color = isSelected ? colorPalette.darkBlack : colorPalette.silver;
      return (
        <Press
          key={type}
          accessibilityRole="radio"
          aria-checked={isSelected}
          onPress={() => onChange(type)}
          style={[isSelected ? selectedStateBorder : unSelectedStateBorder, styles.chip]}
        >
          <Image source={chips[type].icon} tintColor={color} style={styles.icon} />
          <Text style={[styles.label, { color }]}>{chips[type].label}</Text>
        </Press>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: percentOfWidth(3), marginTop: fontRatio(16) },
  chip: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fontRatio(6),
    height: fontRatio(44),
  },
  icon: { width: fontRatio(18), height: fontRatio(18) },
  label: { fontFamily: fontFamilies.secondaryRegular, fontSize: fontRatio(13) },
});
