/*
 * Draws a strip with a horizontal gradient, holding either a coin and a message in capitals or the
 * caller's children. It draws nothing when it has neither.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { isStringNonEmpty } from '@/core/util/values';

interface Props {
  message?: string;
  /** Takes the place of the coin and the message. */
  children?: ReactNode;
  /**
   * The pill normally hugs its content. With this it drops its own alignment, so that a parent
   * that stretches its children can widen it, and the message fills what the coin leaves.
   */
  withFullWidth?: boolean;
  withoutRoundedBorders?: boolean;
  /** From left to right. */
  colors?: readonly [string, string, ...string[]];
}

/**
 * The const assertion makes this a tuple of two, which the colors prop demands; a plain string
 * array would not fit its type.
 */
const GOLD = ['#FFDC83', '#EEB31B'] as const;

/** A gold pill that tells how to earn tokens. */
export function TokensBanner({
  message,
  children,
  withFullWidth = false,
  withoutRoundedBorders = false,
  colors = GOLD,
}: Props) {
  // Children alone are enough, and when they are given the message is ignored.
  if (!children && !isStringNonEmpty(message)) return null;
  // Touches go through the banner to whatever lies under it, so children placed inside it can't be
  // pressed either.
  return (
    <LinearGradient
      pointerEvents="none"
      colors={colors}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.pill, !withFullWidth && styles.fitted, withoutRoundedBorders && styles.square]}
    >
      {children || (
        <>
          <Image source={imageRegistry.coinIcon} style={styles.coin} contentFit="contain" />
          <Text style={[styles.message, withFullWidth && styles.rest]}>{message}</Text>
        </>
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(4),
    paddingVertical: fontRatio(4),
    paddingHorizontal: fontRatio(6),
    borderRadius: fontRatio(4),
  },
  fitted: { alignSelf: 'flex-start' },
  square: { borderRadius: 0 },
  coin: { width: fontRatio(12), height: fontRatio(12) },
  message: {
    flexShrink: 1,
    textTransform: 'uppercase',
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(8),
    lineHeight: fontRatio(12),
    letterSpacing: 0.05,
    color: colorPalette.black,
  },
  rest: { flex: 1 },
});
