import { StyleSheet, type ImageRequireSource, type StyleProp, type ViewStyle } from 'react-native';

import { SmallPicture } from '@/ui/images/SmallPicture';

import { Press } from './Press';
import type { PressProps } from './pressProps';

interface Props extends Omit<PressProps, 'children' | 'hitSlop' | 'accessibilityLabel' | 'style'> {
  /** For screen readers. */
  label: string;
  icon: ImageRequireSource;
  /** How wide and high the icon is. */
  size: number;
  /** How wide and high the square is on which it stands, where that is larger. */
  box?: number;
  /** Draws only the icon's outline, in white. */
  isWhite?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** An icon to press. However small it is, a finger finds it. */
export const IconButton = ({ label, icon, size, box = size, isWhite, style, ...press }: Props) => (
  <Press
    accessibilityLabel={label}
    hitSlop={Math.max(0, (TARGET - box) / 2)}
    {...press}
    style={[styles.box, { width: box, height: box }, style]}
  >
    <SmallPicture source={icon} isWhite={isWhite} style={{ width: size, height: size }} />
  </Press>
);

/** What a finger needs. */
const TARGET = 44;

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
