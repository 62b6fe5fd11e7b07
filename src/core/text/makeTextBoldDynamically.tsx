import type { ReactElement } from 'react';
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '../tables/colors';
import { fontFamilies } from '../tables/fonts';
import { percentOfHeight } from '../tables/windowShare';

/** A message of the server with *bold* words, in pieces for one `<Text>` of the caller. */
export const makeTextBoldDynamically = (text: string): ReactElement[] =>
  text.split('*').map((piece, index) => (
    <Text key={index} style={index % 2 === 0 ? styles.regular : styles.bold}>
      {piece}
    </Text>
  ));

const look = { color: colorPalette.silver, fontSize: percentOfHeight(1.3) };

const styles = StyleSheet.create({
  regular: { ...look, fontFamily: fontFamilies.secondaryRegular },
  bold: { ...look, fontFamily: fontFamilies.secondarySemiBold },
});
