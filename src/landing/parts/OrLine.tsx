/*
 * Sets a word in the middle of a row, with a DashBorder on either side.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { DashBorder } from '@/ui/widgets/DashBorder';

/** An "or" between two buttons, on a thin line. */
export const OrLine = () => (
  <View style={styles.row}>
    <DashBorder styles={styles.line} />
    <Text style={styles.text}>{strings.LBLOR}</Text>
    <DashBorder styles={styles.line} />
  </View>
);

/**
 * Both lines have flex 1 and share what the word leaves: in a row 300 wide, a word that takes 60
 * with its margins leaves 120 for each.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: fontRatio(14) },
  line: { flex: 1 },
  text: {
    marginHorizontal: fontRatio(12),
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(16),
    color: colorPalette.slate,
  },
});
