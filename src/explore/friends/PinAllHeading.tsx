/*
 * Draws a heading with a button that pins everybody below it. It keeps no state and doesn't know
 * the members: what gets pinned is up to the caller's onPinAll.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

interface Props {
  title: string;
  /**
   * Goes to Press unwrapped, so Press receives the promise and can tell when the pinning is over.
   * Wrapping it with void would lose that.
   */
  onPinAll: () => Promise<void>;
}

/** Stands over members who can all be pinned at once. */
export const PinAllHeading = ({ title, onPinAll }: Props) => (
  <View style={styles.row}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Press hitSlop={8} onPress={onPinAll} style={styles.button}>
      <Image source={imageRegistry.unPinFriend} contentFit="contain" style={styles.pin} />
      <Text style={textStyles.link}>PIN ALL</Text>
    </Press>
  </View>
);

/**
 * The title takes the width the button leaves. If fontRatio(30) gives 30, the hitSlop of 8 above
 * and below makes the touch area 46 high.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: fontRatio(8),
  },
  title: { flex: 1, ...textStyles.cardTitle },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(5),
    height: fontRatio(30),
    paddingHorizontal: fontRatio(10),
    borderRadius: fontRatio(6),
    backgroundColor: colorPalette.accent,
  },
  pin: { width: fontRatio(14), height: fontRatio(14) },
});
