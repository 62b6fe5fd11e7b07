/*
 * Draws a tag as a rounded chip that can be pressed. With isCloseable it also gets a border, a
 * cross and a spoken label that begins with "Remove". It removes nothing itself: in both forms a
 * press just calls onTagPress, and the owner changes its list.
 */
import type { ImageStyle } from 'expo-image';
import { StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

interface Props {
  /** The tag as it is stored, without a "#". */
  tagData?: string;
  /**
   * The whole chip is one button, and the cross is only a picture on it with no press of its own.
   */
  onTagPress?: () => void;
  /** A press takes the tag away: the chip has a cross and a border. */
  isCloseable?: boolean;
  /** While pressed. */
  activeOpacity?: number;
  /**
   * Comes before the closeable border and the pressed opacity, so those two win over it.
   */
  viewStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  closeStyle?: StyleProp<ImageStyle>;
}

/** One tag of a post, a question or a list. */
export const TagItemView = ({
  tagData = '',
  onTagPress,
  isCloseable = false,
  activeOpacity = 1,
  viewStyle,
  textStyle,
  closeStyle,
}: Props) => (
  <Press
    accessibilityLabel={isCloseable ? `Remove ${tagData}` : undefined}
    hitSlop={{ top: 6, bottom: 6 }}
    onPress={onTagPress}
    style={({ pressed }) => [
      styles.chip,
      viewStyle,
      isCloseable && styles.closeable,
      pressed && { opacity: activeOpacity },
    ]}
  >
    <Text numberOfLines={1} style={[styles.text, textStyle]}>
      {tagData}
    </Text>
    {isCloseable && (
      <SmallPicture source={imageRegistry.imgClose} style={[styles.close, closeStyle]} />
    )}
  </Press>
);

/**
 * A long tag is cut to one line: the chip is never wider than its parent, and the text shrinks so
 * that the cross keeps its place.
 */
const styles = StyleSheet.create({
  chip: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: fontRatio(5),
    paddingHorizontal: fontRatio(10),
    gap: fontRatio(6),
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.antiWhite,
  },
  closeable: { borderWidth: 1, borderColor: colorPalette.silver },
  text: { ...textStyles.strongBody, flexShrink: 1 },
  close: { width: fontRatio(10), height: fontRatio(10) },
});
