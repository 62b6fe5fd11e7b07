/*
 * Draws the foot of a menu as an outer block that is there for each outlet, with a licence row
 * inside it only when the outlet has a number.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import type { MerchantDetail } from '@/cart/outletTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

/** The end of a menu: the restaurant's food licence, and room for the cart bar. */
export function RenderBottomDetails({ restaurantData }: { restaurantData?: MerchantDetail }) {
  // Undefined without a restaurant as well as without a licence. The `!!` below keeps an empty
  // value from being rendered as bare text outside `Text`.
  const number = restaurantData?.fssai_license_no;
  return (
    <View style={styles.foot}>
      {!!number && (
        <View style={styles.licence}>
          <Image source={imageRegistry.ImgFassai} contentFit="contain" style={styles.logo} />
          <Text style={styles.number}>
            {strings.lblLicenseNo}: {number}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * The least height sits on the outer view, so the room stays without the licence row. The logo's
 * negative margin takes back part of the row's padding.
 */
const styles = StyleSheet.create({
  foot: { minHeight: percentOfHeight(20), backgroundColor: colorPalette.ligthGrey },
  licence: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    marginTop: 7,
    paddingHorizontal: percentOfWidth(5),
  },
  logo: {
    width: percentOfWidth(18),
    height: percentOfHeight(3.6),
    marginLeft: -percentOfWidth(2),
  },
  number: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: percentOfHeight(1.6),
    color: colorPalette.slate,
  },
});
