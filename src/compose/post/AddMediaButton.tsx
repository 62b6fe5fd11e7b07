import { Image } from 'expo-image';
import { Pressable, StyleSheet } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';

interface Props {
  disabled: boolean;
  onPress: () => void;
}

export const AddMediaButton = ({ disabled, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Add photos and videos"
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.target, pressed && styles.pressed]}
  >
    <Image
      source={disabled ? imageRegistry.imgCameraDisabled : imageRegistry.imgBlueCamera}
      style={styles.camera}
      contentFit="contain"
    />
  </Pressable>
);

const styles = StyleSheet.create({
  target: { minWidth: 44, minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  camera: { width: fontRatio(26), height: fontRatio(26) },
});
