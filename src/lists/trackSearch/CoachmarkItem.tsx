/*
 * Lays out one slide as title, text and square picture, and exports the height that such a slide
 * needs. The height is computed from the same constants as the styles, so a pager can reserve the
 * room without measuring.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';

interface Props {
  item: { image: number; title: string; desc: string };
  width: number;
}

/**
 * These four feed both COACHMARK_HEIGHT and the stylesheet. A size changed in the styles alone
 * would make the reserved height wrong. The two gaps between three children add 2 * 20 = 40.
 */
const GAP = 20;
const TITLE_LINE = fontRatio(26);
const TEXT_LINE = fontRatio(21);
const PICTURE = percentOfWidth(60);

/** With a text of three lines. */
export const COACHMARK_HEIGHT = TITLE_LINE + GAP + 3 * TEXT_LINE + GAP + PICTURE;

export const CoachmarkItem = ({ item, width }: Props) => (
  <View style={[styles.slide, { width }]}>
    <Text accessibilityRole="header" style={styles.title}>
      {item.title}
    </Text>
    <Text style={styles.text}>{item.desc}</Text>
    <Image source={item.image} style={styles.picture} contentFit="contain" />
  </View>
);

/**
 * Nothing limits the number of lines, so a description of more than three makes the slide taller
 * than COACHMARK_HEIGHT.
 */
const styles = StyleSheet.create({
  slide: {
    alignItems: 'center',
    gap: GAP,
    paddingHorizontal: percentOfWidth(5),
  },
  title: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(20),
    lineHeight: TITLE_LINE,
    textAlign: 'center',
    color: colorPalette.black,
  },
  text: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(14),
    lineHeight: TEXT_LINE,
    textAlign: 'center',
    color: colorPalette.black,
  },
  picture: { width: PICTURE, height: PICTURE },
});
