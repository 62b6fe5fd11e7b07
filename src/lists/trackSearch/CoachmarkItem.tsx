import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';

interface Props {
  item: { image: number; title: string; desc: string };
  /** As wide as the window. */
  withFullWidth?: boolean;
}

export const CoachmarkItem = ({ item, withFullWidth = false }: Props) => (
  <View style={[styles.slide, withFullWidth && styles.fullWidth]}>
    <Text accessibilityRole="header" style={styles.title}>
      {item.title}
    </Text>
    <Text style={styles.text}>{item.desc}</Text>
    <Image source={item.image} style={styles.picture} contentFit="contain" />
  </View>
);

const styles = StyleSheet.create({
  slide: {
    alignItems: 'center',
    gap: 20,
    width: percentOfWidth(94),
    paddingHorizontal: percentOfWidth(5),
  },
  fullWidth: { width: percentOfWidth(100) },
  title: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(20),
    textAlign: 'center',
    color: colorPalette.black,
  },
  text: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(14),
    textAlign: 'center',
    color: colorPalette.black,
  },
  picture: { width: percentOfWidth(60), height: percentOfWidth(60) },
});
