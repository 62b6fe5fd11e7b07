import { Image } from 'expo-image';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { imageRegistry } from '@/core/tables/images';

interface Props {
  size: number;
  /** Points around it that take touches too. */
  hitSlop: number;
  onPress: () => void;
  /** What the arrow stands on. */
  style?: StyleProp<ViewStyle>;
  dimsWhenPressed?: boolean;
  /** Black when left out. */
  tintColor?: string;
}

/** The way back, as all headers and search bars have it. */
export const BackArrow = ({
  size,
  hitSlop,
  onPress,
  style,
  dimsWhenPressed = true,
  tintColor,
}: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Go back"
    hitSlop={hitSlop}
    onPress={() => onPress()}
    style={({ pressed }) => [style, dimsWhenPressed && pressed && styles.pressed]}
  >
    <Image
      source={imageRegistry.customBack}
      style={{ width: size, height: size }}
      contentFit="contain"
      tintColor={tintColor}
    />
  </Pressable>
);

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
