import { Image } from 'expo-image';
import { Pressable, type PressableProps } from 'react-native';

import { imageRegistry } from '@/core/tables/images';

interface Props extends Pick<PressableProps, 'hitSlop' | 'style'> {
  size: number;
  onPress: () => void;
}

/** The way back. What it stands on is up to its style. */
export const BackArrow = ({ size, onPress, ...props }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Go back"
    onPress={() => onPress()}
    {...props}
  >
    <Image
      source={imageRegistry.customBack}
      style={{ width: size, height: size }}
      contentFit="contain"
    />
  </Pressable>
);
