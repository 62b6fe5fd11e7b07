import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontFamilies } from '@/core/tables/fonts';
import { memo } from '@/platform/memo';

interface Props {
  name?: string;
  height?: number;
  width?: number;
  fontSize?: number;
  borderRadius?: number;
  marginLeft?: number;
  /** A white edge, which sets apart faces that overlap. */
  hasEdge?: boolean;
}

/** A whole character, also one that takes two places in the text. */
const initial = (word: string | undefined): string => [...(word ?? '')][0]?.toUpperCase() ?? '';

export function initialsOf(name: string): string {
  if (!name.trim()) return '';
  const [first, second] = name.split(' ');
  return initial(first) + initial(second);
}

/** A coloured circle with the initials of a name, for people without a photo. */
export const Avatar = memo(function Avatar({
  name = '',
  height = 0,
  width = 0,
  fontSize = 0,
  borderRadius = 0,
  marginLeft = 0,
  hasEdge = false,
}: Props) {
  return (
    <View
      // The name itself stands beside it.
      aria-hidden
      style={[styles.ground, hasEdge && styles.edge, { height, width, borderRadius, marginLeft }]}
    >
      <Text numberOfLines={1} style={[styles.initials, { fontSize }]}>
        {initialsOf(name)}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorPalette.eggPlant,
  },
  edge: { borderWidth: 1, borderColor: colorPalette.pureWhite },
  initials: {
    color: colorPalette.white,
    fontFamily: fontFamilies.sofiaBold,
    textAlign: 'center',
  },
});
