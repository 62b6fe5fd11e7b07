import { Image } from 'expo-image';
import { StyleSheet, Text, View, type ImageRequireSource, type PressableProps } from 'react-native';

import { selectedStateBorder, unSelectedStateBorder } from '@/core/tables/chipStyles';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfHeight } from '@/core/tables/windowShare';

import { Press } from './Press';
import { ringAroundFace } from './ringAroundFace';

interface Props extends Pick<PressableProps, 'accessibilityState' | 'aria-expanded'> {
  'aria-pressed'?: boolean;
  label: string;
  icon?: ImageRequireSource;
  isSelected: boolean;
  /** Of the label and the icon. Left out, the label is black and the icon as it was drawn. */
  color?: string;
  onPress: () => void;
}

/** A chip in the row above a list, which narrows or sorts it. */
export const ChipButton = ({ label, icon, isSelected, color, ...button }: Props) => (
  <Press {...ringAroundFace} {...button} style={styles.touch}>
    <View style={[isSelected ? selectedStateBorder : unSelectedStateBorder, styles.chip]}>
      {icon !== undefined && (
        <Image source={icon} tintColor={color} style={styles.icon} contentFit="contain" />
      )}
      <Text style={[styles.label, color !== undefined && { color }]}>{label}</Text>
    </View>
  </Press>
);

const styles = StyleSheet.create({
  // Taller than the chip: a finger needs the room.
  touch: { height: Math.max(44, fontRatio(44)), justifyContent: 'center' },
  chip: {
    height: percentOfHeight(3.9),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: fontRatio(10),
  },
  icon: { width: fontRatio(12), height: fontRatio(12), marginRight: fontRatio(5) },
  label: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(16),
    color: colorPalette.black,
  },
});
