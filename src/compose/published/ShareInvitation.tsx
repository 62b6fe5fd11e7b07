/*
 * Draws one pressable card with a picture, two texts and an icon in a row; it keeps no state, and
 * a press anywhere on it runs the caller's `onPress`.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

/** Invites the author to send the new post around. */
export const ShareInvitation = ({ onPress }: { onPress: () => void }) => (
  <Press onPress={onPress} style={styles.card}>
    <Image source={imageRegistry.imgSend} style={styles.picture} />
    <View style={styles.texts}>
      <Text style={textStyles.cardTitle}>{'Share post with your\nfriends'}</Text>
      <Text style={styles.text}>Get the conversation going.</Text>
    </View>
    <Image source={imageRegistry.imgShareOwnPost} style={styles.icon} />
  </Press>
);

/**
 * `texts` takes whatever width the two fixed-size images leave, which pushes the icon to the right
 * edge. In `text` the shared body style is spread first, so the `marginTop` here wins over one
 * that it may carry.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    margin: percentOfWidth(5),
    padding: fontRatio(14),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.newLightYellow,
  },
  picture: { width: fontRatio(48), height: fontRatio(48) },
  texts: { flex: 1 },
  text: { ...textStyles.body, marginTop: fontRatio(2) },
  icon: { width: fontRatio(24), height: fontRatio(24) },
});
