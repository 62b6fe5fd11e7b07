import type { StyleProp, ViewStyle } from 'react-native';

import { imageRegistry } from '@/core/tables/images';

import { IconButton } from './IconButton';

interface Props {
  size: number;
  /** The side of the square on which the arrow stands, where that is larger. */
  box?: number;
  isWhite?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The way back, as all headers and search bars have it. */
export const BackArrow = ({ onPress, ...button }: Props) => (
  <IconButton
    {...button}
    label="Go back"
    icon={imageRegistry.customBack}
    onPress={() => onPress()}
  />
);
