/*
 * Draws either a notice with an error icon or the add button at the bottom of the dish sheet.
 * Which one it is has been settled by the caller in `face`; nothing is decided here but the look.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

import type { AddButton } from './addButton';
import { optionGroupStyles } from './optionGroupStyles';

interface Props {
  /**
   * Has one of two shapes, told apart by whether `notice` is present; label and isDisabled can be
   * read only in the other.
   */
  face: AddButton;
  /**
   * Gets the label as drawn, which DishSheet reports along with the press. The promise is passed
   * on to the button.
   */
  onPress: (label: string) => Promise<void>;
}

/** The foot of the sheet. */
export const ItemActionButton = ({ face, onPress }: Props) => (
  <View style={optionGroupStyles.bottomActiveButtons}>
    {'notice' in face ? (
      <View style={styles.notice}>
        <Image source={imageRegistry.iconError} contentFit="contain" style={styles.icon} />
        <Text style={styles.text}>{face.notice}</Text>
      </View>
    ) : (
      <PrimaryButton
        label={face.label}
        width={percentOfWidth(86)}
        next
        disabled={face.isDisabled}
        onPress={() => onPress(face.label)}
      />
    )}
  </View>
);

/**
 * The notice is as wide as the button, so the foot keeps its width when one takes the other's
 * place.
 */
const styles = StyleSheet.create({
  notice: {
    width: percentOfWidth(86),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fontRatio(8),
    padding: fontRatio(10),
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.accentRed,
  },
  icon: { width: fontRatio(14), height: fontRatio(14) },
  text: { ...textStyles.strongBody, flexShrink: 1 },
});
