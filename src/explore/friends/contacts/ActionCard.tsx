/*
 * Draws a card with an icon, a sentence and a word that looks like a button. The whole card is one
 * touch target; the word is plain text in a coloured box and has no handler of its own.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View, type ImageRequireSource } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

interface Props {
  /**
   * A number that require gives for a bundled image, so pictures from the network don't fit here.
   */
  icon: ImageRequireSource;
  text: string;
  /** What a touch does, in a word. */
  label: string;
  /**
   * Called for a touch anywhere on the card. Callers with async work wrap it, as FriendsList does
   * with void.
   */
  onPress: () => void;
}

/** One more way to find friends. */
export const ActionCard = ({ icon, text, label, onPress }: Props) => (
  <Press onPress={onPress} style={styles.card}>
    <Image source={icon} contentFit="contain" style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
    <View style={styles.label}>
      <Text style={styles.word}>{label}</Text>
    </View>
  </Press>
);

/**
 * The sentence takes the width left between icon and label and wraps there, so a longer text makes
 * the card higher.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    marginHorizontal: percentOfWidth(5),
    padding: fontRatio(12),
    borderRadius: fontRatio(10),
    backgroundColor: colorPalette.accent,
  },
  icon: { width: fontRatio(40), height: fontRatio(40) },
  text: { flex: 1, ...textStyles.strongBody },
  label: {
    paddingVertical: fontRatio(6),
    paddingHorizontal: fontRatio(10),
    borderRadius: fontRatio(6),
    backgroundColor: colorPalette.eggPlant,
  },
  word: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(16),
    color: colorPalette.pureWhite,
  },
});
