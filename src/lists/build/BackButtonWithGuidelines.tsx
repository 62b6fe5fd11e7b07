/*
 * Lays out a row with the back button at one end and a link to the guidelines, an icon with a
 * text, at the other. It keeps no state and does no navigation itself: both presses go to the
 * callbacks, and the screen decides where they lead.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { BackButton } from '@/ui/buttons/BackButton';
import { Press } from '@/ui/buttons/Press';

interface Props {
  onPress: () => void;
  /**
   * Called without arguments: the arrow function around it keeps the press event from reaching the
   * caller's callback.
   */
  onGuidelinesPress: () => void;
}

/** The way back, and the way to what may be published. */
export const BackButtonWithGuidelines = ({ onPress, onGuidelinesPress }: Props) => (
  <View style={styles.row}>
    <BackButton isShadow color={colorPalette.pureWhite} onPress={onPress} />
    <Press onPress={() => onGuidelinesPress()} style={styles.guidelines}>
      <Image source={imageRegistry.listGuidelines} style={styles.icon} contentFit="contain" />
      <Text style={textStyles.link}>{strings.btnGuidelinesLbl}</Text>
    </Press>
  </View>
);

/**
 * The link is at least 44 high, since its small icon and single line of text would give a finger
 * little to hit.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
  },
  guidelines: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(6), minHeight: 44 },
  icon: { width: fontRatio(18), height: fontRatio(18) },
});
