/*
 * Draws a tinted row with a picture and a sentence beside it, and hands the same sentence to
 * `useAnnounced`.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View, type ImageRequireSource } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { useAnnounced } from '@/ui/frame/useAnnounced';

interface Props {
  /**
   * A bundled asset as `require` gives it, not a remote address.
   */
  image: ImageRequireSource;
  message: string;
}

/**
 * Keeps no state: the caller passes a new pair when the rating changes.
 */
export function FeedbackMessageBox({ image, message }: Props) {
  useAnnounced(message);
  return (
    <View style={styles.box}>
      <Image source={image} style={styles.image} contentFit="contain" />
      <Text style={styles.message}>{message}</Text>
    </View>
  );
}

/**
 * `flex: 1` gives the text the width that the picture leaves, so a long message wraps there.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(3),
    marginTop: fontRatio(20),
    padding: percentOfWidth(4),
    borderRadius: percentOfWidth(3),
    backgroundColor: colorPalette.palePurple,
  },
  image: { width: percentOfWidth(8), height: percentOfWidth(8) },
  message: { flex: 1, ...textStyles.body, color: colorPalette.slate },
});
