/*
 * Draws a centred figure with an optional icon beside it and a caption below, purely from its
 * props.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View, type ImageRequireSource } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';

interface Props {
  icon?: ImageRequireSource;
  title: string | number;
  subtitle: string;
}

/**
 * `accessible` makes the card one element for screen readers, so figure and caption are read
 * together. The title is rendered without a check, so a 0 is shown, whereas a missing icon leaves
 * no gap in the row.
 */
export const SummaryCard = ({ icon, title, subtitle }: Props) => (
  <View accessible style={styles.card}>
    <View style={styles.row}>
      {icon && <Image source={icon} style={styles.icon} contentFit="contain" />}
      <Text style={styles.title}>{title}</Text>
    </View>
    <Text style={textStyles.body}>{subtitle}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(6) },
  icon: { width: fontRatio(22), height: fontRatio(22) },
  title: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(24),
    lineHeight: fontRatio(30),
    color: colorPalette.black,
  },
});
