/*
 * Draws one button of the sheet, a picture above its label, and shows a rolling picture instead
 * while the link is on its way.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, type ImageRequireSource } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';

interface Props {
  label: string;
  icon: ImageRequireSource;
  /**
   * Changes the picture and `aria-busy` only. Presses still arrive, and the caller has to ignore
   * them.
   */
  isPending?: boolean;
  onPress: () => void;
}

/** A way to share something. Four stand side by side. */
export const ShareOption = ({ label, icon, isPending = false, onPress }: Props) => (
  <Press aria-busy={isPending} onPress={onPress} style={styles.option}>
    <Image
      source={isPending ? imageRegistry.rollingBlack : icon}
      contentFit="contain"
      style={styles.icon}
    />
    <Text numberOfLines={1} style={textStyles.strongBody}>
      {label}
    </Text>
  </Press>
);

/**
 * Both pictures share this box, so the label keeps its place when they are swapped.
 */
const ICON = fontRatio(44);

const styles = StyleSheet.create({
  option: { width: '25%', alignItems: 'center', gap: fontRatio(6) },
  icon: { width: ICON, height: ICON },
});
