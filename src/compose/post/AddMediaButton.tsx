/*
 * Draws the camera button of the composer; its parent decides when it is disabled and what a press
 * does.
 */
import { StyleSheet } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { IconButton } from '@/ui/buttons/IconButton';

interface Props {
  disabled: boolean;
  onPress: () => void;
}

export const AddMediaButton = ({ disabled, onPress }: Props) => (
  <IconButton
    label="Add photos and videos"
    icon={disabled ? imageRegistry.imgCameraDisabled : imageRegistry.imgBlueCamera}
    size={fontRatio(26)}
    box={44}
    disabled={disabled}
    onPress={onPress}
    style={styles.target}
  />
);

/**
 * Keeps the picture at the start of its box, not in the middle.
 */
const styles = StyleSheet.create({
  target: { alignItems: 'flex-start' },
});
