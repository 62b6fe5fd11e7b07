/*
 * A static card with a picture and a hint to look for the code in the spam folder and in WhatsApp.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';

/** Where else a code may have arrived. */
export const OTPPacman = () => (
  <View style={styles.card}>
    <Image source={imageRegistry.otpPacman} style={styles.picture} contentFit="contain" />
    <Text style={styles.text}>
      If you haven&apos;t received the OTP yet, kindly check your SPAM folder and WhatsApp messages.
    </Text>
  </View>
);

/**
 * The picture has a fixed size and the text takes the rest of the row with flex: 1. Without that
 * the long sentence would not be held to the remaining width beside the picture.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    marginTop: fontRatio(12),
    padding: fontRatio(12),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.ligthGrey,
  },
  picture: { width: fontRatio(56), height: fontRatio(37) },
  text: {
    flex: 1,
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(15),
    color: colorPalette.silver,
  },
});
