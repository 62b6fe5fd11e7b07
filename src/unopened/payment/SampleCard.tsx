/*
 * Draws a fixed picture of a bank card from literals and shared styles, with no props or state.
 * The texts stack at the bottom of the card, while the logo tab is placed outside that flow at the
 * top right.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';

/** How a card looks; it belongs to nobody. */
export const SampleCard = () => (
  <View style={styles.card}>
    <View style={styles.logoTab}>
      <Image source={imageRegistry.rupay} contentFit="contain" style={styles.logo} />
    </View>
    <Text style={styles.number}>XXXX XXXX XXXX 1234</Text>
    <Text style={styles.small}>Valid Through 12/2030</Text>
    <Text style={styles.name}>CARD HOLDER</Text>
  </View>
);

/**
 * Spread after the text style in each of the three texts, so that this colour wins over one set
 * there.
 */
const onBlue = { color: colorPalette.white };

/**
 * An absolute child ignores its parent's padding, so right: 0 puts the tab flush with the card's
 * edge, and only its left corners are rounded.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'flex-end',
    gap: fontRatio(6),
    height: percentOfHeight(25),
    padding: fontRatio(18),
    borderRadius: fontRatio(12),
    backgroundColor: colorPalette.cardBlue,
  },
  logoTab: {
    position: 'absolute',
    top: fontRatio(18),
    right: 0,
    padding: fontRatio(6),
    borderTopLeftRadius: fontRatio(6),
    borderBottomLeftRadius: fontRatio(6),
    backgroundColor: colorPalette.pureWhite,
  },
  logo: { width: fontRatio(56), height: fontRatio(20) },
  number: { ...textStyles.heading, ...onBlue, letterSpacing: 1 },
  small: { ...textStyles.detail, ...onBlue },
  name: { ...textStyles.label, ...onBlue },
});
