/*
 * Draws a bordered bubble with a tail on its top edge, around either a message or the caller's own
 * children. The bubble is a button only when onPress is given. Bubble and tail are built once and
 * then wrapped in a plain view or in a solid shadow, and the tail's picture is chosen and turned
 * to match. With neither children nor a message nothing is drawn.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ColorValue } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isStringNonEmpty } from '@/core/util/values';
import { Press } from '@/ui/buttons/Press';
import { SolidShadowWrapper, type SHADOW_DIRECTION } from '@/ui/buttons/SolidShadowWrapper';

interface Props {
  message?: string;
  /** Takes the place of the message. */
  children?: ReactNode;
  /** Makes the whole bubble a button. */
  onPress?: () => void;
  withoutShadow?: boolean;
  shadowProps?: {
    /** Also colours the bubble's border. */
    shadowColor?: ColorValue;
    /**
     * These go to SolidShadowWrapper after the defaults below, so each one given here replaces its
     * default. Without a shadow only the border colour and the tail's direction are still read.
     */
    shadowWidth?: number;
    shadowRadius?: number;
    shadowDirection?: keyof typeof SHADOW_DIRECTION;
  };
  /** From the bubble's right edge to its tail. */
  rightPosition?: number;
}

/** A speech bubble that points up, at the control it speaks of. */
export function DialogueWithShadow({
  message,
  children,
  onPress,
  withoutShadow = false,
  shadowProps,
  rightPosition = percentOfWidth(6),
}: Props) {
  // Children alone are enough; the message is checked only when there are none.
  if (!children && !isStringNonEmpty(message)) return null;

  const bubbleStyle = [
    styles.bubble,
    { borderColor: shadowProps?.shadowColor ?? colorPalette.black },
  ];
  const content = children || <Text style={styles.message}>{message}</Text>;
  // The tail comes after the bubble so that it is painted over the bubble's top border. It takes
  // no touches, and the arrow function keeps the press event from reaching onPress.
  const bubble = (
    <>
      {onPress ? (
        <Press style={bubbleStyle} onPress={() => onPress()}>
          {content}
        </Press>
      ) : (
        <View style={bubbleStyle}>{content}</View>
      )}
      <View pointerEvents="none" style={[styles.tail, { right: rightPosition }]}>
        <Image
          source={withoutShadow ? imageRegistry.dialogueTailUp : imageRegistry.dialogueTail}
          style={[
            styles.tailPicture,
            !withoutShadow && styles.upsideDown,
            shadowProps?.shadowDirection === 'left' && styles.turnedRound,
          ]}
          contentFit="scale-down"
        />
      </View>
    </>
  );

  if (withoutShadow) return <View>{bubble}</View>;
  return (
    <SolidShadowWrapper
      shadowWidth={percentOfWidth(0.5)}
      shadowRadius={percentOfWidth(2)}
      {...shadowProps}
    >
      {bubble}
    </SolidShadowWrapper>
  );
}

/**
 * Only one transform survives when styles are merged, so turnedRound replaces upsideDown instead
 * of adding to it. Half a turn also puts the tail upside down, but mirrors it sideways too, which
 * moves its shadow to the left.
 */
const styles = StyleSheet.create({
  bubble: {
    padding: percentOfWidth(2),
    borderWidth: 0.7,
    borderRadius: percentOfWidth(2),
    backgroundColor: colorPalette.pureWhite,
  },
  message: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(15),
    color: colorPalette.black,
  },
  tail: { position: 'absolute', top: -14.75 },
  tailPicture: { width: 20, height: 20 },
  upsideDown: { transform: [{ scaleY: -1 }] },
  /** The picture's own shadow falls to the right. */
  turnedRound: { transform: [{ rotate: '180deg' }] },
});
