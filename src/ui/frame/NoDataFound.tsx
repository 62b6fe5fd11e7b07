/*
 * Shows up to two centred texts above a group of three pictures, one large and two small ones laid
 * over it. The texts are optional one by one, while the pictures are drawn in either case.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

/**
 * An empty string counts as missing, so no blank line or nameless header is drawn for it.
 */
interface Props {
  heading?: string;
  subheading?: string;
}

/** Stands where a list has nothing to show. Without texts, the pictures stand alone. */
export const NoDataFound = ({ heading, subheading }: Props) => (
  <View style={styles.block}>
    <View style={styles.texts}>
      {Boolean(heading) && (
        <Text accessibilityRole="header" style={styles.heading}>
          {heading}
        </Text>
      )}
      {Boolean(subheading) && <Text style={styles.subheading}>{subheading}</Text>}
    </View>
    <View style={styles.pictures}>
      <Image source={imageRegistry.imgNoData1} style={styles.picture} contentFit="contain" />
      <Image
        source={imageRegistry.imgNoData2}
        style={[styles.aside, styles.near]}
        contentFit="contain"
      />
      <Image
        source={imageRegistry.imgNoData3}
        style={[styles.aside, styles.far]}
        contentFit="contain"
      />
    </View>
  </View>
);

/**
 * The small pictures are positioned absolutely and add nothing to the size of `pictures`, which is
 * therefore as wide as the large one: 30. Measured from its right edge, `near` covers 20 to 30,
 * the top left corner, and `far` covers 5 to 15 at the bottom.
 */
const styles = StyleSheet.create({
  block: { marginVertical: percentOfHeight(5) },
  texts: { marginHorizontal: percentOfWidth(5) },
  heading: {
    marginVertical: percentOfHeight(2),
    textAlign: 'center',
    ...textStyles.heading,
  },
  subheading: {
    textAlign: 'center',
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(14),
    color: colorPalette.black,
  },
  pictures: { alignSelf: 'center', marginVertical: percentOfHeight(5) },
  picture: { width: percentOfWidth(30), height: percentOfWidth(30) },
  aside: { position: 'absolute', width: percentOfWidth(10), height: percentOfWidth(10) },
  near: { right: percentOfWidth(20), top: 0 },
  far: { right: percentOfWidth(5), bottom: 0 },
});
