import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';

import { asLines } from './asLines';

/** The foot of the page: what the community has to offer wherever people are. */
export const CommunityInvitation = ({ bottomInset }: { bottomInset: number }) => (
  <View style={[styles.block, { paddingBottom: fontRatio(20) + bottomInset }]}>
    <Text style={styles.text}>{asLines(strings.lblMumbaisBestResto1)}</Text>
    <Image source={imageRegistry.broZeroState} style={styles.picture} contentFit="contain" />
  </View>
);

const styles = StyleSheet.create({
  block: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingTop: fontRatio(20),
    backgroundColor: colorPalette.newLightYellow,
  },
  text: {
    textAlign: 'center',
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(18),
    lineHeight: fontRatio(23),
    color: colorPalette.black,
  },
  picture: { width: percentOfHeight(23), height: percentOfHeight(18.4) },
});
