import { Image } from 'expo-image';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { showDialog } from '@/platform/dialogs/dialogs';

interface Props {
  isBusy: boolean;
  /** The person has confirmed it. */
  onDelete: () => void;
}

export const DeleteAddressButton = ({ isBusy, onDelete }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Delete address"
    aria-busy={isBusy}
    disabled={isBusy}
    hitSlop={8}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    onPress={() =>
      showDialog({
        title: strings.lblMorsle,
        message: strings.msgAskDeleteAddress,
        buttons: [
          { text: strings.btnCancel, style: 'cancel' },
          { text: strings.btnDelete, style: 'destructive', onPress: onDelete },
        ],
      })
    }
  >
    {isBusy ? (
      <ActivityIndicator size="small" color={colorPalette.eggPlant} />
    ) : (
      <Image source={imageRegistry.deleteIcon} style={styles.icon} contentFit="contain" />
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    width: fontRatio(32),
    height: fontRatio(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fontRatio(6),
    backgroundColor: colorPalette.newLightYellow,
  },
  pressed: { opacity: 0.6 },
  icon: { width: fontRatio(18), height: fontRatio(18) },
});
